import { AccessibilityInfo } from 'react-native'
import { type Endpoint, endpointSchema } from '#/app/api/endpointSchema'
import { LOGOUT } from '#/app/store/actionTypes'
import type { Action } from '#/app/store/buildAction'
import { nextPageRequest, type PagedState } from '#/app/store/pagedList'
import type { PageRequest } from '#/app/store/pagedSteps'
import { createVisitor } from '#/backend/visitor'
import type { RootState } from '#/shell/rootReducer'
import type { EmployeeProduct } from '#/staff/kit/employeeProduct'
import { startApp, until } from '#/tests/realApp'
import { dataEntryApprovalsActions } from './admin/audits/dataEntryApprovals'
import { productsFromPhotosActions } from './admin/audits/productsFromPhotos'
import {
  amazonSellableProductsActions,
  cancelSearch as cancelAmazonSearch,
  setFilters as setAmazonFilters,
} from './dataentry/amazon/amazonSellableProducts'
import { completedProductsActions } from './dataentry/completed/completedProducts'
import { editItems } from './dataentry/editItems/editItems'
import { customerProductsDEActions } from './dataentry/queues/customerProductsDE'
import { imageProposalsDataEntryActions } from './dataentry/queues/imageProposals'
import { notTaItemsWithOneIngredientActions } from './dataentry/queues/notTaItemsWithOneIngredient'
import { lookAhead, startWalk } from './kit/editor/nextProduct'
import {
  decisionsTaken,
  type ExistingListUpdate,
  updateCustomerProductsDEExistingList,
  updateCustomerProductsExistingList,
  updateImageProposalsExistingList,
  updateNotTaItemsExistingList,
  updatePendingReviewExistingList,
} from './kit/lists/queueUpdates'
import { sendWrite } from './kit/sendWrite'
import { customerProductsActions, setSort as sortCustomerProducts } from './review/customerProducts'
import { imageProposalsActions } from './review/imageProposals'
import { notTaItemsWithApprovedIngredientsActions } from './review/notTaItemsWithApprovedIngredients'
import {
  cancelPendingReviewSearch,
  pendingReviewProductsActions,
  setFilters,
  setSort,
  toggleItemSelect,
} from './review/pendingReviewProducts'
import { questionableProductsActions } from './review/questionableProducts'
import { reportedIssuesActions } from './review/reportedIssues'
import { taItemsWithBadIngredientsActions } from './review/taItemsWithBadIngredients'
import { updateProductsApprovalStatusActions } from './review/updateProductsApprovalStatus'

type QueueKey = {
  [Key in keyof RootState]: RootState[Key] extends PagedState<EmployeeProduct> ? Key : never
}[keyof RootState]

const firstPage = { isInitialFetching: true }

const start = async (key: QueueKey, account = 'admin@work.example') => {
  const app = startApp()
  await app.signIn(account)
  const queue = () => app.select(state => state[key])
  const isIdle = () => {
    const { isInitialFetching, isMoreFetching, isRefreshing, isSearching } = queue()
    return !(isInitialFetching || isMoreFetching || isRefreshing || isSearching)
  }
  // Waits for what the sign-in has requested.
  await until(isIdle)
  return {
    ...app,
    queue,
    ids: () => queue().products.map(({ id }) => id),
    send: async (action: Parameters<typeof app.store.dispatch>[0]) => {
      app.store.dispatch(action)
      await until(isIdle)
    },
  }
}

const productsOf = (...ids: number[]) => ids.map(id => ({ id, upc: `00${id}`, name: `Product ${id}` }))
const answerOf = (products: object[], total = products.length) => ({ status: 'success', products, total })

const scanOrder = 'scan_counter:desc,id:asc'
const page = { size: '8', page: '0' }

