/*
 * Drives the backend through signed-in visitors and checks the lists that staff work from: photo
 * requests, products to complete, image proposals and finished work. Each test calls setUp for a
 * backend of its own, and the visitors it signs in there share that backend, so what one saves
 * another can read. The usual path is to read a list, act on an entry taken from it, and read the
 * list again, since the change in the list is the result being checked. Steps within a test build
 * on one another and can't be reordered.
 */
import { createBackend } from './app'
import { createVisitor } from './visitor'

/**
 * Holds just the fields that the tests read by name. The replies carry more, such as brand,
 * categories and imageProposals, which are matched loosely with toMatchObject instead.
 */
interface Item {
  id: string
  name: string
  upc: string
  approvalStatus: string
  scanCounter: number
  isAmazonSellable: boolean
}
/**
 * Values travel as form fields, so flags and ids are written as text ('true', '320002') and photos
 * as blobs.
 */
type Fields = Record<string, string | Blob>

/**
 * Call signIn several times on one result when people must see each other's changes; a second
 * setUp would create another backend.
 */
const setUp = () => {
  const backend = createBackend()
  const signIn = async (email: string) => {
    const visitor = createVisitor(backend)
    await visitor.signIn(email)
    // Reads a whole list in one page. The size is appended with "&" when the path already has a
    // query and with "?" otherwise, so callers may pass either form.
    const read = async (path: string): Promise<Item[]> => {
      const reply = await visitor.call('GET', `/${path}${path.includes('?') ? '&' : '?'}size=2000`)
      // Product lists and request lists put their entries under different keys, and this takes
      // whichever is there.
      const items = reply.products ?? reply.productRequests
      // The total must equal the number of entries received. A list longer than the page would
      // fail here rather than make a later "not.toContain" pass by accident.
      expect(reply).toMatchObject({ status: 'success', total: items.length })
      return items
    }
    const readIds = async (path: string) => (await read(path)).map(({ id }) => id)
    const send = (path: string, fields: Fields) => visitor.sendForm(`/${path}`, Object.entries(fields))
    // The visitor's own methods, such as call, are spread in first, so a test can use them beside
    // these helpers.
    return { ...visitor, read, readIds, send }
  }
  return { backend, signIn }
}

const REQUESTS = 'employee/listProductRequests'
const EDIT_ITEMS = 'dataentry/listProductsWithEmptyProperties'
const PRIORITY = 'dataentry/listCustomerProducts'
const SINGLES = 'dataentry/listNotApprovedProductsWithOneIngredient'
const PROPOSALS = 'dataentry/listImageProposals'
const RETAILER = 'promoteddataentry/listAmazonProducts'
const DONE = 'promoteddataentry/listCompletedProducts'

/** The request with which the list for data entry opens. */
const newcomers = `${EDIT_ITEMS}?withSkipped=true&missingFilter=ingredients&categoriesFilter=missing&ingredientsFilter=ingredients_missing_image_present&approvalStatus=pending_approval`

test('a shopper’s photos become a product that the next scan finds', async () => {
  const { backend, signIn } = setUp()
  const shopper = await signIn('shopper@home.example')
  const staff = await signIn('dataentry@work.example')
  const upc = '0036000291452'
  const ask = () =>
    shopper.send('catalog/lookup/createProductRequest', {
      upc,
      productImage: new Blob(['front']),
      ingredientImage: new Blob(['back']),
      categoryName: '100104',
    })
  // The scan leaves out the leading zero of the 13-digit code that was sent as upc, so the lookup
  // has to treat 0036000291452 and 036000291452 as the same product.
  const scan = () => shopper.call('GET', '/catalog/lookup/upc/036000291452')
  // Picture addresses in replies are absolute. The backend is asked directly, so the path alone is
  // used.
  const readPicture = async (address: string) => (await backend.request(new URL(address).pathname)).text()
  await ask()
  // The same photos are sent a second time to get a twin: two requests for one upc.
  await ask()

  // New requests are expected at the end of the list, so the last two are the ones just sent.
  const [request, twin] = (await staff.read(REQUESTS)).slice(-2) as [Item, Item]
  expect(request).toMatchObject({ upc, image: expect.any(String) })
  // Only the ingredient photo is replaced here. The front photo has to come from the request
  // itself, which is why the pictures read later are 'front' and 'sharper'.
  const create = (id: string) =>
    staff.send('employee/product/create', {
      id,
      ingredientImage: new Blob(['sharper']),
      brandId: '',
      brandName: 'Plum & Daughters',
    })
  expect(await create(request.id)).toMatchObject({ status: 'success' })
  // A request can be used up once; the second attempt with the same id must report an error.
  expect(await create(request.id)).toMatchObject({ error: expect.any(String) })

  const { product } = await scan()
  expect(product).toMatchObject({
    name: '',
    approvalStatus: 'pending_approval',
    brand: { name: 'Plum & Daughters' },
    categories: [],
  })
  expect(await readPicture(product.largeImage)).toBe('front')
  expect(await readPicture(product.ingredientImage)).toBe('sharper')
  expect(await staff.readIds(newcomers)).toContain(product.id)

  // Photos that somebody else sent of the same product are not lost.
  expect(await staff.readIds(REQUESTS)).not.toContain(twin.id)
  // The twin leaves the requests and turns up as an image proposal, under its own id, on the
  // product made from the first request.
  const proposed = (await staff.read(PROPOSALS)).find(({ id }) => id === product.id)
  expect(proposed).toMatchObject({ imageProposals: [{ id: twin.id }] })
})

