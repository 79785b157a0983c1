import { expandUpcE } from '#/features/scan/barcodeChecks'

/** Adds the check digit of a barcode. */
export const completeBarcode = (digits: string) => {
  const sum = [...digits]
    .reverse()
    .reduce((total, digit, place) => total + Number(digit) * (place % 2 ? 1 : 3), 0)
  return `${digits}${(10 - (sum % 10)) % 10}`
}

/** Gives one form to all codes that cameras read from a barcode: a UPC-A is an EAN-13 that begins with 0. */
const normalize = (code: string) => ((code.length === 8 && expandUpcE(code)) || code).padStart(13, '0')

export const findByBarcode = <Item extends { upc: string }>(items: Item[], code: string) => {
  const wanted = normalize(code)
  return items.find(({ upc }) => normalize(upc) === wanted)
}
