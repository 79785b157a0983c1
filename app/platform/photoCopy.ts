import { Paths, File as StoredFile } from 'expo-file-system'
import { downloadPhoto } from './downloadPhoto'

/** A photo of the device or of the web as a file of the device. Fails if there is no photo to be had. */
export const photoCopy = async (address: string) => {
  if (!address.startsWith('http')) return address
  const photo = await (await downloadPhoto(address)).arrayBuffer()
  const copy = new StoredFile(Paths.cache, `photo-${Date.now()}.png`)
  copy.create()
  copy.write(new Uint8Array(photo))
  return copy.uri
}
