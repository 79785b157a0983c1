/*
 * Checks the editors of the staff from both ends: a change goes in through a staff path, and the
 * result is read as a shopper. `setUp` gives each test a fresh backend with two people on it, so
 * what one saves the other can read at once. Forms carry texts and pictures, while orders, polls
 * and quiz questions travel as JSON. Most tests follow one record through its life, so their steps
 * build on each other and can't be reordered.
 */
import { createBackend } from './app'
import { createVisitor } from './visitor'

const ROOT = '/catalog/navigation'

/**
 * Pairs and not an object, because a form is an ordered list of names and values, and a value may
 * be a file.
 */
type Fields = [string, string | Blob][]

interface Item {
  id: string | number
  name: string
}
const idsOf = (items: Item[]) => items.map(({ id }) => id)
const namesOf = (items: Item[]) => items.map(({ name }) => name)

/**
 * Used with `toMatchObject`, so a reply may hold more than this.
 */
const done = { status: 'success' }

/**
 * Signs in a member of the staff and a shopper on the same backend. The calls of the staff are
 * spread into the result, those of the shopper stand under `shopper` and `readShopper`. Pass an
 * admin's email for paths that begin with `/admin`.
 */
const setUp = async (email = 'promoted@work.example') => {
  const backend = createBackend()
  const staff = createVisitor(backend)
  const shopper = createVisitor(backend)
  await staff.signIn(email)
  await shopper.signIn('shopper@home.example')
  return {
    ...staff,
    shopper: shopper.call,
    readShopper: (path: string) => shopper.call('GET', `${ROOT}/${path}`),
    // Reads the picture as text, which can be compared with the content of `logo`.
    readPicture: async (address: string) => (await backend.request(address)).text(),
  }
}

const logo = new Blob(['a new logo'], { type: 'image/png' })

test('a list that a curator makes, orders and deletes is what shoppers get', async () => {
  const { call, sendForm, readShopper, readPicture } = await setUp()
  // Everything in a form is text: flags are 'true' or 'false', and ids stand between commas, with
  // or without a space. The order of the products counts.
  const fields: Fields = [
    ['name', 'Rainy Days'],
    ['isActive', 'true'],
    ['isInstacartLinkActive', 'true'],
    ['image', logo],
    ['instacartRetailerId', '360002'],
    ['products', '400012, 400007'],
  ]
  const { taList } = await sendForm('/promoteddataentry/taList/create', fields)
  expect(taList).toMatchObject({
    instacartRetailer: { name: 'Marlow Market' },
    products: [{ id: '400012' }, { id: '400007' }],
  })
  const { taLists, instacartRetailers } = await call('GET', '/promoteddataentry/taLists?size=0')
  expect(instacartRetailers).toContainEqual(taList.instacartRetailer)
  // Puts the new list, which was last, in front of all others.
  const order = [taList.id, ...idsOf(taLists).filter(id => id !== taList.id)].map(String)
  expect(await call('POST', '/promoteddataentry/taList/priority', { taLists: order })).toMatchObject(done)

  const [first] = (await readShopper('taLists')).taLists
  expect(first).toMatchObject({ name: 'Rainy Days', isInstacartLinkActive: true })
  expect(await readPicture(first.image)).toBe('a new logo')

  // Holds only the id and the products, to show what happens to fields that a form leaves out.
  const change: Fields = [
    ['id', String(taList.id)],
    ['products', '400007, 400003, 400012'],
  ]
  const updated = await sendForm('/promoteddataentry/taList/update', change)
  expect(updated.taList).toMatchObject({ name: 'Rainy Days', isActive: true })
  // The name and the active flag were missing from the form and stayed, but the missing retailer
  // is gone. An editor has to send the retailer each time to keep it.
  expect(updated.taList).not.toHaveProperty('instacartRetailer')
  const { products } = await readShopper(`taList/${taList.id}/products`)
  expect(idsOf(products)).toEqual(['400007', '400003', '400012'])

  const remove = () => call('DELETE', `/promoteddataentry/taList/delete/${taList.id}`)
  expect(await remove()).toMatchObject(done)
  // The new list was the last of `taLists`, so cutting that one off gives the lists as they were
  // before.
  expect(namesOf((await readShopper('taLists')).taLists)).toEqual(namesOf(taLists.slice(0, -1)))
  // Deleting twice is refused with a reason, and so is an update of the deleted list.
  expect(await remove()).toMatchObject({ error: 'List not found' })
  expect(await sendForm('/promoteddataentry/taList/update', change)).toMatchObject({
    error: 'List not found',
  })
})

