/*
 * Exercises the review queues and product edits through requests to a backend, as a member of
 * staff and as a shopper. Each test case calls `setUp` for a backend with both visitors signed in,
 * reads a queue to pick a product, changes it and then reads queues, product or pictures again.
 * Ids come mostly from the queues themselves, so those tests rely on the seeded records holding
 * suitable products. Many checks are made before an action as well as after it, because a result
 * that already held would prove nothing.
 */
import { createBackend } from './app'
import { createVisitor } from './visitor'

/**
 * The helpers of the staff visitor are spread into the result, so a bare `call` or `sendForm` acts
 * as staff, while requests of the shopper go through `shopper`. The email decides which staff role
 * the test plays.
 */
const setUp = async (email = 'admin@work.example') => {
  const backend = createBackend()
  const staff = createVisitor(backend)
  const shopper = createVisitor(backend)
  await staff.signIn(email)
  await shopper.signIn('shopper@home.example')
  // Without a size the queue would come in pages of 8, so 500 is asked for to get it whole. The
  // separator depends on whether the path already carries a query.
  const readQueue = async (path: string): Promise<Item[]> =>
    (await staff.call('GET', `/${path}${path.includes('?') ? '&' : '?'}size=500`)).products
  const readProduct = async (id: string) => (await staff.call('GET', `/employee/product/id/${id}`)).product
  // Picture addresses are absolute, but the backend is asked directly, so only the path is kept.
  // The bytes come back as a Buffer, which can be compared with `equals` or turned into text.
  const readPicture = async (address: string) =>
    Buffer.from(await (await backend.request(new URL(address).pathname)).arrayBuffer())
  return { backend, ...staff, shopper, readQueue, readProduct, readPicture }
}

/**
 * Only the fields that the tests read from a product in a queue.
 */
interface Item {
  id: string
  name: string
  approvalStatus: string
  imageProposals: { id: number; image: string; ingredientImage: string }[]
  reportedIssues: { id: number; issues: { name: string }[] }[]
}
const idsOf = (items: Item[]) => items.map(({ id }) => id)

const PENDING = 'admin/listPendingReviewProducts'
const CUSTOMERS = 'employee/listCustomerProducts'
const BAD_APPROVED = 'admin/listApprovedProductsWithBadIngredients'
const GOOD_REFUSED = 'admin/listNotApprovedProductsWithNoBadIngredients'
const QUESTIONABLE = 'admin/listQuestionableProducts'
const PROPOSALS = 'admin/listImageProposals'
const REPORTS = 'admin/listReportedIssues'

// Each path has to contain a question mark, since the test appends `&size=`. That is why the path
// of the proposals ends with a bare one.
test.each([
  [`${PENDING}?sort=scan`, 8],
  [`${CUSTOMERS}?popular=true&sort=last_scan_date:desc&showSuppressed=false`, 8],
  [`${BAD_APPROVED}?showExceptional=false&categoriesFilter=foodOnly`, 2],
  [`${GOOD_REFUSED}?showExceptional=false&categoriesFilter=foodOnly`, 2],
  [`${QUESTIONABLE}?sort=default&hasIngredientImage=false`, 2],
  [`${PROPOSALS}?`, 12],
  [`${REPORTS}?foodOnly=true&sort=scan_counter:desc,id:asc`, 12],
])('%s comes page by page to its end', async (path, size) => {
  const { call, readQueue } = await setUp()
  const everything = idsOf(await readQueue(path))
  const ids: string[] = []
  // Pages count from 0. Five products at size 2 would come as 2, 2 and 1. An empty page would keep
  // this loop running forever, so the check on the length inside it also ends a failing test.
  for (let page = 0; ids.length < everything.length; page++) {
    const reply = await call('GET', `/${path}&size=${size}&page=${page}`)
    expect(reply).toMatchObject({ status: 'success', total: everything.length })
    expect(reply.products.length).toBeGreaterThan(0)
    ids.push(...idsOf(reply.products))
  }
  // The queue must be longer than one page, or the paging would not be tested at all. The
  // comparison after it includes the order, so products may neither repeat nor swap places between
  // pages.
  expect(everything.length).toBeGreaterThan(size)
  expect(ids).toEqual(everything)
})

