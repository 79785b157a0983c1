import { ImageManipulator, SaveFormat } from 'expo-image-manipulator'
import { photoCopy } from './photoCopy'

export interface OpenPhoto {
  /** Address of a file on the device. */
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

/** Gets a photo from the device or the web ready to be cut. Fails if it can't be read. */
export const openPhoto = async (address: string): Promise<OpenPhoto> => {
  const uri = await photoCopy(address)
  const { width, height } = await ImageManipulator.manipulate(uri).renderAsync()
  return { uri, width, height }
}

/** Cuts a square out of the photo, in the given size, as a new file. Transparent parts stay transparent. */
export const cutPhoto = async ({ uri }: OpenPhoto, { left, top, side }: Square, size: number) => {
  const square = ImageManipulator.manipulate(uri)
    .crop({ originX: left, originY: top, width: side, height: side })
    .resize({ width: size, height: size })
  const file = await (await square.renderAsync()).saveAsync({ format: SaveFormat.PNG })
  return file.uri
}