test('delivery links are made anew for the chosen lists, and hidden for all', async () => {
  const { call, readShopper } = await setUp()
  const read = async () => (await readShopper('taLists')).taLists
  const before = await read()
  const taListIds = idsOf(before.slice(0, 3)).map(String)
  const chosen = { regenerateAll: false, taListIds }
  expect(await call('POST', '/promoteddataentry/regenerateInstacartLinks', chosen)).toMatchObject(done)
  const links = (await read()).map((list: { instacartListLink: string }) => list.instacartListLink)
  // Compares place by place, which works because making links anew doesn't reorder the lists.
  const isNew = before.map(
    (list: { instacartListLink: string }, place: number) => list.instacartListLink !== links[place],
  )
  // Eight lists, of which only the three chosen ones may have a new link.
  expect(isNew).toEqual([true, true, true, false, false, false, false, false])

  // Changes data although it is a GET, and applies to all lists at once, without ids.
  const path = '/promoteddataentry/taList/changeInstacartLinksAvailability?isInstacartLinksActive=false'
  expect(await call('GET', path)).toMatchObject(done)
  for (const list of await read()) expect(list).toMatchObject({ isInstacartLinkActive: false })
})

test('a new brand is found by search, opens with all that was saved, and is featured where it was dragged', async () => {
  const { call, sendForm, readShopper, readPicture } = await setUp()
  const fields: Fields = [
    ['name', 'Quillfeather'],
    ['description', 'Herbs from a hill.'],
    ['image', logo],
    ['isPriority', 'true'],
    ['priorityTags', 'tea,herbs'],
    ['isFeatured', 'true'],
    ['isFeaturedEnabled', 'true'],
    ['relatedBrands', '139103, 139101'],
    ['approvalStatus', 'approved'],
  ]
  const { brand } = await sendForm('/promoteddataentry/brand/create', fields)
  expect(brand).toMatchObject({ originalId: brand.id, name: 'Quillfeather' })
  expect(await readPicture(brand.image)).toBe('a new logo')
  // Part of the name is enough for the search to find the brand.
  const { results } = await call('POST', '/employee/searchBrands', { term: 'quill', size: 100 })
  expect(results).toMatchObject([{ originalId: brand.id, image: brand.image }])
  // Related brands and tags are asked for by these two flags. The related ones come back in the
  // order of the form, 139103 before 139101.
  const whole = `brands/${brand.id}?withRelated=true&withPriorityTags=true`
  expect(await readShopper(whole)).toMatchObject({
    brand: {
      approvalStatus: 'approved',
      isPriority: true,
      priorityTags: ['tea', 'herbs'],
      relatedBrands: [{ id: '139103' }, { id: '139101' }],
    },
  })

  const readFeatured = async (query = '') =>
    idsOf((await readShopper(`brands?size=0&featured=true${query}`)).brands)
  const before = await readFeatured()
  // A newly featured brand goes to the end until somebody moves it.
  expect(before.at(-1)).toBe(brand.id)
  const order = [brand.id, ...before.slice(0, -1)]
  const { brands } = await call('POST', '/promoteddataentry/brand/featured/priority', { brands: order })
  expect(idsOf(brands)).toEqual(order)
  expect(await readFeatured()).toEqual(order)

  // Switches off the showing but leaves `isFeatured` alone, so the brand keeps its place among the
  // featured ones.
  const flags: Fields = [
    ['id', brand.id],
    ['isFeaturedEnabled', 'false'],
    ['isPriority', 'false'],
  ]
  expect(await sendForm('/promoteddataentry/brand/update', flags)).toMatchObject(done)
  expect(await readFeatured()).toEqual(order.slice(1))
  // With this query the brand that is switched off is listed too, still in first place. The
  // default query leaves it out.
  expect(await readFeatured('&featuredEnabled=false')).toEqual(order)
  expect(idsOf((await readShopper('brands?size=0&priority=true')).brands)).not.toContain(brand.id)
})

