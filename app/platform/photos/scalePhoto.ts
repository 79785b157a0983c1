import { ImageManipulator, SaveFormat } from 'expo-image-manipulator'

interface Photo {
  uri: string
  width: number
  height: number
}

interface Options {
  format?: SaveFormat
  /** Between 0 and 1. */
  quality?: number
}

/** A copy of the photo in another size. Nothing else of the file is copied, such as where it was taken. */
export const scalePhoto = async (
  { uri, width, height }: Photo,
  scale: number,
  { format = SaveFormat.JPEG, quality = 1 }: Options = {},
): Promise<Photo> => {
  const size = { width: Math.round(width * scale), height: Math.round(height * scale) }
  const scaled = await ImageManipulator.manipulate(uri).resize(size).renderAsync()
  return scaled.saveAsync({ format, compress: quality })
}
