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

export const readBarcode = async (picture: ImageData): Promise<BarcodeRead | undefined> => {
  const [found] = await readBarcodes(picture, {
    formats: Object.values(namesInDecoder),
    // Products are printed dark on light.
    tryInvert: false,
  })
  return found && asPrinted(found)
}