test('two spellings of a brand become one, which keeps the products, the deal and the relations', async () => {
  const { call, sendForm, readShopper } = await setUp()
  const { results } = await call('POST', '/employee/searchBrands', { term: 'oven', size: 100 })
  expect(namesOf(results)).toEqual(['Oven Lore', 'Ovenlore'])
  // Relies on the order checked above: the spelling with a space comes first and is the one to go.
  const [wrong, right] = results.map(({ originalId }: { originalId: string }) => originalId)
  const readProducts = async (id: string) =>
    idsOf((await readShopper(`products/brand/${id}?size=1000`)).products)
  // Read before the merge, since afterwards nothing can be looked up under the wrong id.
  const products = [...(await readProducts(right)), ...(await readProducts(wrong))]
  // Puts the wrong spelling in both places that have to follow the merge: as the brand of the deal
  // and among its relations.
  const deal: Fields = [
    ['brandId', wrong],
    ['relatedBrands', `${wrong}, ${right}`],
  ]
  await sendForm('/promoteddataentry/brand/spotlight/update', deal)

  const combine = (...brandsToDelete: object[]) =>
    call('POST', '/promoteddataentry/brands/delete', { brandsToDelete })
  const refused = { error: expect.any(String), messages: [expect.any(String)] }
  // In turn: no replacement, nothing to delete, a replacement that is itself to be deleted, and an
  // id that no brand has.
  for (const incomplete of [
    { brandIdsToDelete: [wrong] },
    { brandIdsToDelete: [], replacementBrandId: right },
    { brandIdsToDelete: [wrong, right], replacementBrandId: right },
    { brandIdsToDelete: [wrong, '1'], replacementBrandId: right },
  ])
    expect(await combine(incomplete)).toMatchObject(refused)
  // The refused requests must have left the products where they were, even the last one, which
  // named a real brand beside the unknown one.
  expect(await readProducts(wrong)).not.toEqual([])

  expect(await combine({ brandIdsToDelete: [wrong], replacementBrandId: right })).toMatchObject(done)
  // Sorted on both sides, because the test asks which products the brand has and not in which
  // order.
  expect((await readProducts(right)).toSorted()).toEqual(products.toSorted())
  expect(await readShopper(`brands/${wrong}`)).toMatchObject({ status: 'failed' })
  const { spotlightBrand } = await readShopper('brands/spotlight?showRelatedBrands=true')
  // The relations were the wrong and the right brand. With the wrong one replaced, both would be
  // the right one, but it may be listed only once.
  expect(spotlightBrand).toMatchObject({ brand: { name: 'Ovenlore' }, relatedBrands: [{ id: right }] })
})

