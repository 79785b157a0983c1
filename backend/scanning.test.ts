/*
 * Tests scanning from the shopper's side: barcode formats, the scan history, and photos sent for
 * known and unknown products. The requests go to a backend within the process, through a signed-in
 * visitor whose helpers `visit` puts together. Tests with two visitors hand the same backend to
 * both, since what one does must or must not show for the other.
 */
import { createBackend } from './app'
import { findByBarcode } from './barcodes'
import { createVisitor } from './visitor'

/**
 * The default is evaluated anew on each call, so visitors share records only if the test passes
 * them one backend.
 */
const visit = async (email = 'vip@home.example', backend = createBackend()) => {
  const { call, sendForm, signIn } = createVisitor(backend)
  await signIn(email)
  const lookUp = (code: string) =>
    call('GET', `/catalog/lookup/upc/${code}?showRelatedProducts=false&enableAlmostApproved=true`)
  const readHistory = async (query = 'size=12&page=0') => {
    const { products, total } = await call('GET', `/profile/scanHistory?${query}`)
    return { names: products.map(({ name }: { name: string }) => name), total, products }
  }
  return { call, sendForm, lookUp, readHistory }
}

const photo = new Blob(['photo'], { type: 'image/png' })
const photos: [string, Blob][] = [
  ['productImage', photo],
  ['ingredientImage', photo],
]

// Three of the codes mean the same product. A 0 in front turns a UPC-A into 13 digits, and the
// UPC-E 01234558 ends in 5 before its check digit 8, which expands 12345 to 12345 00005.
test.each([
  ['EAN-13', '9521000001374', 'Wild Blueberry Yogurt'],
  ['UPC-A', '012345000058', 'Lactose Free Milk'],
  ['UPC-A with a leading zero', '0012345000058', 'Lactose Free Milk'],
  ['UPC-E', '01234558', 'Lactose Free Milk'],
])('finds a product by its %s', async (_, code, name) => {
  const { lookUp } = await visit()
  expect(await lookUp(code)).toMatchObject({ status: 'success', product: { name } })
})

// The digit before the check digit says where the zeros go. In 04252614 it is 1, so 42, 1, four
// zeros and 526 stand between the leading 0 and the check digit 4. A 3 keeps three digits before
// five zeros, and a 4 keeps four.
test.each([
  ['04252614', '042100005264'],
  ['01234531', '012300000451'],
  ['01234543', '012340000053'],
])('UPC-E %s stands for UPC-A %s', (short, upc) => {
  expect(findByBarcode([{ upc }], short)).toEqual({ upc })
})

test('the history shows each product once, the latest first, to its owner alone, until it is cleared', async () => {
  const backend = createBackend()
  const { call, lookUp, readHistory } = await visit('vip@home.example', backend)
  const other = await visit('newcomer@home.example', backend)
  // The yogurt is scanned twice with the milk in between, so its second scan must move it to the
  // front. The last code leaves no entry, as the total of 2 shows.
  for (const code of ['9521000001374', '012345000058', '9521000001374', '96385074']) await lookUp(code)

  const { names, total, products } = await readHistory()
  expect([names, total]).toEqual([['Wild Blueberry Yogurt', 'Lactose Free Milk'], 2])
  expect(products[0].smallImage).toContain('9521000001374-small')
  // Pages count from 0, so page 1 of size 1 is the second entry.
  expect((await readHistory('size=1&page=1')).names).toEqual(['Lactose Free Milk'])
  expect((await other.readHistory()).total).toBe(0)
  await call('DELETE', '/profile/scanHistory')
  expect((await readHistory()).total).toBe(0)
})

test('a product that the catalogue lacks is requested with its photos, and everybody learns of it', async () => {
  const backend = createBackend()
  const { lookUp, sendForm } = await visit('vip@home.example', backend)
  const other = await visit('newcomer@home.example', backend)
  const request = (...fields: [string, string | Blob][]) =>
    sendForm('/catalog/lookup/createProductRequest', fields)
  // Sent with 13 digits but looked up with 12 below, so the request must be found across both
  // forms.
  const upc: [string, string] = ['upc', '0036000291452']

  expect(await request(upc)).toMatchObject({ httpStatus: 400, messages: ['Please take both photos.'] })
  expect(await request(...photos)).toMatchObject({ httpStatus: 400, messages: ['The barcode is missing.'] })
  // Also shows that the two refused forms left no request behind, as the message would then be the
  // one expected at the end.
  expect(await lookUp('036000291452')).toMatchObject({ status: 'failed', messages: ['Product not found'] })
  expect(await request(...photos, upc, ['categoryName', '100104'])).toMatchObject({ status: 'success' })
  expect(await other.lookUp('036000291452')).toMatchObject({ messages: ['Product request exists'] })
})

test('new photos of a known product are told of at its next lookup', async () => {
  const { lookUp, sendForm } = await visit()
  const upc = '9521000001374'
  // Checked before the upload too, so that the later true can only come from the new photos.
  expect((await lookUp(upc)).product.hasRecentPhotos).toBe(false)
  await sendForm('/catalog/lookup/uploadProductPhotos', [...photos, ['upc', upc]])
  expect((await lookUp(upc)).product.hasRecentPhotos).toBe(true)
})

test('every category for a submission has a picture', async () => {
  const backend = createBackend()
  const { call } = await visit('vip@home.example', backend)
  const { categories } = await call('GET', '/catalog/navigation/getCategoriesForSubmit')
  // Proves that the list is not empty, without which the loop below would pass with nothing to
  // check.
  expect(categories).toContainEqual(
    expect.objectContaining({ id: '100105', name: 'Drinks', description: expect.stringContaining('Juice') }),
  )
  // Just the path of the image's absolute address is requested, so the picture comes from this
  // backend and not over the network.
  for (const { image } of categories)
    expect((await backend.request(new URL(image).pathname)).headers.get('content-type')).toBe('image/png')
})
