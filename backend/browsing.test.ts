/*
 * Checks what shoppers meet while they browse: orders chosen by staff, the poll, paged listings,
 * the aisles of a store, brands and videos. Each test signs in through `visit` and then speaks to
 * the API by path, as a client would. Where two people must see the same data, the test makes the
 * backend itself and hands it to both. Names, ids and totals come from the sample data, so a
 * change there can break these tests.
 */
import { localSettings } from '#/app/platform/settingValues'
import { createBackend } from './app'
import { createVisitor } from './visitor'

const ROOT = '/catalog/navigation'

/**
 * The default backend is made anew for each call that leaves it out. Two visits share data only if
 * they are given the same one.
 */
const visit = async (email = 'shopper@home.example', backend = createBackend()) => {
  const { call, signIn } = createVisitor(backend)
  await signIn(email)
  return call
}

interface Item {
  id: string | number
  name: string
  approvalStatus?: string
}
const namesOf = (items: Item[]) => items.map(({ name }) => name)

test('shoppers see the orders that staff choose, and cannot change them', async () => {
  const backend = createBackend()
  const shopper = await visit('shopper@home.example', backend)
  const staff = await visit('promoted@work.example', backend)
  const read = async () => {
    const { products } = await shopper('GET', `${ROOT}/shoppingGuide`)
    const { promotions } = await shopper('GET', `${ROOT}/promotions?all=false&size=100`)
    return { products: namesOf(products), promotions: namesOf(promotions) }
  }
  const before = await read()
  // The slices below rely on these lengths.
  expect(before).toMatchObject({ products: { length: 8 }, promotions: { length: 3 } })

  // Starts after the first 8, which the guide already shows, so `results[2]` is the eleventh of
  // the listing and new to the guide.
  const listing = { type: 'prioritySellable', term: 'sellable', from: 8, size: 8 }
  const { results } = await shopper('POST', '/catalog/search', listing)
  const { promotions } = await staff('GET', `${ROOT}/promotions?all=true&size=100`)
  const chosen = { products: [results[2].id], promotions: [promotions[3].id, promotions[2].id] }
  // The same body succeeds for staff right after, so it is the role that is refused and not the
  // request.
  expect(await shopper('POST', '/promoteddataentry/promotion/priority', chosen)).toMatchObject({
    httpStatus: 403,
  })
  await staff('POST', '/promoteddataentry/promotion/priority', chosen)
  await staff('POST', '/promoteddataentry/product/sellable/priority', chosen)

  // Two offers were moved to the front, but just one of them is among the three that shoppers see.
  // For them the third moves up and the other two keep their order.
  const [first, second, third] = before.promotions
  expect(await read()).toEqual({
    products: [results[2].name, ...before.products.slice(0, 7)],
    promotions: [third, first, second],
  })
})

test('a poll is answered once by everybody', async () => {
  const backend = createBackend()
  const shopper = await visit('shopper@home.example', backend)
  const { poll } = await shopper('GET', `${ROOT}/poll`)
  const vote = (...optionsIds: number[]) => shopper('POST', `${ROOT}/poll/vote`, { optionsIds })
  const [one, other] = poll.options
  // No option, an id that the poll doesn't offer, and two options at once. None of them may use up
  // the vote, since the next one has to succeed.
  for (const wrong of [[], [1], [one.id, other.id]])
    expect(await vote(...wrong)).toMatchObject({ status: 'failed' })
  expect(await vote(one.id)).toMatchObject({ status: 'success' })
  // Even another option is refused, so an answer can't be changed by voting again.
  expect(await vote(other.id)).toMatchObject({ status: 'failed' })
  expect(await shopper('GET', `${ROOT}/poll`)).not.toHaveProperty('poll')

  // Votes count per person: on the same backend, somebody else still gets this poll.
  const newcomer = await visit('newcomer@home.example', backend)
  expect(await newcomer('GET', `${ROOT}/poll`)).toMatchObject({ poll: { id: poll.id } })
})