test('the deal of the day changes for shoppers as soon as it is saved', async () => {
  const { sendForm, readShopper } = await setUp('admin@work.example')
  // Kept as texts, as a form sends them, and used again below for what is expected.
  const deal = {
    isSpotlightEnabled: 'true',
    promoDetail: 'Half off',
    detailPagePromoDetail: 'Half off all mustard',
    isPromoNeeded: 'false',
    buttonText: 'Go',
    detailPageButtonText: 'Go there',
    buttonUrl: 'https://shop.example/mustard',
    description: '',
    expirationDetail: 'Today',
  }
  const fields: Fields = [['image', logo], ['brandId', '139101'], ...Object.entries(deal)]
  const saved = await sendForm('/admin/brand/spotlight/update', fields)
  // The two flags come back as booleans and the brand as an object; the other fields come back as
  // they were sent.
  const expected = { ...deal, isSpotlightEnabled: true, isPromoNeeded: false, brand: { id: '139101' } }
  // Two empty objects match any two entries: the form didn't name related brands, and the reply
  // still has to hold exactly two.
  expect(saved.spotlightBrand).toMatchObject({ ...expected, relatedBrands: [{}, {}] })
  expect((await readShopper('shoppingGuide')).spotlightBrand).toMatchObject(expected)
})

test('an offer shows to shoppers while it is enabled, and is gone when it is deleted', async () => {
  const { call, sendForm, readShopper } = await setUp('admin@work.example')
  const read = async () => (await readShopper('promotions?all=false&size=100')).promotions
  const before = namesOf(await read())
  const offer: Fields = [
    ['name', 'Quillfeather'],
    ['isEnabled', 'true'],
    ['image', logo],
    ['link', 'https://shop.example'],
    ['promoCode', 'HERBS'],
    ['isPromoNeeded', 'true'],
  ]
  expect(await sendForm('/admin/promotion/create', offer)).toMatchObject(done)
  const created = (await read()).at(-1)
  // `isPromoNeeded` is a text in this reply, unlike in the deal of the day. The background picture
  // wasn't sent and comes back as an empty text, not as a missing field.
  expect(created).toMatchObject({
    name: 'Quillfeather',
    backgroundImage: '',
    link: 'https://shop.example',
    isPromoNeeded: 'true',
  })

  const id: [string, string] = ['id', String(created.id)]
  // A name of blanks counts as empty, because it is trimmed before the check.
  expect(await sendForm('/admin/promotion/update', [id, ['name', ' ']])).toMatchObject({
    error: 'Please enter a name',
  })
  await sendForm('/admin/promotion/update', [id, ['isEnabled', 'false']])
  expect(namesOf(await read())).toEqual(before)
  await sendForm('/admin/promotion/update', [id, ['isEnabled', 'true']])
  // Switched off and on again, the offer is the same in each field and stands in its old place.
  expect((await read()).at(-1)).toEqual(created)
  await call('DELETE', `/admin/promotion/delete/${created.id}`)
  expect(namesOf(await read())).toEqual(before)
})

// Each row names a path, its field for the link, and one more field, so that the form is complete
// but for the link.
test.each([
  ['promotion/create', 'link', ['name', 'Quillfeather']],
  ['brand/spotlight/update', 'buttonUrl', ['brandId', '139101']],
  ['product/update', 'sellableLink', ['id', '400001']],
] as const)('%s refuses a link that no shopper can follow', async (path, name, other) => {
  const { sendForm } = await setUp('admin@work.example')
  const save = (link: string) => sendForm(`/admin/${path}`, [[...other], [name, link]])
  // In turn: no scheme, a scheme without slashes, a scheme without a host, and a scheme that isn't
  // for web pages. The second would pass `URL.canParse` alone and the third the pattern alone, so
  // both checks in `readLink` are needed.
  for (const link of ['www.shop.example', 'https:shop.example', 'https://', 'mailto:shop@home.example'])
    expect(await save(link)).toMatchObject({ error: 'The link is no web address' })
  // Blanks around a link are trimmed and don't make it wrong.
  expect(await save(' https://shop.example ')).toMatchObject(done)
})

