const createCanvas = (width: number, height: number) => {
  const canvas = document.createElement('canvas')
  canvas.width = Math.round(width)
  canvas.height = Math.round(height)
  const context = canvas.getContext('2d', { willReadFrequently: true })
  if (!context) throw new Error('The browser cannot draw')
  return { canvas, context }
}

/** Draws the middle of a video, in its own size. */
export const drawMiddle = (video: HTMLVideoElement, width: number, height: number) => {
  const { canvas, context } = createCanvas(width, height)
  if (!video.videoWidth) throw new Error('The camera shows nothing')
  const left = (video.videoWidth - width) / 2
  const top = (video.videoHeight - height) / 2
  context.drawImage(video, left, top, width, height, 0, 0, canvas.width, canvas.height)
  return { canvas, context }
}

/** Cameras store one colour for each pair of pixels, so a cut may not split a pair. */
const toEven = (length: number) => 2 * Math.floor(length / 2)

/** Copies pixels in the camera's format: colours or, at its start, their brightness, which is enough. */
const copyMiddle = async (frame: VideoFrame, width: number, height: number) => {
  const rect = {
    x: toEven((frame.displayWidth - width) / 2),
    y: toEven((frame.displayHeight - height) / 2),
    width: toEven(width),
    height: toEven(height),
  }
  const bytes = new Uint8ClampedArray(frame.allocationSize({ rect }))
  const [plane] = await frame.copyTo(bytes, { rect })
  if (!plane) throw new Error('The picture cannot be copied')

  const picture = new ImageData(rect.width, rect.height)
  const hasColors = /^(RGB|BGR)/.test(frame.format ?? '')
  const grays = new Uint32Array(picture.data.buffer)
  for (let row = 0; row < rect.height; row++) {
    const from = plane.offset + row * plane.stride
    const to = row * rect.width
    if (hasColors) picture.data.set(bytes.subarray(from, from + rect.width * 4), to * 4)
    else
      for (let column = 0; column < rect.width; column++)
        grays[to + column] = 0xff000000 + (bytes[from + column] ?? 0) * 0x010101
  }
  return picture
}

/** The pixels in the middle of a video. A canvas blocks the page much longer, but works in every browser. */
export const pixelsOfMiddle = async (video: HTMLVideoElement, width: number, height: number) => {
  let frame: VideoFrame | undefined
  try {
    frame = new VideoFrame(video)
    // Some devices give the picture unturned, as it lies on the sensor.
    if (frame.displayWidth !== video.videoWidth) throw new Error('The picture is turned')
    return await copyMiddle(frame, width, height)
  } catch {
    const { canvas, context } = drawMiddle(video, width, height)
    return context.getImageData(0, 0, canvas.width, canvas.height)
  } finally {
    frame?.close()
  }
}

/** The picture turned by 45° around its middle. What then lies outside is cut off. */
export const turnAslant = async (picture: ImageData) => {
  const { width, height } = picture
  const { context } = createCanvas(width, height)
  context.translate(width / 2, height / 2)
  context.rotate(Math.PI / 4)
  context.drawImage(await createImageBitmap(picture), -width / 2, -height / 2)
  return context.getImageData(0, 0, width, height)
}