// Each row gives a kind, its path, the key of the items in the reply, the page size and the
// expected total.
test.each([
  ['category', 'products/category/100034', 'products', 20, 45],
  ['list', 'taList/310001/products', 'products', 24, 54],
  ['list by store', 'categorizedTaList/320101/sublists', 'categorizedTaLists', 24, 30],
  ['spotlight', 'brands/spotlight/relatedProducts', 'products', 12, 36],
])('a %s comes page by page to its end', async (_, path, items, size, total) => {
  const call = await visit()
  const ids: unknown[] = []
  // Asks for no page beyond the end. With 45 items and a size of 20 it reads pages 0 to 2, since
  // 60 is no longer below 45; with 36 and 12 the third page is full and the last.
  for (let page = 0; page * size < total; page++) {
    const reply = await call('GET', `${ROOT}/${path}?size=${size}&page=${page}`)
    expect(reply).toMatchObject({ total })
    ids.push(...reply[items].map(({ id }: Item) => id))
  }
  // The first number shows that nothing is missing, the second that nothing came twice. Pages that
  // overlap in one place and skip in another would pass the first alone.
  expect([ids.length, new Set(ids).size]).toEqual([total, total])
})

test('a store shows its aisles, and a search in it finds what the aisles hold', async () => {
  const call = await visit()
  const search = (body: object) => call('POST', `${ROOT}/store/product/search`, body)
  const store = { storeNames: ['corner & crate'] }
  const { sortedResults: aisles } = await call('POST', `${ROOT}/store/category/search`, store)
  // Sent in lower case, while the keys of the grouped reply are compared with the names as
  // written.
  const categoryNames = namesOf(aisles.Drinks).map(name => name.toLowerCase())

  const { sortedResults, aggregations } = await search({ ...store, categoryNames, isAggregatedResults: true })
  expect(Object.keys(sortedResults)).toEqual(namesOf(aisles.Drinks))
  // `key` is a category and `value` its number of products. Used as the size of a plain search, it
  // has to bring exactly that many, and the grouped reply holds the first ten at most, in the same
  // order.
  const [{ key, value }] = aggregations.Categories
  const { results } = await search({ ...store, categoryNames: [key], size: value })
  expect(results.slice(0, 10)).toEqual(sortedResults[key])
  expect(results).toHaveLength(value)

  const approved = await search({ ...store, term: 'fjellbrook lemon', approvedOnly: true })
  expect(namesOf(approved.results)).toContain('Lemon Sparkling Water, Family Size')
  // An empty array in `toMatchObject` matches only an empty array, so nothing may be found here.
  expect(await search({ categorizedTaListIds: ['320001'], term: 'cola' })).toMatchObject({ results: [] })
})

test('a brand is searched by words and statuses, and the id of a store finds the store', async () => {
  const call = await visit()
  const { brands } = await call('GET', `${ROOT}/brands?size=0&featured=false`)
  const oakenby = brands.find(({ name }: Item) => name === 'Oakenby')
  const path = `${ROOT}/products/brand/${oakenby.id}?size=24&page=0`
  const { products } = await call('GET', `${path}&term=milk&approvalStatuses=not_approved,approved`)
  // Comparing sets asks for two things: both statuses occur, and no other does.
  expect(new Set(products.map(({ approvalStatus }: Item) => approvalStatus))).toEqual(
    new Set(['not_approved', 'approved']),
  )
  expect(namesOf(products).every(name => /milk/i.test(name))).toBe(true)
  expect(await call('GET', `${ROOT}/brands/${oakenby.id}`)).toMatchObject({ brand: { name: 'Oakenby' } })
  // This id belongs to a store, so the reply holds `store` in place of `brand`.
  expect(await call('GET', `${ROOT}/brands/100001`)).toMatchObject({ store: { name: 'Corner & Crate' } })
})

test('the links of a store lead to videos with titles and pictures', async () => {
  const backend = createBackend()
  const call = await visit('shopper@home.example', backend)
  const { store } = await call('GET', `${ROOT}/stores/100001`)
  // The last part of each link is the id of the video. Repeating `id=` asks for all of them in one
  // request.
  const ids = store.links.map(({ link }: { link: string }) => `id=${link.split('/').at(-1)}`).join('&')
  const lookup = `/youtube/v3/videos?part=snippet&${ids}&fields=items(id%2Csnippet)`
  const ask = async (query: string) => {
    // The address is the one in the settings, but the backend answers it in this process, so
    // nothing goes over the network.
    const reply = await backend.request(`${localSettings.VIDEO_API_URL}${lookup}${query}`)
    return reply.json()
  }
  const { items } = await ask(`&key=${localSettings.VIDEO_API_KEY}`)
  expect(items).toHaveLength(store.links.length)
  expect(items[0].snippet.title).toBe('A Walk Through Corner & Crate')
  const picture = await backend.request(items[0].snippet.thumbnails.high.url)
  expect(picture.headers.get('content-type')).toBe('image/png')
  expect(await ask('')).not.toHaveProperty('items')
})
