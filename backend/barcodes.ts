/** Adds the digit that guards a barcode against misreads. */
export const completeBarcode = (digits: string) => {
  const sum = [...digits]
    .reverse()
    .reduce((total, digit, place) => total + Number(digit) * (place % 2 ? 1 : 3), 0)
  return `${digits}${(10 - (sum % 10)) % 10}`
}

/** A UPC-E leaves out a run of zeros. Its last digit but one tells where they stood. */
const expandUpcE = (code: string) => {
  const [, digits = '', rule = '', check = ''] = /^([01]\d{5})(\d)(\d)$/.exec(code) ?? []
  if (!digits) return code
  const zeros = rule < '3' ? `${rule}0000` : rule < '5' ? '00000' : `0000${rule}`
  const place = rule < '3' ? 3 : Math.min(Number(rule) + 1, 6)
  return digits.slice(0, place) + zeros + digits.slice(place) + check
}

/** The same for every way in which cameras read one barcode: a UPC-A is an EAN-13 that begins with 0. */
const normalize = (code: string) => expandUpcE(code).padStart(13, '0')

export const findByBarcode = <Item extends { upc: string }>(items: Item[], code: string) => {
  const wanted = normalize(code)
  return items.find(({ upc }) => normalize(upc) === wanted)
}