test('an enabled poll replaces that of the home, and its answers keep their votes when it changes', async () => {
  const { call, shopper, readShopper } = await setUp('admin@work.example')
  const write = (path: string, poll: object) => call('POST', `/admin/poll/${path}`, poll)
  // Given in the reverse of their `priorityOrder`, so that a reply in the order of the array would
  // fail.
  const options = [
    { optionText: 'Rye', priorityOrder: 1 },
    { optionText: 'Oats', priorityOrder: 0 },
  ]
  const fresh = { questionText: 'Which grain?', options, type: 'single_choice', isEnabled: true }
  // Without options, with a blank question, and with a type that doesn't exist. Each variant
  // spoils one field of an otherwise good poll.
  for (const incomplete of [{ options: [] }, { questionText: ' ' }, { type: 'none' }])
    expect(await write('create', { ...fresh, ...incomplete })).toMatchObject({ error: expect.any(String) })
  expect(await write('create', fresh)).toMatchObject(done)

  const { poll } = await readShopper('poll')
  expect(poll).toMatchObject({ questionText: 'Which grain?', options: [{ optionText: 'Oats' }, {}] })
  const [oats, rye] = poll.options
  await shopper('POST', `${ROOT}/poll/vote`, { optionsIds: [rye.id] })
  // The shopper has answered, so the home has no poll for them until this one is deleted.
  expect(await readShopper('poll')).not.toHaveProperty('poll')

  // Barley has no id and becomes a new option. Rye and oats keep the ids from the reply, which is
  // what ties votes to them. The index overwrites their old `priorityOrder`: 0, 1 and 2.
  const changed = [{ optionText: 'Barley' }, rye, oats].map((option, priorityOrder) => ({
    ...option,
    priorityOrder,
  }))
  await write('update', { ...fresh, id: poll.id, options: changed })
  const details = await call('GET', `/admin/poll/${poll.id}?withStatistics=true`)
  // One vote in all, for rye: 1 of 1 is 100 percent, and the new option starts at 0.
  expect(details.poll).toMatchObject({
    totalVotes: 1,
    options: [
      { optionText: 'Barley', totalVotes: 0, totalVotesInPercentage: 0 },
      { id: rye.id, totalVotes: 1, totalVotesInPercentage: 100 },
      { id: oats.id },
    ],
  })

  // A last page that is only partly filled. The poll made above still exists here and counts among
  // the polls.
  expect((await call('GET', '/admin/polls?size=10&page=2')).polls).toHaveLength(6)
  expect(await call('DELETE', `/admin/poll/delete/${poll.id}`)).toMatchObject(done)
  expect(await write('update', { ...fresh, id: poll.id })).toMatchObject({ error: 'Poll not found' })
  // With the new poll gone, the former one is shown again, which this shopper hasn't answered.
  expect(await readShopper('poll')).toMatchObject({ poll: { questionText: 'What should we review next?' } })
})