test.each([
  [
    'pendingReviewProducts',
    pendingReviewProductsActions.request(firstPage),
    ['promoteddataentry', 'admin'],
    'listPendingReviewProducts',
    { ...page, sort: 'scan' },
  ],
  [
    'questionableProducts',
    questionableProductsActions.request({ ...firstPage, hasIngredientImage: true }),
    ['promoteddataentry', 'admin', 'dataentry'],
    'listQuestionableProducts',
    { ...page, sort: 'default', hasIngredientImage: 'true' },
  ],
  [
    'taItemsWithBadIngredients',
    taItemsWithBadIngredientsActions.request({ ...firstPage, filter: { categoriesFilter: '100086' } }),
    ['promoteddataentry', 'admin'],
    'listApprovedProductsWithBadIngredients',
    { ...page, sort: scanOrder, showExceptional: 'false', categoriesFilter: '100086' },
  ],
  [
    'notTaItemsWithApprovedIngredients',
    notTaItemsWithApprovedIngredientsActions.request({ ...firstPage, isSuppressed: true }),
    ['promoteddataentry', 'admin'],
    'listNotApprovedProductsWithNoBadIngredients',
    { ...page, sort: scanOrder, showExceptional: 'true' },
  ],
  [
    'customerProducts',
    customerProductsActions.request(firstPage),
    ['employee'],
    'listCustomerProducts',
    { ...page, popular: 'true', sort: scanOrder, showSuppressed: 'false' },
  ],
  [
    'reportedIssues',
    reportedIssuesActions.request({ ...firstPage, foodOnly: true }),
    ['promoteddataentry', 'admin'],
    'listReportedIssues',
    { size: '12', page: '0', foodOnly: 'true', sort: scanOrder },
  ],
  [
    'imageProposalsList',
    imageProposalsActions.request(firstPage),
    ['admin'],
    'listImageProposals',
    { size: '12', page: '0' },
  ],
  [
    'customerProductsDE',
    customerProductsDEActions.request({ ...firstPage, isSuppressed: true }),
    ['dataentry'],
    'listCustomerProducts',
    { ...page, popular: 'true', sort: scanOrder, showSuppressed: 'true' },
  ],
  [
    'notTaItemsWithOneIngredient',
    notTaItemsWithOneIngredientActions.request(firstPage),
    ['dataentry'],
    'listNotApprovedProductsWithOneIngredient',
    { ...page, sort: scanOrder, showExceptional: 'false' },
  ],
  [
    'imageProposalsListDataEntry',
    imageProposalsDataEntryActions.request(firstPage),
    ['promoteddataentry', 'dataentry'],
    'listImageProposals',
    { size: '12', page: '0', sort: scanOrder },
  ],
  [
    'completedProducts',
    completedProductsActions.request({ ...firstPage, userId: 200201, start: 1000, end: 2000 }),
    ['promoteddataentry', 'admin'],
    'listCompletedProducts',
    { ...page, start: '1000', end: '2000', dataEntryProfileId: '200201' },
  ],
  [
    'productsFromPhotos',
    productsFromPhotosActions.request({ ...firstPage, userId: 200201, start: 1000, end: 2000 }),
    ['admin'],
    'listCustomerProducts',
    { ...page, dataEntryProfileId: '200201', start: '1000', end: '2000' },
  ],
  [
    'dataEntryApprovals',
    dataEntryApprovalsActions.request({ ...firstPage, start: 1000, end: 2000 }),
    ['promoteddataentry', 'admin'],
    'listApprovedDataEntryProducts',
    { ...page, start: '1000', end: '2000' },
  ],
  [
    'amazonSellableProducts',
    amazonSellableProductsActions.request(firstPage),
    ['promoteddataentry', 'admin'],
    'listAmazonProducts',
    { ...page, sort: 'scanCounter', approvalStatus: 'approved' },
  ],
] as const)('%s are asked for at the address of the role', async (key, request, roles, list, query) => {
  for (const role of roles) {
    const account = {
      promoteddataentry: 'promoted',
      dataentry: 'dataentry',
      admin: 'admin',
      employee: 'admin',
    }[role]
    const app = await start(key, `${account}@work.example`)
    await app.send(request)
    const sent = (await app.requests(`/${role}/${list}`)).at(-1)
    expect(Object.entries(sent?.query ?? {})).toEqual(Object.entries(query))
  }
})

