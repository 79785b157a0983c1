import { nextPageRequest } from '#/app/store/pagedList'
import { startApp, until } from '#/tests/realApp'
import {
  activeCategoryOf,
  getCategoriesActions,
  getCategoryProductsActions,
  MAX_ITEMS_PER_PAGE,
  setVideos,
} from './categories'

const SHELF = '100034'

const start = async () => {
  const app = startApp()
  await app.signIn('shopper@home.example')
  await until(() => app.select(({ explore }) => explore.isFinished))
  const shelf = (id = SHELF) => app.select(activeCategoryOf(id))
  const load = async (request: Parameters<typeof getCategoryProductsActions.request>[0]) => {
    app.store.dispatch(getCategoryProductsActions.request(request))
    await until(() => !shelf(String(request.id)).isFetching && !shelf(String(request.id)).isMoreFetching)
  }
  return { ...app, shelf, load }
}

const grid = { id: SHELF, size: MAX_ITEMS_PER_PAGE, isSeeAll: true }

test('the grid of a category holds each product once, also when a page fails on the way', async () => {
  const app = await start()
  await app.load({ ...grid, isInitialFetching: true })
  await app.fault({ path: `/catalog/navigation/products/category/${SHELF}`, status: 500, json: {} })
  for (let next = nextPageRequest(app.shelf()); next; next = nextPageRequest(app.shelf()))
    await app.load({ ...grid, ...next })

  const ids = app.shelf().allProducts.map(({ id }) => id)
  expect([ids.length, new Set(ids).size]).toEqual([45, 45])
})

test('the page of a category shows its first products, and those of no other category', async () => {
  const app = await start()
  await app.load({ id: SHELF, size: 10 })
  expect(app.shelf().products).toHaveLength(10)

  await app.fault({ path: '/catalog/navigation/products/category/100035', json: { status: 'failed' } })
  await app.load({ id: '100035', size: 10 })
  expect([app.shelf().products, app.shelf('100035').products]).toEqual([[], []])
})

test('videos once looked up stay with their category', async () => {
  const app = await start()
  // The whole list is a separate answer, so the home has its own copies of the records.
  app.store.dispatch(getCategoriesActions.request())
  await until(() => !app.select(({ categories }) => categories.isFetching))
  const videos = [{ link: 'https://videos.example/1', title: 'Bread' }]
  app.store.dispatch(setVideos({ videos, subcategoryId: SHELF }))

  const { categories, previewList } = app.select(state => state.categories)
  for (const aisles of [categories, previewList.categories]) {
    const shelves = aisles.flatMap(({ childCategories = [] }) => childCategories)
    expect(shelves.filter(shelf => shelf.videos)).toMatchObject([{ id: SHELF, videos }])
  }
})
