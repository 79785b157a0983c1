import {
  advancePendingBarcodeRead,
  checkScannedCode,
  shouldHandleThrottledEvent,
  type ThrottleMap,
} from './barcodeChecks'

test.each([
  ['0012345678905', 'ean-13'],
  [' 4006381333931\n', 'ean-13'],
  ['036000291452', 'upc-a'],
  ['96385074', 'ean-8'],
  ['20000011', 'ean-8'],
  // One for each place where a UPC-E leaves zeros out.
  ['01234505', 'upc-e'],
  ['04252614', 'upc-e'],
  ['01234531', 'upc-e'],
  ['01234543', 'upc-e'],
  ['01234565', 'upc-e'],
  ['X001ABC9ZZ', 'code-128'],
  ['B07XYZ1234', 'code-128'],
])('%j is a product code of the format %s, and stays as printed', (code, format) => {
  expect(checkScannedCode(code, format)).toEqual({ ok: true, code: code.trim() })
})

test.each([
  ['empty', ' \n', undefined],
  ['empty', undefined, 'ean-13'],
  ['unsupported_format', '4006381333931', undefined],
  ['unsupported_format', '4006381333931', 'qr'],
  ['not_gtin', '4006381 333931', 'ean-13'],
  ['not_gtin', '036000291452', 'ean-13'],
  ['not_gtin', '21234505', 'upc-e'],
  ['in_store_code', '2012345678900', 'ean-13'],
  ['in_store_code', '0412345678900', 'ean-13'],
  ['in_store_code', '212345678900', 'upc-a'],
  ['bad_check_digit', '0012345678906', 'ean-13'],
  ['bad_check_digit', '0312345678900', 'ean-13'],
  ['bad_check_digit', '01234506', 'upc-e'],
  ['not_amazon_code', 'x001abc9zz', 'code-128'],
  ['not_amazon_code', 'X001ABC9ZZZ', 'code-128'],
  ['not_amazon_code', 'B17XYZ1234', 'code-128'],
  ['not_amazon_code', '036000291452', 'code-128'],
])('refused as %s: %j of the format %s', (reason, code, format) => {
  expect(checkScannedCode(code, format)).toEqual({ ok: false, reason })
})

test('reads of one code add up as long as no gap between them is too long', () => {
  const first = advancePendingBarcodeRead(null, 'A', 0)
  const second = advancePendingBarcodeRead(first, 'A', 10_000)
  expect(second).toEqual({ code: 'A', count: 2, at: 10_000, firstAt: 0 })
  expect(advancePendingBarcodeRead(second, 'A', 20_000).count).toBe(3)
  expect(advancePendingBarcodeRead(second, 'A', 20_001)).toEqual({
    code: 'A',
    count: 1,
    at: 20_001,
    firstAt: 20_001,
  })
  expect(advancePendingBarcodeRead(second, 'B', 10_001).count).toBe(1)
})

test('an event passes once per interval and key, and old keys are forgotten', () => {
  const passes: ThrottleMap = new Map()
  const passesAt = (now: number, key = 'A') => shouldHandleThrottledEvent(passes, key, now, 1000)
  expect([0, 999, 1000, 1999].map(now => passesAt(now))).toEqual([true, false, true, false])

  for (let key = 0; key < 100; key += 1) passesAt(1500, String(key))
  expect(passes.size).toBe(101)
  passesAt(2000, 'B')
  expect(passes.has('A')).toBe(false)
  expect(passes.size).toBe(101)
})