// The second column holds a property path and the value expected there. `categories.0.name`
// reaches into the first category. In the row with two filters only the shelf is checked.
test.each([
  ['approvalStatus=almost_approved', ['approvalStatus', 'almost_approved']],
  ['categoriesFilter=missing', ['categories', []]],
  ['categoriesFilter=Oral%20Hygiene&approvalStatus=approved', ['categories.0.name', 'Oral Hygiene']],
  ['ingredientsFilter=ingredients_missing_image_present', ['ingredients', '']],
  ['ingredientsFilter=ingredients_present_image_missing', ['ingredientImage', '']],
])('the review queue is narrowed by %s', async (query, [field, value]) => {
  const { readQueue } = await setUp()
  const products = await readQueue(`${PENDING}?${query}`)
  // An empty queue would pass the loop below without a single check.
  expect(products.length).toBeGreaterThan(0)
  for (const product of products) expect(product).toHaveProperty(field as string, value)
})

// No shelf has the id or name `Stationery`, and `present` is no key of the ingredient states. Both
// must be refused instead of being ignored, which would show staff an unfiltered queue.
test.each(['categoriesFilter=Stationery', 'ingredientsFilter=present'])(
  'a queue refuses a filter that it does not know: %s',
  async query => {
    const { call } = await setUp()
    expect(await call('GET', `/${PENDING}?${query}`)).toMatchObject({ status: 'failed' })
  },
)

test('a verdict on several products takes them from the queue, and shoppers find them', async () => {
  const { call, readQueue, shopper } = await setUp()
  const decide = (products: string[], approvalStatus: string) =>
    call('POST', '/admin/updateProductsApprovalStatus', { products, approvalStatus })
  // Searches as the shopper, because a product under review is visible to staff but must not be
  // found here.
  const find = async (term: string) =>
    idsOf((await shopper.call('POST', '/catalog/search', { type: 'productWithBrand', term })).results)
  const queue = await readQueue(PENDING)
  const [first, second, third] = queue as [Item, Item, Item]
  expect(await find(first.name)).not.toContain(first.id)

  // The valid id comes before the unknown one, so a backend that saved product by product would
  // already have approved the first. The unchanged queue below shows that neither refused request
  // left a trace.
  expect(await decide([first.id, 'unknown'], 'approved')).toMatchObject({ error: 'Product not found' })
  expect(await decide([first.id], 'splendid')).toMatchObject({ status: 'failed' })
  expect(idsOf(await readQueue(PENDING))).toEqual(idsOf(queue))
  // Skipping the second product shows that only the named ones leave: the second then moves up to
  // the front.
  await decide([first.id, third.id], 'approved')
  expect((await readQueue(PENDING))[0]?.id).toBe(second.id)
  expect(await find(first.name)).toContain(first.id)
})

test('a save changes what shoppers see, all of it or nothing', async () => {
  const { sendForm, readQueue, readProduct, readPicture, shopper } = await setUp('promoted@work.example')
  const [{ id }] = (await readQueue('promoteddataentry/listPendingReviewProducts')) as [Item]
  const before = await readProduct(id)
  // Sends the id with just the given fields. Fields that are left out keep their value, which the
  // description and later the name confirm.
  const save = (...fields: [string, string | Blob][]) =>
    sendForm('/promoteddataentry/product/update', [['id', id], ...fields])

  // Each wrong field travels with a valid name. If the name were written before the refusal, the
  // product would no longer equal `before`. The list `310001,1` mixes a known id with an unknown
  // one, and must fail as a whole.
  const wrong: [string, string][] = [
    ['categoryId', '1'],
    ['brandId', '1'],
    ['taListIds', '310001,1'],
    ['imageProposalId', '1'],
  ]
  for (const field of wrong)
    expect(await save(['name', 'Lost'], field)).toMatchObject({ error: expect.any(String) })
  expect(await readProduct(id)).toEqual(before)

  // An empty `brandId` together with a `brandName` gives the product a brand of that name. Of the
  // two ingredients in the text, only Cane Sugar is expected in `ingredientsSet`.
  const saved = await save(
    ['image', new Blob(['front'])],
    ['ingredientImage', new Blob(['back'])],
    ['taListIds', '310001,310002'],
    ['name', 'Plum Jam'],
    ['approvalStatus', 'approved'],
    ['ingredients', 'Plums, Cane Sugar'],
    ['claims', ''],
    ['categoryId', '100017'],
    ['brandId', ''],
    ['brandName', 'Plum & Daughters'],
  )
  expect(saved).toMatchObject({ status: 'success' })
  // Read as the shopper, so that the save is proved by what shoppers get and not only by the staff
  // view.
  const { product } = await shopper.call('GET', `/catalog/lookup/id/${id}`)
  expect(product).toMatchObject({
    name: 'Plum Jam',
    approvalStatus: 'approved',
    ingredientsSet: [{ displayName: 'Cane Sugar' }],
    categories: [{ name: 'Condiments' }],
    brand: { name: 'Plum & Daughters' },
    taLists: [{ id: 310001 }, { id: 310002 }],
    description: before.description,
  })
  // The uploaded blobs hold plain words, which makes it easy to see that each picture landed in
  // its own place.
  expect(String(await readPicture(product.largeImage))).toBe('front')
  expect(String(await readPicture(product.ingredientImage))).toBe('back')
  // 200202 is the id of the user signed in for this test, expected both as the latest editor and
  // as the one who decided.
  expect(await readProduct(id)).toMatchObject({
    latestUpdateUserProfileId: 200202,
    promotedDataEntryRecentUserProfileId: 200202,
  })

  // Empty text clears a field, unlike a missing one: the lists and the brand go, while the name,
  // which is not sent, stays.
  await save(
    ['taListIds', ''],
    ['brandId', ''],
    ['deleteMainImage', 'true'],
    ['deleteIngredientImage', 'true'],
  )
  expect(await readProduct(id)).toMatchObject({
    name: 'Plum Jam',
    taLists: [],
    brand: { id: '', name: '' },
    largeImage: '',
    ingredientImage: '',
  })
})

