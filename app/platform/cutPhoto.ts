import { ImageManipulator, SaveFormat } from 'expo-image-manipulator'
import { photoCopy } from './photoCopy'

export interface OpenPhoto {
  /** Of a file of the device. */
  uri: string
  /** In pixels, as the photo is shown: cameras store some lying on their side. */
  width: number
  height: number
}

interface Square {
  left: number
  top: number
  side: number
}

/** Gets a photo of the device or of the web ready to be cut. Fails if there is no photo to be had. */
export const openPhoto = async (address: string): Promise<OpenPhoto> => {
  const uri = await photoCopy(address)
  const { width, height } = await ImageManipulator.manipulate(uri).renderAsync()
  return { uri, width, height }
}

/** The square of the photo in the given size, as a new file. It stays see-through where the photo is. */
export const cutPhoto = async ({ uri }: OpenPhoto, { left, top, side }: Square, size: number) => {
  const square = ImageManipulator.manipulate(uri)
    .crop({ originX: left, originY: top, width: side, height: side })
    .resize({ width: size, height: size })
  const file = await (await square.renderAsync()).saveAsync({ format: SaveFormat.PNG })
  return file.uri
}