test('who is admin and promoted at once gets the one list of the promoted, the other of the admins', async () => {
  const app = await start('questionableProducts', 'lead@work.example')
  await app.send(questionableProductsActions.request(firstPage))
  await app.send(pendingReviewProductsActions.request(firstPage))
  await until(() => app.select(state => state.pendingReviewProducts.products.length))

  expect(await app.requests('/admin/listQuestionableProducts')).toHaveLength(1)
  expect(await app.requests('/promoteddataentry/listPendingReviewProducts')).toHaveLength(1)
})

test('who has no role for a queue asks for nothing, and does not wait for it', async () => {
  const app = await start('reportedIssues', 'dataentry@work.example')
  await app.send(reportedIssuesActions.request(firstPage))

  expect(await app.requests('/promoteddataentry/listReportedIssues')).toEqual([])
  expect(app.queue().errorCounter).toBe(1)
})

test('a queue that is worked through while it loads brings every product once, also after a failure', async () => {
  const app = await start('pendingReviewProducts')
  const path = '/admin/listPendingReviewProducts*'
  const seen = new Set<unknown>()
  const load = (request: PageRequest) => app.send(pendingReviewProductsActions.request(request))
  const approve = async (products: EmployeeProduct[]) => {
    app.store.dispatch(updateProductsApprovalStatusActions.request(products, 'approved'))
    await until(() => !app.select(state => state.updateProductsApprovalStatus.isLoading))
  }

  await load(firstPage)
  const { total } = app.queue()
  await app.fault({ path, json: { status: 'failed' } })
  await load(nextPageRequest(app.queue()) ?? {})
  for (let next = nextPageRequest(app.queue()); next; next = nextPageRequest(app.queue())) {
    await load(next)
    expect(new Set(app.ids()).size).toBe(app.ids().length)
    for (const id of app.ids()) seen.add(id)
    await approve(app.queue().products.slice(0, 3))
  }
  expect([seen.size, total > 24]).toEqual([total, true])

  await approve(app.queue().products)
  await load(firstPage)
  expect(app.queue()).toMatchObject({ products: [], total: 0, errorCounter: 0 })
})

interface Decided {
  key: QueueKey
  request: (page: PageRequest) => Action
  /** Takes a product out of the server's list. */
  endpoint?: Endpoint
  /** Takes it out of the app's. */
  update?: (update: ExistingListUpdate) => Action
}

describe.each([
  ['arrive at once', 0, 5],
  ['are overtaken by decisions', 30, 0],
])(
  'whoever goes from product to product while pages %s meets each once, in order',
  (_how, delayMs, place) => {
    test.each<[string, Decided]>([
      [
        'what the server’s list has lost',
        {
          key: 'notTaItemsWithApprovedIngredients',
          request: notTaItemsWithApprovedIngredientsActions.request,
          endpoint: endpointSchema.employee['product/markExceptional'],
          update: updateNotTaItemsExistingList,
        },
      ],
      [
        'what it has kept',
        {
          key: 'pendingReviewProducts',
          request: pendingReviewProductsActions.request,
          update: updatePendingReviewExistingList,
        },
      ],
      [
        'what it alone has lost',
        {
          key: 'productsWithEmptyProperties',
          request: editItems.actions.request,
          endpoint: endpointSchema.dataentry['product/skip'],
        },
      ],
    ])('%s', async (_what, { key, request, endpoint, update }) => {
      const app = await start(key)
      const { dispatch } = app.store
      dispatch(setFilters({ approvalStatus: 'approved', categoriesFilter: 'Personal Care' }))
      for (let page: PageRequest | undefined = firstPage; page; page = nextPageRequest(app.queue()))
        await app.send(request(page))
      const all = app.ids()
      await app.send(request(firstPage))
      await app.fault({ path: '*/list*', times: 99, delayMs })

      let id = all[place] ?? 0
      let walk = startWalk(app.queue().products, id)
      const isNextKnown = async () => {
        const page = nextPageRequest(app.queue())
        const load = delayMs ? dispatch : app.send
        if (page && lookAhead(app.queue(), id, walk).isShort) await load(request(page))
        const { next, isOver } = lookAhead(app.queue(), id, walk)
        return next || isOver
      }
      while (walk) {
        // Pages are asked for as soon as a product opens.
        await isNextKnown()
        if (endpoint) await sendWrite({ endpoint, id })
        dispatch(decisionsTaken(1))
        if (update) dispatch(update({ product: { id, approvalStatus: 'approved' } }))
        await until(isNextKnown)
        const { next, isOver } = lookAhead(app.queue(), id, walk)
        if (isOver || !next) break
        id = next.id
        walk = { ...walk, seen: [...walk.seen, id] }
      }
      expect(walk?.seen).toEqual([...all.slice(place), ...all.slice(0, place)])
    })
  },
)