test('products added to a new list by store stand on its sublists by aisle, until a curator takes them off', async () => {
  const { call, sendForm, readShopper } = await setUp()
  const lists = '/promoteddataentry/categorizedTaList'
  // Asks for all statuses and a large page, because the products are picked from the results by
  // their exact names.
  const { results } = await call('POST', '/catalog/search', {
    type: 'productWithBrand',
    term: 'milk',
    allProductStatuses: true,
    size: 1000,
  })
  const find = (name: string) => results.find((product: Item) => product.name === name).id
  const added = ['Whole Milk', 'Almond Milk', 'Milk Chocolate Bar'].map(find)
  // Names products but no sublists: those have to come from the aisles of the products.
  const fields: Fields = [
    ['name', 'Corner Shop'],
    ['isActive', 'true'],
    ['instacartRetailerId', '0'],
    ['productsToAdd', added.join(', ')],
  ]
  expect(await sendForm(`${lists}/create`, fields)).toMatchObject(done)
  const { categorizedTaLists } = await call('GET', '/promoteddataentry/categorizedTaLists?size=0')
  // A new list is added at the end.
  const { id } = categorizedTaLists.at(-1)
  // Flattens each sublist to its name followed by the ids of its products, so that one comparison
  // covers names, contents and order.
  const readSublists = async () =>
    (await readShopper(`categorizedTaList/${id}/sublists`)).categorizedTaLists.map(
      ({ name, products }: { name: string; products: Item[] }) => [name, ...idsOf(products)],
    )
  const [whole, almond, bar] = added
  // Three products make two sublists: two stand in the dairy aisle and one among the snacks.
  expect(await readSublists()).toEqual([
    ['Dairy & Eggs', whole, almond],
    ['Snacks & Sweets', bar],
  ])

  const { categorizedTaList } = await call('GET', `${lists}/${id}`)
  const [dairy, snacks] = idsOf(categorizedTaList.taSublists)
  // Takes one product off and names nothing else, so the other one has to stay.
  const change: Fields = [
    ['id', String(dairy)],
    ['productsToDelete', whole],
  ]
  await sendForm(`${lists}/sublist/update`, change)
  expect(await call('GET', `${lists}/sublist/${dairy}/products?size=24&page=0`)).toMatchObject({
    products: [{ id: almond }],
    total: 1,
  })
  await call('DELETE', `${lists}/sublist/delete/${snacks}`)
  expect(await readSublists()).toEqual([['Dairy & Eggs', almond]])
  // The page of the product must no longer name the list once its sublist is deleted. The `..`
  // leads from the navigation paths to the lookup paths beside them.
  expect((await readShopper(`../lookup/id/${bar}`)).product.categorizedTaLists).not.toContainEqual({
    id,
    name: 'Corner Shop',
  })

  // Moves the new list from the end to the front. Ids are sent as texts, so the replies are turned
  // into texts for the comparison.
  const order = [id, ...idsOf(categorizedTaLists.slice(0, -1))].map(String)
  await call('POST', `${lists}/priority`, { taLists: order })
  const readAll = async () => (await readShopper('categorizedTaLists')).categorizedTaLists
  expect(idsOf(await readAll()).map(String)).toEqual(order)
  await call('DELETE', `${lists}/delete/${id}`)
  expect(idsOf(await readAll()).map(String)).toEqual(order.slice(1))
})

test('a product is in the shop while it is sellable and listed, where the curator has put it', async () => {
  const { call, sendForm, readShopper } = await setUp()
  const readShop = async () => idsOf((await readShopper('shoppingGuide')).products)
  const before = await readShop()
  // Adds the id and the offset to each form, so that a call names only what it changes.
  const save = (...fields: Fields) =>
    sendForm('/promoteddataentry/product/update', [['id', '400001'], ...fields, ['offset', '0']])
  const link: [string, string] = ['sellableLink', 'https://shop.example/yogurt']
  await save(['isSellable', 'true'], ['isPrioritySellable', 'true'], link)
  expect(await call('GET', '/employee/product/id/400001')).toMatchObject({
    product: { isSellable: true, isPrioritySellable: true, sellableLink: link[1] },
  })

  // Sends the whole shop with the new product in front.
  const order = { products: ['400001', ...before] }
  const { products } = await call('POST', '/promoteddataentry/product/sellable/priority', order)
  // The shop stays at its size: the new product enters first, and the last one drops out of view.
  expect(idsOf(products)).toEqual(['400001', ...before.slice(0, 7)])
  expect(await readShop()).toEqual(idsOf(products))
  // No longer sellable, the product leaves, and the one that had dropped out is back.
  await save(['isSellable', 'false'])
  expect(await readShop()).toEqual(before)
  await save(['isSellable', 'true'])
  // Sellable again, it returns to the first place: the chosen order outlives the time off sale.
  expect(await readShop()).toEqual(idsOf(products))
  await save(['isPrioritySellable', 'false'])
  // The second flag alone is enough to take it out, even while the product is sellable.
  expect(await readShop()).toEqual(before)
})

