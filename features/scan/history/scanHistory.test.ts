import { nextPageRequest } from '#/app/store/pagedList'
import { barcode } from '#/backend/records/products'
import { productUpcActions } from '#/features/product/productActions'
import { startApp, until } from '#/tests/realApp'
import {
  clearScanHistoryRequest,
  lastScannedImageRequest,
  scanHistoryRequest,
  updateLastScannedImage,
} from './scanHistory'

const HISTORY = '/profile/scanHistory'

const scans = (from: number, count: number) =>
  Array.from({ length: count }, (_, index) => ({ id: from + index, smallImage: `${from + index}.png` }))
const page = (from: number, count: number, total: number) => ({
  json: { status: 'success', products: scans(from, count), total },
})

const start = async () => {
  const app = startApp()
  await app.signIn('shopper@home.example')
  const history = () => app.select(state => state.scanHistory)
  return {
    ...app,
    history,
    ids: () => history().products.map(({ id }) => id),
    isIdle: () =>
      until(() => {
        const { isInitialFetching, isMoreFetching, isRemoving, isLastScannedImageFetching } = history()
        return !(isInitialFetching || isMoreFetching || isRemoving || isLastScannedImageFetching)
      }),
    answer: (fault: object, method = 'GET') => app.fault({ method, path: HISTORY, ...fault }),
  }
}

test('what was scanned stands in the history, the latest first, until it is cleared', async () => {
  const app = await start()
  const scanned: string[] = []
  for (let index = 0; index < 14; index += 1) {
    app.store.dispatch(productUpcActions.request(barcode(index)))
    await until(() => !app.select(state => state.activeProduct.isFetching))
    scanned.unshift(app.select(state => state.activeProduct.product?.id ?? ''))
  }
  for (const request of [{ isInitialFetching: true }, { isMoreFetching: true, page: 1 }]) {
    app.store.dispatch(scanHistoryRequest(request))
    await app.isIdle()
  }
  expect(app.ids().slice(0, 14)).toEqual(scanned)
  expect(new Set(scanned).size).toBe(14)
  expect(app.history().lastScannedImage).toBe(app.history().products[0]?.smallImage)

  app.store.dispatch(clearScanHistoryRequest())
  await app.isIdle()
  expect(app.history()).toMatchObject({ products: [], lastScannedImage: '' })
  app.store.dispatch(scanHistoryRequest({ isInitialFetching: true }))
  await app.isIdle()
  expect(app.history()).toMatchObject({ products: [], error: {} })
})

test('the history arrives page by page, though a page fails and a scan moves the rest along', async () => {
  const app = await start()
  const load = async (request = nextPageRequest(app.history())) => {
    if (request) app.store.dispatch(scanHistoryRequest(request))
    await app.isIdle()
  }
  await app.answer(page(1, 12, 13))
  await load({ isInitialFetching: true })
  expect(app.history()).toMatchObject({ isFinished: false, lastScannedImage: '1.png' })
  await app.answer({ drop: true })
  await load()
  await app.answer(page(12, 2, 14))
  await load()

  expect(app.ids()).toEqual(scans(1, 13).map(({ id }) => id))
  expect(app.history().isFinished).toBe(true)
  const asked = (await app.requests(HISTORY)).map(({ query }) => query)
  expect(asked).toEqual(['0', '1', '1'].map(number => ({ size: '12', page: number })))
})

test('what answers after the history was cleared brings nothing back', async () => {
  const app = await start()
  await app.answer(page(1, 12, 30))
  app.store.dispatch(scanHistoryRequest({ isInitialFetching: true }))
  await app.isIdle()

  await app.answer({ ...page(13, 12, 30), delayMs: 80, times: 2 })
  await app.answer({ json: { status: 'success' } }, 'DELETE')
  app.store.dispatch(scanHistoryRequest({ isMoreFetching: true, page: 1 }))
  app.store.dispatch(lastScannedImageRequest())
  app.store.dispatch(clearScanHistoryRequest())
  await app.isIdle()
  await new Promise(resolve => setTimeout(resolve, 120))
  expect(app.history()).toMatchObject({ products: [], total: 0, lastScannedImage: '' })
})

test('a history that the server does not clear stays', async () => {
  const app = await start()
  await app.answer(page(1, 2, 2))
  app.store.dispatch(scanHistoryRequest({ isInitialFetching: true }))
  await app.isIdle()
  await app.answer({ json: { status: 'failed' } }, 'DELETE')
  app.store.dispatch(clearScanHistoryRequest())
  await app.isIdle()
  expect(app.ids()).toEqual([1, 2])
})

test.each([
  ['the latest of the history', page(1, 1, 9), undefined, '1.png'],
  ['none of an empty history', page(1, 0, 0), undefined, ''],
  ['none when the server fails', { status: 500, json: {} }, undefined, ''],
  ['the one of a scan meanwhile', page(1, 1, 9), 'new.png', 'new.png'],
  ['the latest though a scan brought none', page(1, 1, 9), '', '1.png'],
])('the picture of the last scan is %s', async (_which, answer, scanned, shown) => {
  const app = await start()
  await app.answer(answer)
  app.store.dispatch(lastScannedImageRequest())
  if (scanned !== undefined) app.store.dispatch(updateLastScannedImage({ lastScannedImage: scanned }))
  await app.isIdle()
  expect(app.history()).toMatchObject({ lastScannedImage: shown, isLastScannedImageWasFetched: true })
})