test('what is ticked but not applied changes no further page, and a failed refresh none either', async () => {
  const app = await start('pendingReviewProducts')
  const path = '/admin/listPendingReviewProducts'
  const { request } = pendingReviewProductsActions
  const more = { isMoreFetching: true, page: 1 }
  await app.send(request(firstPage))
  app.store.dispatch(setFilters({ approvalStatus: 'approved' }))
  app.store.dispatch(setSort('date'))
  await app.send(request(more))
  await app.fault({ path: `${path}*`, json: { status: 'failed' } })
  await app.send(request({ isRefreshing: true }))
  await app.send(request(more))
  await app.send(request({ isRefreshing: true }))
  await app.send(request(more))

  const asked = (await app.requests(path)).map(({ query }) => `${query.sort} ${query.approvalStatus}`)
  const [before, after] = ['scan undefined', 'date approved']
  expect(asked).toEqual([before, before, after, before, after, after])
})

test('a queue closes at the sixth failure in a row, and its next answer opens it again', async () => {
  const app = await start('reportedIssues')
  const path = '/admin/listReportedIssues*'
  await app.fault({ path, json: answerOf([{ id: 1, reportedIssues: [] }], 30) })
  await app.send(reportedIssuesActions.request(firstPage))
  await app.fault({ path, times: 6, json: { status: 'failed' } })
  for (let failure = 1; failure <= 6; failure += 1) {
    expect(app.queue().isFinished).toBe(false)
    await app.send(reportedIssuesActions.request({ isRefreshing: true }))
  }
  expect(app.queue()).toMatchObject({ isFinished: true, error: { status: 'failed' } })

  await app.fault({ path, json: answerOf([{ id: 1, reportedIssues: [] }], 30) })
  await app.send(reportedIssuesActions.request({ isRefreshing: true }))
  expect(app.queue()).toMatchObject({ isFinished: false, error: null, errorCounter: 0 })
})

test('what was listed before a switch is turned does not pass for what is asked with it', async () => {
  const app = await start('reportedIssues')
  const failAt = async (request: Parameters<typeof reportedIssuesActions.request>[0]) => {
    await app.fault({ path: '/admin/listReportedIssues*', json: { status: 'failed' } })
    await app.send(reportedIssuesActions.request({ ...firstPage, ...request }))
    return app.ids().length
  }
  expect(await failAt({ foodOnly: false })).toBe(12)
  expect(await failAt({ foodOnly: true })).toBe(0)
})

