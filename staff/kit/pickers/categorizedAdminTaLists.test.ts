import { startApp, until } from '#/tests/realApp'
import { categorizedAdminTaListsRequest, updatePriorityAdminTaLists } from './categorizedAdminTaLists'

test('a saved order stays without lists in the answer, and rows go back from one that was refused', async () => {
  const { store, select, signIn, fault } = startApp()
  await signIn('promoted@work.example')
  const state = () => select(({ categorizedAdminTaLists }) => categorizedAdminTaLists)
  const ids = () => state().categorizedAdminTaLists.map(({ id }) => String(id))
  const answered = () => until(() => !state().isFetching)
  store.dispatch(categorizedAdminTaListsRequest())
  await answered()
  const order = ids().toReversed()
  const answer = (json: object) =>
    fault({ path: '/promoteddataentry/categorizedTaList/priority', times: 1, json })

  await answer({ status: 'success' })
  store.dispatch(updatePriorityAdminTaLists({ ids: order }))
  await answered()
  expect(ids()).toEqual(order)

  const { categorizedAdminTaLists: shown } = state()
  await answer({ status: 'failed' })
  store.dispatch(updatePriorityAdminTaLists({ ids: order.toReversed() }))
  await answered()
  expect(ids()).toEqual(order)
  // The list on screen keeps rows as they were dropped until it gets another array.
  expect(state().categorizedAdminTaLists).not.toBe(shown)
})