test('the quiz asks what admins write, in their order, and counts the answers', async () => {
  const { call, shopper } = await setUp('admin@work.example')
  const write = (path: string, question: object) => call('POST', `/admin/onboarding/${path}`, question)
  const readQuiz = async () => (await shopper('GET', '/profile/onboarding')).questions
  const listed = await call('GET', '/admin/onboarding?size=10&page=0')
  expect(listed).toMatchObject({
    questions: { length: 10 },
    total: 25,
    types: ['custom', 'allergen', 'store'],
  })

  // The number of columns is sent as a text and has to come back as a number.
  const fresh = {
    text: 'Sweet or salty?',
    type: 'custom',
    columnsNumber: '2',
    isEnabled: true,
    priorityOrder: 10,
  }
  const options = [{ optionText: 'Sweet' }, { optionText: 'Salty' }]
  expect(await write('create', { ...fresh, options: [] })).toMatchObject({ error: expect.any(String) })
  expect(await write('create', { ...fresh, options })).toMatchObject(done)
  // Read as the shopper gets the quiz. The new question has to be last before the order changes,
  // or the move to the front would show nothing.
  const added = (await readQuiz()).at(-1)
  expect(added).toMatchObject({ text: 'Sweet or salty?', columnsNumber: 2, options })
  // Names only the new question and the ten of the first page; the rest needn't be listed.
  await write('priority', { questions: [added.id, ...idsOf(listed.questions)] })
  expect((await readQuiz())[0]).toEqual(added)

  const [sweet] = added.options
  // The id of the option is sent as a text here, and the vote still has to count for it.
  const answer = { id: added.id, type: 'custom', options: [{ id: String(sweet.id) }] }
  await shopper('POST', '/profile/onboarding/answer', { answers: [answer] })
  // The option with an id is renamed and keeps its vote, although it moves to second place. The
  // one without an id is new and starts with none.
  const renamed = [{ optionText: 'Neither' }, { id: sweet.id, optionText: 'Sugary' }]
  await write('update', { ...fresh, id: added.id, options: renamed })
  const readDetails = async (id: number) =>
    (await call('GET', `/admin/onboarding/${id}?withStatistics=true`)).question
  expect(await readDetails(added.id)).toMatchObject({
    totalVotes: 1,
    options: [{ totalVotes: 0 }, { id: sweet.id, optionText: 'Sugary', totalVotesInPercentage: 100 }],
  })

  const { text, type, columnsNumber, options: stores } = await readDetails(300102)
  // The stores are options that admins can't edit.
  expect(stores[0]).toMatchObject({ optionText: 'Corner & Crate', isEditable: false })
  // Leaves the stores out on purpose: the update may add an option but not remove them.
  const other = { id: 300102, text, type, columnsNumber, isEnabled: true, options: [{ optionText: 'Other' }] }
  expect(await write('update', other)).toMatchObject(done)
  expect((await readDetails(300102)).options).toMatchObject([
    ...stores,
    { optionText: 'Other', isEditable: true },
  ])
})

// Each row gives the start of an email and the two statuses expected, first for the path of
// promoted data entry, then for that of admins.
test.each([
  ['shopper', [403, 403]],
  ['dataentry', [403, 403]],
  ['manager', [403, 403]],
  ['promoted', [200, 403]],
  ['admin', [200, 200]],
])('%s may curate in the name of promoted data entry and of admins: %j', async (name, expected) => {
  const backend = createBackend()
  const { call, signIn } = createVisitor(backend)
  // Only the shopper has a home address; the staff have work addresses.
  await signIn(`${name}@${name === 'shopper' ? 'home' : 'work'}.example`)
  // Reads the HTTP status alone. A save refused by `change` is answered with 200 as well, so the
  // number tells who gets through and not whether an offer was deleted.
  const ask = async (role: string) => (await call('DELETE', `/${role}/promotion/delete/340001`)).httpStatus
  expect([await ask('promoteddataentry'), await ask('admin')]).toEqual(expected)
})