test('many requests are decided at once, all or none, and only while nobody else has', async () => {
  const { signIn } = setUp()
  const { call, read, readIds } = await signIn('dataentry@work.example')
  const decide = (path: string, products: string[]) => call('POST', `/employee/${path}`, { products })
  // The first four get a part each. The rest stay untouched, so the final list can be compared
  // with them exactly.
  const [first, second, third, fourth, ...others] = (await readIds(REQUESTS)) as [
    string,
    string,
    string,
    string,
  ]
  const before = await read(newcomers)

  // One request is skipped through the call for many and one through the call for a single
  // request; both must vanish from the plain list yet show up when skipped ones are asked for.
  await decide('skipProductRequests', [first])
  await call('GET', `/employee/productRequest/skip/${second}`)
  expect(await readIds(REQUESTS)).toEqual([third, fourth, ...others])
  expect(await readIds(`${REQUESTS}?withSkipped=true`)).toEqual(expect.arrayContaining([first, second]))

  // The first request was skipped before, and skipping doesn't stop it from being accepted. Two
  // requests are accepted, but the newcomers list, which has its own filters, grows by one.
  expect(await decide('createProducts', [first, third])).toMatchObject({ status: 'success' })
  expect(await read(newcomers)).toHaveLength(before.length + 1)
  // Deleting the second makes its id stale, which sets up the mixed batches below: one id that
  // still exists and one that doesn't.
  await call('DELETE', `/employee/productRequest/delete/${second}?offset=0`)
  for (const path of ['createProducts', 'deleteProductRequests', 'skipProductRequests'])
    expect(await decide(path, [fourth, second])).toMatchObject({
      status: 'failed',
      error: expect.any(String),
    })
  // The fourth is still a request after three failed batches, so none of them created a product
  // from it or deleted it for the valid half.
  expect(await readIds(`${REQUESTS}?withSkipped=true`)).toContain(fourth)
  await decide('deleteProductRequests', [fourth])
  expect(await readIds(REQUESTS)).toEqual(others)
})

/**
 * Enough to complete a product. The cases below spread it and blank one field to see whether the
 * product stays listed.
 */
const whole = { name: 'Plum Jam', ingredients: 'Plums, Sugar', categoryId: '100017', brandId: '139101' }

// Each row gives the end of the title, the role, the list, the fields to save and whether the
// product is still listed afterwards. The title shows the first three only.
test.each<[string, string, string, Fields, boolean]>([
  ['is complete', 'dataentry', PRIORITY, whole, false],
  ['still lacks its brand', 'dataentry', PRIORITY, { ...whole, brandId: '' }, true],
  ['is no food', 'dataentry', PRIORITY, { categoryId: '100086' }, false],
  ['has no photo any more', 'dataentry', PRIORITY, { deleteMainImage: 'true' }, false],
  ['has all its ingredients', 'dataentry', SINGLES, whole, false],
  ['is honey', 'dataentry', SINGLES, { categoryId: '100029' }, false],
  ['is as it was', 'dataentry', SINGLES, {}, true],
  ['is judged', 'promoteddataentry', SINGLES, { approvalStatus: 'not_approved' }, false],
  ['is complete', 'dataentry', EDIT_ITEMS, whole, false],
  ['still lacks its name', 'dataentry', `${EDIT_ITEMS}?missingFilter=name`, { ...whole, name: '' }, true],
])('a saved product that %s (%s, %s)', async (_, role, path, fields, isListed) => {
  const { signIn } = setUp()
  const { read, readIds, send } = await signIn(
    role === 'dataentry' ? 'dataentry@work.example' : 'promoted@work.example',
  )
  const waiting = await read(path)
  // The list of single ingredients also holds products that were turned down, and those leave it
  // by other rules, so a pending one is picked there. Elsewhere the first entry will do.
  const [{ id }] = waiting.filter(
    ({ approvalStatus }) => path !== SINGLES || approvalStatus === 'pending_approval',
  ) as [Item]
  expect(await send(`${role}/product/update`, { id, ...fields })).toMatchObject({ status: 'success' })
  expect((await readIds(path)).includes(id)).toBe(isListed)
})

