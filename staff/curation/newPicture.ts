import { photoFile } from '#/app/platform/photoFile'
import { isNewImage } from '#/staff/kit/photos'

/** What a form says of a record's picture: nothing if the server has it. */
export const newPicture = async (name: string, address: string, fileName: string) =>
  isNewImage(address) ? [[name, await photoFile(address, fileName)] as const] : []
