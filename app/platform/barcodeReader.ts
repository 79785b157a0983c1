import { Asset } from 'expo-asset'
import { prepareZXingModule, purgeZXingModule, type ReadResult, readBarcodes } from 'zxing-wasm/reader'
import decoder from 'zxing-wasm/reader/zxing_reader.wasm'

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
  format: string
}

/** The digits as they are printed: the decoder fills up short codes to 13. */
const asPrinted = ({ format, text, extra }: ReadResult): BarcodeRead => {
  if (format === 'UPCE') return { code: JSON.parse(extra).UPCE, format: 'upc-e' }
  if (format === 'EAN8') return { code: text, format: 'ean-8' }
  if (format === 'Code128') return { code: text, format: 'code-128' }
  return text.startsWith('0') ? { code: text.slice(1), format: 'upc-a' } : { code: text, format: 'ean-13' }
}

export const readBarcode = async (picture: ImageData): Promise<BarcodeRead | undefined> => {
  const [found] = await readBarcodes(picture, {
    formats: ['EAN13', 'EAN8', 'UPCE', 'Code128'],
    // Products are printed dark on light.
    tryInvert: false,
  })
  return found && asPrinted(found)
}