test('what was turned down with a single ingredient waits until data entry has looked at it', async () => {
  const { signIn } = setUp()
  const { read, readIds, send } = await signIn('dataentry@work.example')
  const { id } = (await read(SINGLES)).find(product => product.approvalStatus === 'not_approved') as Item
  // The status sent is the one the product already has. It is the save itself that takes it off
  // the list, whereas a pending product saved without changes stays.
  await send('dataentry/product/update', { id, approvalStatus: 'not_approved' })
  expect(await readIds(SINGLES)).not.toContain(id)
})

test('a doubted product leaves the proposals, and a skipped one the items to edit', async () => {
  const { signIn } = setUp()
  const { call, readIds } = await signIn('promoted@work.example')
  const [doubted] = (await readIds(PROPOSALS)) as [string]
  await call('GET', `/promoteddataentry/product/questionable/${doubted}`)
  expect(await readIds(PROPOSALS)).not.toContain(doubted)
  // The same product can be addressed in two lists, and "from" says which one it is to be removed
  // from.
  const remove = (from: string) =>
    call('DELETE', `/employee/imageProposals/delete/${doubted}?from=${from}&offset=0`)
  expect(await remove('Questionable')).toMatchObject({ status: 'success' })
  // The first removal took it out, so a repeat fails; it also fails for the proposals, which the
  // product left when it was doubted.
  expect(await remove('Questionable')).toMatchObject({ error: expect.any(String) })
  expect(await remove('ImageProposals')).toMatchObject({ error: expect.any(String) })

  const path = 'employee/listProductsWithEmptyProperties'
  // Read without withSkipped, the list must equal the one read later with withSkipped=false, plus
  // the product skipped in between.
  const [skipped, ...others] = (await readIds(path)) as [string]
  await call('GET', `/dataentry/product/skip/${skipped}`)
  expect(await readIds(`${path}?withSkipped=false`)).toEqual(others)
  expect(await readIds(`${path}?withSkipped=true`)).toContain(skipped)
})

// Each row pairs a filter with what every product it lists must match. The paths need a query
// already, because the sort is appended with "&".
test.each([
  [`${EDIT_ITEMS}?missingFilter=name`, { name: '' }],
  [`${EDIT_ITEMS}?missingFilter=image`, { largeImage: '' }],
  [`${EDIT_ITEMS}?missingFilter=brand`, { brand: { id: '' } }],
  [`${EDIT_ITEMS}?categoriesFilter=Alcoholic%20Beverages`, { categories: [{ id: '100075' }] }],
  [newcomers, { ingredients: '', categories: [], approvalStatus: 'pending_approval' }],
  [`${EDIT_ITEMS}?term=tomato`, { name: expect.stringContaining('Tomato') }],
  [`${SINGLES}?showExceptional=true`, { approvalStatus: 'not_approved' }],
  [`${RETAILER}?approvalStatus=almost_approved&isAmazonSellable=true`, { isAmazonSellable: true }],
  [`${RETAILER}?isAmazonSellable=false`, { isAmazonSellable: false }],
])('%s lists only such products, the most scanned first', async (path, expected) => {
  const { signIn } = setUp()
  const { read } = await signIn('promoted@work.example')
  const products = await read(`${path}&sort=scan`)
  // An empty list would pass the loop below without checking anything.
  expect(products.length).toBeGreaterThan(0)
  for (const product of products) expect(product).toMatchObject(expected)
  const scans = products.map(({ scanCounter }) => scanCounter)
  // Comparing the counts rather than the products lets those with equal counts come in any order.
  expect(scans).toEqual(scans.toSorted((one, other) => other - one))
})