test('a new sort key stays for all later pages, a switch only until the list begins anew', async () => {
  const app = await start('customerProducts')
  await app.fault({ path: '/employee/listCustomerProducts*', times: 4, json: answerOf(productsOf(1), 30) })
  app.store.dispatch(sortCustomerProducts('last_scan_date:desc'))
  await app.send(customerProductsActions.request({ ...firstPage, isSuppressed: true }))
  await app.send(customerProductsActions.request({ isMoreFetching: true, page: 1 }))
  await app.send(customerProductsActions.request({ isRefreshing: true }))
  await app.send(customerProductsActions.request(firstPage))

  const queries = (await app.requests('/employee/listCustomerProducts')).map(({ query }) => query)
  expect(queries.map(({ sort }) => sort)).toEqual(Array(4).fill('last_scan_date:desc'))
  expect(queries.map(({ showSuppressed }) => showSuppressed)).toEqual(['true', 'true', 'true', 'false'])
})

test('a further page of an audit belongs to the list on screen, also after a failed refresh', async () => {
  const app = await start('productsFromPhotos')
  const path = '/admin/listCustomerProducts'
  const load = (request: Parameters<typeof productsFromPhotosActions.request>[0]) =>
    app.send(productsFromPhotosActions.request(request))
  const answer = answerOf(productsOf(1), 30)
  const today = { start: 1000, end: 1000 }

  await app.fault({ path: `${path}*`, json: answer })
  await load(firstPage)
  await app.fault({ path: `${path}*`, json: { status: 'failed' } })
  await load({ isRefreshing: true, ...today })
  await app.fault({ path: `${path}*`, times: 3, json: answer })
  await load({ isMoreFetching: true, page: 1, ...today })
  await load({ isRefreshing: true, ...today })
  await load({ isMoreFetching: true, page: 1 })

  const days = (await app.requests(path)).map(({ query }) => query.start)
  expect(days).toEqual([undefined, '1000', undefined, '1000', '1000'])
})

describe('the search of the whole catalogue', () => {
  test('goes on through its pages with the filters and the sort key', async () => {
    const app = await start('pendingReviewProducts')
    const hits = { status: 'success', results: productsOf(1), total: 20 }
    await app.fault({ path: '/catalog/search', times: 2, json: hits })
    app.store.dispatch(setSort('date'))
    app.store.dispatch(setFilters({ approvalStatus: null, categoriesFilter: 'foodOnly' }))
    await app.send(pendingReviewProductsActions.request({ isSearching: true, searchText: 'oat milk' }))
    await app.send(pendingReviewProductsActions.request({ isMoreFetching: true, page: 1 }))

    const [, further] = await app.requests('/catalog/search')
    expect(JSON.stringify(further?.json)).toBe(
      JSON.stringify({
        type: 'productWithBrand',
        term: 'oat milk',
        from: 8,
        size: 8,
        ignoreOrder: true,
        allProductStatuses: true,
        approvalStatus: null,
        categoriesFilter: 'foodOnly',
        sortType: 'lastScanDate',
      }),
    )
  })

  test('changes nothing once it was cancelled', async () => {
    const app = await start('pendingReviewProducts')
    await app.fault({
      path: '/catalog/search',
      delayMs: 30,
      json: { status: 'success', results: productsOf(1) },
    })
    app.store.dispatch(pendingReviewProductsActions.request({ isSearching: true, searchText: 'milk' }))
    app.store.dispatch(setSort(''))
    app.store.dispatch(cancelPendingReviewSearch())
    await new Promise(resolve => setTimeout(resolve, 100))

    expect(app.queue()).toMatchObject({ products: [], searchText: '', sortType: 'scan', isSearching: false })
  })
})

test('the choice of what the online retailer sells goes with the list and with a search in it', async () => {
  const app = await start('amazonSellableProducts')
  const { request } = amazonSellableProductsActions
  const lastOf = async (path: string) => (await app.requests(path)).at(-1)
  app.store.dispatch(setAmazonFilters({ approvalStatus: null, isAmazonSellable: 'not_sellable' }))
  await app.send(request(firstPage))
  await app.send(request({ isSearching: true, searchText: 'honey' }))

  const listed = await lastOf('/admin/listAmazonProducts')
  expect(listed?.query).toEqual({ ...page, sort: 'scanCounter', isAmazonSellable: 'false' })
  expect((await lastOf('/catalog/search'))?.json).toEqual({
    type: 'productWithBrand',
    term: 'honey',
    from: 0,
    size: 8,
    ignoreOrder: true,
    approvalStatus: null,
    isAmazonSellable: false,
    storeNames: ['amazon & online only'],
    enableAlmostApproved: true,
    sortType: 'scanCounter',
  })

  app.store.dispatch(cancelAmazonSearch())
  await app.send(request(firstPage))
  expect(app.queue()).toMatchObject({ searchText: '', filter: { isAmazonSellable: 'not_sellable' } })
  expect(app.queue().total).toBeGreaterThan(8)
})

