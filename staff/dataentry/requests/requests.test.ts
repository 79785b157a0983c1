import { IMAGE_DOMAIN } from '#/app/constants'
import type { PageRequest } from '#/app/store/pagedSteps'
import { draftOf } from '#/staff/kit/editor/productDraft'
import { startApp, until } from '#/tests/realApp'
import { bulkDecisionActions } from './bulkDecision'
import { productRequestDecided, productRequestsListActions } from './productRequests'
import { creationForm } from './useRequestDecision'

const start = async () => {
  const app = startApp()
  await app.signIn('dataentry@work.example')
  const list = () => app.select(state => state.productRequestsList)
  const isIdle = () => !(list().isInitialFetching || list().isMoreFetching || list().isRefreshing)
  await until(() => isIdle() && list().products.length)
  return {
    ...app,
    list,
    ids: () => list().products.map(({ id }) => id),
    load: async (request: PageRequest & { withSkipped?: boolean }) => {
      app.store.dispatch(productRequestsListActions.request(request))
      await until(isIdle)
    },
  }
}

test('skipped photos stay in the list until they are switched off again', async () => {
  const app = await start()
  const few = app.list().total
  await app.load({ isInitialFetching: true, withSkipped: true })
  await app.load({ isMoreFetching: true, page: 1 })
  await app.load({ isRefreshing: true })
  await app.load({ isInitialFetching: true })
  expect(app.list().total).toBeGreaterThan(few)
  await app.load({ isInitialFetching: true, withSkipped: false })
  expect(app.list().total).toBe(few)

  const sent = (await app.requests('/employee/listProductRequests')).map(({ query }) =>
    Object.values(query).join(' '),
  )
  const all = '8 0 true false'
  expect(sent).toEqual(['8 0 false false', all, '8 1 true false', all, all, '8 0 false false'])
})

test('what was decided leaves the list, a refusal loads it again, and the count is that of the last load', async () => {
  const app = await start()
  const { total } = app.list()
  const [first = 0, second = 0, third = 0, fourth = 0] = app.ids()
  const decide = async (ids: (string | number)[], decision: 'approve' | 'delete' | 'skip') => {
    const requests = ids.map(id => ({ id }))
    app.store.dispatch(bulkDecisionActions.request(requests, decision))
    await until(() => !app.select(state => state.productRequestsSubmission.isLoading))
  }

  await decide([first, second], 'approve')
  await decide([third], 'skip')
  // One of them is gone: the server does nothing at all.
  await decide([first, fourth], 'delete')
  await until(() => app.list().total === total - 3)
  expect(app.ids()[0]).toBe(fourth)
  await decide([fourth], 'delete')
  app.store.dispatch(productRequestDecided(String(app.ids()[0])))
  expect(app.list()).toMatchObject({ total: total - 3, products: { length: 6 } })

  await app.load({ isRefreshing: true })
  expect(app.list().total).toBe(total - 4)
})

test.each([
  [
    'as it came',
    {
      categories: [{ id: 100003, name: 'Milk' }],
      ingredientImage: `${IMAGE_DOMAIN.PROD}/images/submission/1.png`,
    },
    { id: '7', brandId: '', deleteBrand: 'true', categoryId: '100003' },
  ],
  [
    'with a brand that only the label knows',
    { name: 'Oat Drink', containsClause: ' Oats', brand: { name: 'Fieldhand' } },
    { id: '7', name: 'Oat Drink', containsClause: ' Oats', brandId: '', brandName: 'Fieldhand' },
  ],
])('a request %s is sent with what it has', async (_case, record, fields) => {
  const form = await creationForm(draftOf({ id: 7, ...record }))
  expect([...form]).toEqual([...Object.entries(fields), ['offset', expect.any(String)]])
})
