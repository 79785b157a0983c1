import { File as StoredFile } from 'expo-file-system'
import { REST_IMAGE_TYPE } from '#/app/constants'
import { downloadPhoto } from './downloadPhoto'

/** The parts of a file that a form needs. */
export type FormFile = Pick<File, 'name' | 'type' | 'bytes'>

/** Photos of the device are read while the form is being sent, those of the web before. */
const readerOf = async (address: string) => {
  if (!address.startsWith('http')) return () => new StoredFile(address).bytes()
  const bytes = new Uint8Array(await (await downloadPhoto(address)).arrayBuffer())
  return async () => bytes
}

/** Gives a photo from the device or the web as a part of a form. Fails if it can't be read. */
export const photoFile = async (address: string, name: string): Promise<FormFile> => ({
  name,
  type: REST_IMAGE_TYPE,
  bytes: await readerOf(address),
})