test('what was said of a verdict ends with it, unless the save says something new', async () => {
  const { sendForm, readProduct } = await setUp()
  // Returns the remark as it stands after the save. The three saves below build on one another, so
  // their order matters.
  const save = async (approvalStatus: string, approvalStatusException: string) => {
    const fields = { id: '400003', approvalStatus, approvalStatusException }
    await sendForm('/admin/product/update', Object.entries(fields))
    return (await readProduct('400003')).approvalStatusException
  }
  const { approvalStatusException: reason } = await readProduct('400003')
  expect(reason).toMatch('Cane Sugar')
  // The same remark is sent twice. It survives the first save, but is dropped with approval
  // although the form still contains it. The last save brings a different text, which is kept.
  expect(await save('almost_approved', reason)).toBe(reason)
  expect(await save('approved', reason)).toBe('')
  expect(await save('not_approved', 'Too sweet.')).toBe('Too sweet.')
})

test('plain data entry corrects a product, and leaves the verdict to others', async () => {
  const { sendForm, readQueue, readProduct } = await setUp('dataentry@work.example')
  const [{ id }] = (await readQueue(CUSTOMERS)) as [Item]
  // The form asks for approval too. The new name is saved while the status stays pending, so the
  // verdict has no effect and does not block the correction.
  await sendForm('/dataentry/product/update', [
    ['id', id],
    ['name', 'Plum Jam'],
    ['approvalStatus', 'approved'],
  ])
  expect(await readProduct(id)).toMatchObject({ name: 'Plum Jam', approvalStatus: 'pending_approval' })
})

// The first column only serves the title. A doubted product is checked in two places: the queue of
// questionable ones, and the customer queue once suppressed products are shown.
test.each([
  ['doubted', CUSTOMERS, 'promoteddataentry/product/questionable', QUESTIONABLE],
  ['doubted', CUSTOMERS, 'promoteddataentry/product/questionable', `${CUSTOMERS}?showSuppressed=true`],
  ['an exception', BAD_APPROVED, 'employee/product/markExceptional', `${BAD_APPROVED}?showExceptional=true`],
  ['an exception', GOOD_REFUSED, 'employee/product/markExceptional', `${GOOD_REFUSED}?showExceptional=true`],
])('a product that is %s moves from %s by %s to %s', async (_, from, action, to) => {
  const { call, readQueue } = await setUp()
  const [{ id }] = (await readQueue(from)) as [Item]
  // Were the product in the target queue beforehand, finding it there later would say nothing
  // about the action.
  expect(idsOf(await readQueue(to))).not.toContain(id)
  expect(await call('GET', `/${action}/${id}`)).toMatchObject({ status: 'success' })
  expect(idsOf(await readQueue(from))).not.toContain(id)
  expect(idsOf(await readQueue(to))).toContain(id)
  expect(await call('GET', `/${action}/1`)).toMatchObject({ error: 'Product not found' })
})

