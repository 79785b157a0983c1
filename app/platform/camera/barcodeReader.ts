import { Asset } from 'expo-asset'
import {
  prepareZXingModule,
  purgeZXingModule,
  type ReadableBarcodeFormat,
  type ReadResult,
  readBarcodes,
} from 'zxing-wasm/reader'
import decoder from 'zxing-wasm/reader/zxing_reader.wasm'
import type { BarcodeFormat } from './Camera'
import { isInFrame, type Size } from './isInFrame'
import { turnAslant } from './videoPicture'

/** By default the package fetches its decoder from another server. */
const overrides = { locateFile: () => Asset.fromModule(decoder).uri }

/** Loads the decoder, once, before the first picture is read. A failed load is forgotten, and can be repeated. */
export const loadDecoder = async () => {
  try {
    await prepareZXingModule({ overrides, fireImmediately: true })
  } catch (error) {
    purgeZXingModule()
    throw error
  }
}

export interface BarcodeRead {
  code: string
  format: BarcodeFormat
}

const namesInDecoder: Record<BarcodeFormat, ReadableBarcodeFormat> = {
  'ean-13': 'EAN13',
  'ean-8': 'EAN8',
  'upc-a': 'UPCA',
  'upc-e': 'UPCE',
  'code-128': 'Code128',
}
const formats = Object.keys(namesInDecoder) as BarcodeFormat[]

/** The digits as they are printed: the decoder fills up UPCs to 13, and takes a UPC-A for an EAN-13. */
const asPrinted = ({ format: name, text, extra }: ReadResult): BarcodeRead | undefined => {
  if (name === 'UPCE') return { code: JSON.parse(extra).UPCE, format: 'upc-e' }
  if (name === 'EAN13' && text.startsWith('0')) return { code: text.slice(1), format: 'upc-a' }
  const format = formats.find(known => namesInDecoder[known] === name)
  return format && { code: text, format }
}

/** The left half of a tilted EAN-13 can pass for a UPC-E that begins with 1, which hardly any product has. */
const isHalfOfEan13 = ({ code, format }: BarcodeRead) => format === 'upc-e' && code.startsWith('1')

const middleOf = ({ position: { topLeft, bottomRight } }: ReadResult) => ({
  x: (topLeft.x + bottomRight.x) / 2,
  y: (topLeft.y + bottomRight.y) / 2,
})

/** The codes in the frame. The one nearest to its middle comes first: that one people mean. */
const readInFrame = async (picture: ImageData, frame: Size) => {
  const results = await readBarcodes(picture, {
    formats: Object.values(namesInDecoder),
    // Products are printed dark on light.
    tryInvert: false,
  })
  const distance = (result: ReadResult) => {
    const { x, y } = middleOf(result)
    return Math.hypot(x - picture.width / 2, y - picture.height / 2)
  }
  return results
    .filter(result => isInFrame(middleOf(result), picture, frame))
    .sort((one, other) => distance(one) - distance(other))
    .map(asPrinted)
    .filter(read => read !== undefined)
    .filter(read => !isHalfOfEan13(read))
}

let isTurnNext = false

/**
 * The decoder misses codes that lie aslant, or takes the middle of a UPC-A for an EAN-8. So every second picture
 * without a code is looked at turned, too, as long as that finds nothing, and each one with an EAN-8, or with others than
 * the preferred code.
 */
const needsTurn = (reads: BarcodeRead[], preferredCode: string) => {
  if (reads.length > 0) {
    const isPreferredRead = preferredCode === '' || reads.some(({ code }) => code === preferredCode)
    return !isPreferredRead || reads.some(({ format }) => format === 'ean-8')
  }
  isTurnNext = !isTurnNext
  return !isTurnNext
}

/** Reads the preferred code if it is in the frame, or else the one nearest to the middle. */
export const readBarcode = async (picture: ImageData, frame: Size = picture, preferredCode = '') => {
  const reads = await readInFrame(picture, frame)
  const turned = needsTurn(reads, preferredCode) ? await readInFrame(await turnAslant(picture), frame) : []
  // A code that lies aslant stays so for a while. Missed in every second picture, it would seem to come and go.
  if (reads.length === 0 && turned.length > 0) isTurnNext = true
  const whole = reads.map(read => turned.find(({ code }) => code.includes(read.code)) ?? read)
  const found = [...whole, ...turned]
  return found.find(({ code }) => code === preferredCode) ?? found[0]
}
