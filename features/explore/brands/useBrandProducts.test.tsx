import { act, useEffect } from 'react'
import { createRoot } from 'react-dom/client'
import { TovinStatusReview } from '#/app/statuses'
import { startApp, until } from '#/tests/realApp'
import { useBrandProducts } from './useBrandProducts'

const SEARCH = '/catalog/search'
const BRAND = '/catalog/navigation/products/brand/139101'
const none = { status: 'success', products: [], total: 0 }

type Brand = ReturnType<typeof useBrandProducts>

function Screen({ searchTerm, onShow }: { searchTerm?: string; onShow: (brand: Brand) => void }) {
  const brand = useBrandProducts({ id: '139101', searchTerm })
  useEffect(() => onShow(brand))
  return null
}

type Answer = Omit<Parameters<ReturnType<typeof startApp>['fault']>[0], 'path'>

/** The page of a brand that people found by a term, with what the server answers at first. */
const openBrand = async (searchTerm: string | undefined, answer?: Answer) => {
  const app = startApp()
  await app.signIn('shopper@home.example')
  if (answer) await app.fault({ path: `${BRAND}*`, times: 1, ...answer })

  let brand = {} as Brand
  const settle = () => act(() => until(() => !brand.paging.isInitialFetching && !brand.paging.isMoreFetching))
  const root = createRoot(document.createElement('div'))
  await act(async () =>
    root.render(
      <Screen
        searchTerm={searchTerm}
        onShow={shown => {
          brand = shown
        }}
      />,
    ),
  )
  await settle()

  return {
    ...app,
    shown: () => brand,
    run: async (step: (brand: Brand) => void) => {
      await act(async () => step(brand))
      await settle()
    },
  }
}

beforeAll(() => Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true }))

test.each([
  { answer: { json: none }, term: 'Family', shows: 'the search' },
  { answer: { drop: true }, term: 'Family', shows: 'the search' },
  { answer: { json: none }, term: undefined, shows: 'nothing' },
  { answer: { drop: true }, term: undefined, shows: 'a failure' },
])('a brand that answers $answer, found by $term, shows $shows', async ({ answer, term, shows }) => {
  const { shown, requests } = await openBrand(term, answer)
  expect(shown().hasFailed).toBe(shows === 'a failure')
  expect(shown().isSearchResults).toBe(shows === 'the search')
  expect(shown().products).toHaveLength(shows === 'the search' ? 24 : 0)
  expect((await requests(SEARCH)).map(({ json }) => json)).toEqual(
    shows === 'the search'
      ? [
          {
            type: 'productsWithAggregations',
            term: 'family',
            withoutAggregations: true,
            approvedOnly: true,
            size: 24,
            from: 0,
          },
        ]
      : [],
  )
})

test('a search in place of a brand goes on where a page has failed, whatever the brand answers', async () => {
  const { shown, run, fault, requests } = await openBrand('family', { json: none })
  const more = () => run(({ loadMore }) => loadMore({ isMoreFetching: true, page: 1 }))
  await fault({ path: SEARCH, times: 1, drop: true })
  await more()
  expect(shown()).toMatchObject({ isSearchResults: true, products: { length: 24 } })
  await more()
  expect(shown().products.length).toBeGreaterThan(24)
  expect((await requests(SEARCH)).map(({ json }) => (json as { from: number }).from)).toEqual([0, 24, 24])
})

test('a failed page of a brand brings no other products', async () => {
  const { shown, run, fault, requests } = await openBrand('family')
  await fault({ path: `${BRAND}*`, times: 1, drop: true })
  await run(({ loadMore }) => loadMore({ isMoreFetching: true, page: 1 }))
  expect(shown()).toMatchObject({ isSearchResults: false, products: { length: 24 } })
  expect(await requests(SEARCH)).toEqual([])
})

test.each([undefined, 'family'])(
  'a failed filter changes nothing on a brand found by %s',
  async searchTerm => {
    const { shown, run, fault, requests } = await openBrand(searchTerm)
    const { isApproved, almostApproved } = TovinStatusReview
    await run(({ filter }) => filter([isApproved]))
    const { products } = shown()
    const asShown = { products, selectedFilters: [isApproved], isSearchResults: false }
    for (const statuses of [[almostApproved], []]) {
      await fault({ path: `${BRAND}*`, times: 1, json: { status: 'failed' } })
      await run(({ filter }) => filter(statuses))
      expect(shown()).toMatchObject(asShown)
    }
    await run(({ loadMore }) => loadMore({ isMoreFetching: true, page: 1 }))
    const sent = (await requests(BRAND)).map(({ query }) => query.approvalStatuses)
    expect(sent).toEqual([undefined, isApproved, almostApproved, undefined, isApproved])
  },
)

test('a search that has failed can be sent again', async () => {
  const { shown, run, fault } = await openBrand(undefined)
  const searchMilk = () => run(({ search }) => search('Whole Milk'))
  await fault({ path: `${BRAND}*`, times: 1, drop: true })
  await searchMilk()
  expect(shown().products).toHaveLength(24)
  await searchMilk()
  expect(shown().products[0]).toMatchObject({ name: 'Whole Milk' })
})
