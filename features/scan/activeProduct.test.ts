import { AccessibilityInfo } from 'react-native'
import { productSetInitialState, productSetState, productUpcActions } from '#/features/product/productActions'
import { startApp, until } from '#/tests/realApp'
import {
  answerFor,
  answerTo,
  INITIAL_STATE,
  toggleNotFoundModal,
  toggleProductPreview,
} from './activeProduct'

const LOOKUP = '/catalog/lookup/upc/*'
const RELATED = '/catalog/lookup/relatedProducts'
const BARCODE = '0036000291452'

const product = {
  id: '400001',
  smallImage: 'https://pictures/400001.png',
  categories: [{ id: '100002', name: '' }],
}
const found = { status: 'success', product }
const refused = (...messages: string[]) => ({ status: 'failed', messages })

const start = async () => {
  const toast = jest.spyOn(AccessibilityInfo, 'announceForAccessibility').mockClear()
  const app = startApp()
  await app.signIn('shopper@home.example')
  globalThis.dudovadizivadEvents = []
  const scanned = () => app.select(state => state.activeProduct)
  return {
    ...app,
    scanned,
    toasts: () => toast.mock.calls.flat(),
    events: () => globalThis.dudovadizivadEvents,
    scan: async (barcode = BARCODE) => {
      app.store.dispatch(productUpcActions.request(barcode))
      await until(() => !scanned().isFetching && !scanned().isRelatedProductsFetching)
    },
  }
}

afterEach(() => jest.useRealTimers())

test('a product that is found shows, then gets others of its kind, and its picture is the last scanned', async () => {
  const app = await start()
  await app.fault({ path: LOOKUP, json: found })
  await app.fault({ path: RELATED, json: { status: 'success', products: [{ id: '400002' }] } })
  await app.scan()

  expect(app.scanned()).toEqual({
    ...INITIAL_STATE,
    status: 'success',
    isProductPreviewVisible: true,
    product: { ...product, relatedProducts: [{ id: '400002' }] },
  })
  expect(app.select(state => state.scanHistory.lastScannedImage)).toBe(product.smallImage)
  const [lookup] = await app.requests(`/catalog/lookup/upc/${BARCODE}`)
  expect(lookup?.query).toEqual({ showRelatedProducts: 'false', enableAlmostApproved: 'true' })
  const [related] = await app.requests(RELATED)
  expect(related?.query).toEqual({ productId: '400001', categoryId: '100002', size: '20' })
  expect(app.events()).toEqual([
    {
      name: 'lookup_finished_success',
      params: {
        id: BARCODE,
        userId: app.select(state => state.profile.profileId),
        timestamp: expect.any(String),
      },
    },
  ])
})

const FAILED = 'lookup_finished_failed'
const GENERAL = ['Something went wrong']

test.each([
  [
    'photos under review',
    { json: refused('Product request exists. Product not found') },
    { isProductRequestUnderReview: true },
    ['lookup_finished_request_exist', undefined],
    [],
  ],
  [
    'a missing product',
    { json: refused('Sorry: Product not found!') },
    { isNotFoundModalVisible: true, error: refused('Sorry: Product not found!') },
    ['lookup_product_not_found', undefined],
    [],
  ],
  [
    'another refusal',
    { json: refused('Closed') },
    { isNotFoundModalVisible: true, error: refused('Closed') },
    [FAILED, 'Closed'],
    [],
  ],
  ['a refusal without a word', { json: refused() }, { error: refused() }, undefined, []],
  [
    'a success without a product',
    { json: { status: 'success' } },
    { error: { status: 'success' } },
    undefined,
    [],
  ],
  [
    'an error',
    { status: 500, json: refused('Down') } as const,
    { error: refused('Down') },
    [FAILED, refused('Down')],
    GENERAL,
  ],
  ['a page in place of an answer', { text: '<html>' }, {}, [FAILED, 'Something went wrong'], GENERAL],
])('a lookup that ends in %s hides the product of before', async (_what, answer, state, event, toasts) => {
  const app = await start()
  await app.fault({ path: LOOKUP, json: found })
  await app.scan()
  globalThis.dudovadizivadEvents = []
  await app.fault({ path: LOOKUP, ...answer })
  await app.scan()

  const { isProductPreviewVisible, isNotFoundModalVisible, isProductRequestUnderReview } = INITIAL_STATE
  expect(app.scanned()).toMatchObject({
    isProductPreviewVisible,
    isNotFoundModalVisible,
    isProductRequestUnderReview,
    ...state,
  })
  expect(app.events().map(({ name, params }) => [name, params?.errorMessage])).toEqual(event ? [event] : [])
  expect(app.toasts()).toEqual(toasts)
})

test('an answer after 20 seconds comes too late', async () => {
  const app = await start()
  await app.fault({ path: LOOKUP, json: found, delayMs: 20_500 })
  jest.useFakeTimers()
  app.store.dispatch(productUpcActions.request(BARCODE))
  await jest.advanceTimersByTimeAsync(19_900)
  expect(app.scanned().isFetching).toBe(true)
  await jest.advanceTimersByTimeAsync(5000)

  expect(app.scanned()).toEqual({ ...INITIAL_STATE, error: { messages: ['Lookup timed out'] } })
  expect(app.events()).toMatchObject([{ name: FAILED, params: { errorMessage: 'Lookup timed out' } }])
  expect(app.toasts()).toEqual(GENERAL)
})

test('whoever leaves the scanner during a lookup is not shown its answer', async () => {
  const app = await start()
  await app.fault({ path: LOOKUP, json: refused('Product not found'), delayMs: 50 })
  app.store.dispatch(productUpcActions.request(BARCODE))
  app.store.dispatch(productSetInitialState())
  await new Promise(resolve => setTimeout(resolve, 100))
  expect(app.scanned()).toEqual(INITIAL_STATE)
})

test('of several scanners, the one that asked last shows the answer', async () => {
  const app = await start()
  const productOf = (scanner: string) => app.select(answerFor(scanner)).product?.id
  await app.fault({ path: LOOKUP, json: found, times: 2 })
  await app.scan()
  app.store.dispatch(answerTo('home'))
  expect([productOf('home'), productOf('tab')]).toEqual(['400001', undefined])
  await app.scan()
  app.store.dispatch(answerTo('tab'))
  expect([productOf('home'), productOf('tab')]).toEqual([undefined, '400001'])
})

test('whatever is typed as a barcode stays within the path of the lookup', async () => {
  const app = await start()
  await app.scan('../id/400001?x=#1')
  const paths = (await app.requests('/catalog/lookup/upc/..%2Fid%2F400001%3Fx%3D%231')).length
  expect(paths).toBe(1)
})

test('the answers of the scanner close, and a saved edit changes its fields only', async () => {
  const app = await start()
  const { dispatch } = app.store
  dispatch(toggleNotFoundModal())
  expect(app.scanned().isNotFoundModalVisible).toBe(true)
  dispatch(toggleNotFoundModal(false))
  dispatch(toggleNotFoundModal(false))
  expect(app.scanned()).toEqual(INITIAL_STATE)

  await app.fault({ path: LOOKUP, json: found })
  await app.scan()
  dispatch(productSetState({ ingredientImage: '' }))
  dispatch(toggleProductPreview())
  dispatch(toggleProductPreview())
  expect(app.scanned()).toMatchObject({
    isProductPreviewVisible: false,
    product: { ...product, ingredientImage: '' },
  })
  dispatch(productSetInitialState())
  expect(app.scanned()).toEqual(INITIAL_STATE)
})