test('a proposed photo becomes that of the product, and its proposals are settled', async () => {
  const { sendForm, readQueue, readProduct, readPicture } = await setUp()
  const queue = await readQueue(PROPOSALS)
  // A proposal may hold only a photo of the ingredients, and its `image` is then empty. This picks
  // a product whose first proposal has a photo of the product.
  const { id, imageProposals } = queue.find(product => product.imageProposals[0]?.image) as Item
  const [proposal] = imageProposals as [Item['imageProposals'][0]]
  const proposed = await readPicture(proposal.image)
  const { largeImage } = await readProduct(id)
  // The two photos must differ at first, or the comparison after the approval would succeed
  // without any change.
  expect((await readPicture(largeImage)).equals(proposed)).toBe(false)

  const approve = () =>
    sendForm('/admin/product/imageProposal/update', [
      ['id', id],
      ['imageProposalId', String(proposal.id)],
      ['from', 'ImageProposals'],
    ])
  expect(await approve()).toMatchObject({ status: 'success' })
  // The address was read before the approval, so the new photo has to appear under the same
  // address.
  expect((await readPicture(largeImage)).equals(proposed)).toBe(true)
  expect(idsOf(await readQueue(PROPOSALS))).not.toContain(id)
  // Repeating the approval is refused, because the first one has already settled the proposal.
  expect(await approve()).toMatchObject({ error: 'Somebody else has decided on this product' })
})

// Questionable products are removed by the route of the proposals as well; `from` names the queue
// that is meant.
test.each([
  [PROPOSALS, 'imageProposals/delete', 'from=ImageProposals&offset=0'],
  [REPORTS, 'reportedIssues/delete', 'offset=0&from=ReportedIssue'],
  [QUESTIONABLE, 'imageProposals/delete', 'from=Questionable&offset=0'],
])('%s loses a product by %s', async (path, deletion, query) => {
  const { call, readQueue } = await setUp()
  const [first, ...others] = idsOf(await readQueue(path))
  expect(await call('DELETE', `/employee/${deletion}/${first}?${query}`)).toMatchObject({ status: 'success' })
  // Compares the complete rest in its order, so exactly one product may disappear.
  expect(idsOf(await readQueue(path))).toEqual(others)
})

test('a report names its issues, and a corrected product has none left', async () => {
  const { sendForm, readQueue } = await setUp()
  const [{ id, reportedIssues }] = (await readQueue(REPORTS)) as [Item]
  expect(reportedIssues[0]?.issues).toContainEqual({ name: 'wrong_ingredients' })
  // A save that holds nothing but the id is enough to settle the reports.
  await sendForm('/admin/product/reportedIssue/update', [['id', id]])
  expect(idsOf(await readQueue(REPORTS))).not.toContain(id)
})

test('an editor finds who worked on a product, what its photo says and what others know of it', async () => {
  const { call, sendForm, readQueue, readPicture } = await setUp()
  // Products with a photo of their ingredients but no text are those for which recognition is of
  // use.
  const queue = (await readQueue(
    `${PENDING}?ingredientsFilter=ingredients_missing_image_present`,
  )) as (Item & { upc: string; ingredientImage: string })[]
  const lookUp = (upc: string, query = '') =>
    call('GET', `/employee/lookupExtendedProductData/${upc}${query}`)
  // Not every product needs to be known to the lookup, so all are asked and the first with an
  // answer is used.
  const replies = await Promise.all(queue.map(async item => ({ item, reply: await lookUp(item.upc) })))
  const { item, reply } = replies.find(({ reply }) => reply.product) as (typeof replies)[0]
  // The date of the call appears only when the lookup is forced.
  expect(reply).not.toHaveProperty('lastCalledDate')
  expect(await lookUp(item.upc, '?force=true')).toMatchObject({ lastCalledDate: expect.any(String) })
  expect((await readPicture(reply.product.largeImage)).length).toBeGreaterThan(1000)

  const recognized = await sendForm('/employee/ingredient/recognize', [['imageUrl', item.ingredientImage]])
  expect(recognized).toMatchObject({ ingredients: reply.product.ingredients })

  // Even a save without changed fields records the editor.
  await sendForm('/admin/product/update', [['id', item.id]])
  expect(await call('GET', `/employee/product/editors/${item.id}`)).toMatchObject({
    editors: [{ email: 'admin@work.example' }],
  })
  // Arrays must match in length and order, so the term may find just these two, the store before
  // the brand.
  const { results } = await call('POST', '/employee/searchBrands', { term: 'mar', size: 100 })
  expect(results).toMatchObject([
    { name: 'Marlow Market', type: 'store' },
    { name: 'Marrowby', type: 'brand', originalId: '139111' },
  ])
})