test.each([
  ['pendingReviewProducts', 'approved', {}, false],
  ['pendingReviewProducts', 'approved', { fromSearch: true }, true],
  ['pendingReviewProducts', 'pending_approval', { skip: true }, true],
  ['customerProducts', 'approved', {}, false],
  ['customerProducts', 'pending_approval', {}, true],
  ['customerProducts', 'pending_approval', { skip: true }, false],
  ['customerProductsDE', 'approved', {}, true],
  ['customerProductsDE', 'pending_approval', { skip: true }, false],
] as const)('of %s one saved as %s with %j stays: %s', async (key, approvalStatus, how, stays) => {
  const app = await start(key)
  const [actions, update] = {
    pendingReviewProducts: [pendingReviewProductsActions, updatePendingReviewExistingList] as const,
    customerProducts: [customerProductsActions, updateCustomerProductsExistingList] as const,
    customerProductsDE: [customerProductsDEActions, updateCustomerProductsDEExistingList] as const,
  }[key]
  app.store.dispatch(actions.success({ ...firstPage, products: productsOf(1, 2), total: 2 }))
  app.store.dispatch(update({ product: { id: 1, name: '', approvalStatus }, newImage: true, ...how }))

  const second = expect.objectContaining({ id: 2, name: 'Product 2' })
  const first = { id: 1, upc: '001', name: '', approvalStatus, photoRevision: 1 }
  const smallImage = expect.stringMatching(/\/images\/product\/001-small\.png$/)
  expect(app.queue()).toMatchObject(
    stays ? { total: 2, products: [{ ...first, smallImage }, second] } : { total: 1, products: [second] },
  )
})

test('products stay selected only as long as they are listed, and the choosing ends with the last of them', async () => {
  const app = await start('pendingReviewProducts')
  const { dispatch } = app.store
  const queue = () => app.select(state => state.pendingReviewProducts)
  const amount = () => queue().selectedAmount
  const firstProducts = { ...firstPage, products: productsOf(1, 2, 3, 4), total: 4 }
  dispatch(pendingReviewProductsActions.success(firstProducts))
  for (const id of [1, 2, 3, 9]) dispatch(toggleItemSelect(id))
  expect(amount()).toBe(3)
  dispatch(updatePendingReviewExistingList({ product: { id: 1, approvalStatus: 'approved' } }))
  expect(amount()).toBe(2)

  await app.fault({ path: '/employee/product/id/2', json: { status: 'success', product: { id: 2 } } })
  await app.fault({ path: '/admin/updateProductsApprovalStatus', json: { status: 'success' } })
  dispatch(updateProductsApprovalStatusActions.request([{ id: 2 }], 'approved'))
  await until(() => amount() === 1)
  dispatch(pendingReviewProductsActions.success(firstProducts))
  expect(queue()).toMatchObject({ selectedAmount: 0, isMultiSelectActive: true })
  dispatch(toggleItemSelect(1))
  dispatch(pendingReviewProductsActions.request(firstPage))
  expect(queue()).toMatchObject({ selectedAmount: 0, isMultiSelectActive: false })
})

