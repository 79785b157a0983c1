import { downloadPhoto } from './downloadPhoto'

/** Browsers let nobody save what they have drawn of another site's photo, but of a copy they do. */
export const photoCopy = async (address: string) =>
  address.startsWith('http') ? URL.createObjectURL(await (await downloadPhoto(address)).blob()) : address