test('an edit is found by its day and its editor', async () => {
  const { signIn } = setUp()
  const { call, read, readIds } = await signIn('promoted@work.example')
  const dataEntry = await signIn('dataentry@work.example')
  const [{ id }] = (await read(PRIORITY)) as [Item]
  await dataEntry.send('dataentry/product/update', { id, ...whole })

  const { users } = await call('GET', '/promoteddataentry/getUsersEditedProducts')
  const editor = users.find(({ email }: { email: string }) => email === 'dataentry@work.example')
  // The start of the current day in UTC, in milliseconds. On day 20000 it is 1,728,000,000,000,
  // and one millisecond less already falls on day 19999.
  const today = Math.floor(Date.now() / 86_400_000) * 86_400_000
  // Both ends count as whole days, so the same moment given twice covers that full day.
  const on = (start: number, end: number, user = editor.id) =>
    readIds(`${DONE}?start=${start}&end=${end}&dataEntryProfileId=${user}`)
  // The edit just saved is the latest, so it must come first.
  expect((await on(today, today))[0]).toBe(id)
  expect(await on(today - 1, today - 1)).not.toContain(id)
  // Adding yesterday must lengthen the list, which relies on the initial records holding an edit
  // by this person on that day.
  expect((await on(today - 1, today)).length).toBeGreaterThan((await on(today, today)).length)
  expect(await on(today, today, 200202)).not.toContain(id)
})

test('promoted staff set a link to the retailer and the lists of stores; plain data entry changes neither', async () => {
  const { signIn } = setUp()
  const shopper = await signIn('shopper@home.example')
  const promoted = await signIn('promoted@work.example')
  const plain = await signIn('dataentry@work.example')
  const [{ id }] = (await promoted.read(`${PRIORITY}?sort=scan`)) as [Item]
  const readProduct = async () => (await shopper.call('GET', `/catalog/lookup/id/${id}`)).product
  const fields = { id, isAmazonSellable: 'true', amazonSellableLink: 'https://retailer.example/jam' }

  // The same fields are sent by someone without the right to set them, and the product read back
  // must be unchanged.
  await plain.send('dataentry/product/update', { ...fields, categorizedTaListIds: '320002' })
  expect(await readProduct()).toMatchObject({ isAmazonSellable: false, categorizedTaLists: [] })
  // A link with a scheme other than the web's makes the whole save fail.
  const wrong = { ...fields, amazonSellableLink: 'javascript:alert(1)' }
  expect(await promoted.send('promoteddataentry/product/update', wrong)).toMatchObject({ status: 'failed' })
  // The category is cleared on purpose, so that the product has a store list but no shelf yet.
  await promoted.send('promoteddataentry/product/update', {
    ...fields,
    categorizedTaListIds: '320002',
    categoryId: '',
  })
  expect(await readProduct()).toMatchObject({
    isAmazonSellable: true,
    amazonSellableLink: fields.amazonSellableLink,
    categorizedTaLists: [{ id: 320002 }],
  })

  // It stands in the store as soon as somebody finds its shelf.
  const search = { storeNames: [], categorizedTaListIds: ['320002'], term: '', size: 1000 }
  const findInStore = async () =>
    (await shopper.call('POST', '/catalog/navigation/store/product/search', search)).results.map(
      (product: Item) => product.id,
    )
  expect(await findInStore()).not.toContain(id)
  // This save doesn't mention the store lists, and the product must keep the one set earlier, or
  // the search would still miss it.
  await plain.send('dataentry/product/update', { id, categoryId: '100017' })
  expect(await findInStore()).toContain(id)
})

test('the search for the retailer knows what nobody has judged yet', async () => {
  const { signIn } = setUp()
  const { call } = await signIn('admin@work.example')
  const find = async (isAmazonSellable: boolean | null) => {
    const body = { type: 'productWithBrand', term: 'honey', approvalStatus: 'pending_approval', size: 8 }
    const storeNames = ['amazon & online only']
    return (await call('POST', '/catalog/search', { ...body, storeNames, isAmazonSellable })).total
  }
  // Null sets no condition, so its total of 2 is the sum of the other two: 2 for false, which
  // includes the unjudged, and 0 for true.
  expect(await Promise.all([null, false, true].map(find))).toEqual([2, 2, 0])
})

// The three statuses belong, in order, to a list for employees, one for data entry and one for
// promoted data entry. A manager passes as an employee only.
test.each([
  ['shopper@home.example', 403, 403, 403],
  ['dataentry@work.example', 200, 200, 403],
  ['promoted@work.example', 200, 200, 200],
  ['admin@work.example', 200, 200, 200],
  ['manager@work.example', 200, 403, 403],
])('%s may see the lists of the role alone', async (email, ...expected) => {
  const { call } = await setUp().signIn(email)
  const replies = [REQUESTS, PRIORITY, DONE].map(async path => (await call('GET', `/${path}`)).httpStatus)
  expect(await Promise.all(replies)).toEqual(expected)
})