describe('a verdict on many products at once', () => {
  const startVerdict = async () => {
    const toast = jest.spyOn(AccessibilityInfo, 'announceForAccessibility').mockClear()
    const app = await start('pendingReviewProducts')
    await app.send(pendingReviewProductsActions.request(firstPage))
    const products = app.queue().products.slice(0, 3)
    return {
      ...app,
      products,
      approve: (chosen = products) =>
        app.store.dispatch(updateProductsApprovalStatusActions.request(chosen, 'approved')),
      isDeciding: () => app.select(state => state.updateProductsApprovalStatus.isLoading),
      sent: async () => (await app.requests('/admin/updateProductsApprovalStatus')).map(({ json }) => json),
      toasts: () => toast.mock.calls.flat(),
    }
  }

  test.each([
    [1, 'You’ve changed status of 2 products to "approved".'],
    [3, 'Nothing was changed: somebody else has already decided.'],
  ])('leaves out what a colleague has decided on since: %s of 3', async (amount, text) => {
    const app = await startVerdict()
    const ids = app.products.map(({ id }) => id)
    const colleague = createVisitor(app.backend)
    await colleague.signIn('promoted@work.example')
    const verdict = { products: ids.slice(0, amount), approvalStatus: 'not_approved' }
    await colleague.call('POST', '/promoteddataentry/updateProductsApprovalStatus', verdict)
    const { total } = app.queue()

    app.approve()
    await until(() => !app.isDeciding())
    const left = ids.slice(amount)
    expect(await app.sent()).toEqual(left.length ? [{ products: left, approvalStatus: 'approved' }] : [])
    expect(app.toasts()).toEqual([text])
    // The list was out of date, and is loaded again.
    await until(() => app.queue().total === total - 3)
    expect(app.ids().filter(id => ids.includes(id))).toEqual([])
  })

  test('is not sent without products, nor if they can’t be read or people sign out meanwhile', async () => {
    const app = await startVerdict()
    const path = '/employee/product/id/*'
    app.approve([])
    expect(app.isDeciding()).toBe(false)

    await app.fault({ path, drop: true })
    app.approve()
    expect(app.isDeciding()).toBe(true)
    await until(() => !app.isDeciding())

    await app.fault({ path, times: 3, held: true })
    app.approve()
    await until(async () => (await app.requests(`/employee/product/id/${app.products[2]?.id}`)).length === 2)
    app.store.dispatch({ type: LOGOUT })
    await app.release()
    await new Promise(resolve => setTimeout(resolve, 50))
    expect([await app.sent(), app.toasts()]).toEqual([[], []])
  })
})

test('photos that shoppers sent stand ready to choose from, and only products not judged yet count as pending', async () => {
  const app = await start('imageProposalsList')
  const path = '/admin/listImageProposals*'
  const imageProposals = [{ id: 7, image: 'front.png', ingredientImage: '' }]
  const products = [
    { id: 1, approvalStatus: 'pending_approval', imageProposals },
    { id: 2, approvalStatus: 'approved', imageProposals },
  ]
  await app.fault({ path, json: { ...answerOf(products, 5), pendingTotal: 4 } })
  await app.send(imageProposalsActions.request(firstPage))
  expect(app.queue().products[0]).toMatchObject({
    images: [{ id: 7, url: 'front.png' }],
    ingredientImages: [{ id: 7, url: '' }],
  })
  for (const id of [1, 2]) app.store.dispatch(updateImageProposalsExistingList(id))
  expect(app.queue()).toMatchObject({ products: [], total: 3, pendingTotal: 3 })

  await app.fault({ path, json: answerOf([{ id: 3 }]) })
  await app.send(imageProposalsActions.request(firstPage))
  expect(app.queue()).toMatchObject({ products: [], errorCounter: 1 })
})

test('the proposals of data entry also list a product whose photos have gone', async () => {
  const app = await start('imageProposalsListDataEntry', 'dataentry@work.example')
  await app.fault({ path: '/dataentry/listImageProposals*', json: answerOf([{ id: 3 }]) })
  await app.send(imageProposalsDataEntryActions.request(firstPage))
  expect(app.queue().products).toMatchObject([
    { id: 3, imageProposals: [], images: [], ingredientImages: [] },
  ])
})
