import { downloadPhoto } from './downloadPhoto'

/** Browsers let no page save what it has drawn of another site's photo, but of a copy they do. */
export const photoCopy = async (address: string) =>
  address.startsWith('http') ? URL.createObjectURL(await (await downloadPhoto(address)).blob()) : address
