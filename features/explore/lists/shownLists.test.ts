import { startApp, until } from '#/tests/realApp'
import { categorizedTaListsRequest, categorizedTaListsSuccess } from './categorizedTaLists'
import { taListsRequest, taListsSuccess } from './taLists'

interface List {
  id: string | number
  name: string
  isActive?: boolean
}

test.each([
  {
    name: 'taLists',
    load: () => taListsRequest({}),
    arrive: (taLists: List[]) => taListsSuccess({ taLists }),
    deleteList: (deletedId: string) => taListsSuccess({ deletedId }),
  },
  {
    name: 'categorizedTaLists',
    load: categorizedTaListsRequest,
    arrive: (categorizedTaLists: List[]) => categorizedTaListsSuccess({ categorizedTaLists }),
    deleteList: (deletedId: string) => categorizedTaListsSuccess({ deletedId }),
  },
] as const)('$name stay in order through a deletion and a failed load', async list => {
  const app = startApp()
  await app.signIn('shopper@home.example')
  const lists = (): { all: List[]; shown: List[]; isFetching: boolean } => {
    const { taLists, categorizedTaLists } = app.store.getState()
    return list.name === 'taLists'
      ? { all: taLists.taLists, shown: taLists.previewList.taLists, isFetching: taLists.isFetching }
      : {
          all: categorizedTaLists.categorizedTaLists,
          shown: categorizedTaLists.previewList.categorizedTaLists,
          isFetching: categorizedTaLists.isFetching,
        }
  }
  const ids = () => ({ all: lists().all.map(({ id }) => id), shown: lists().shown.map(({ id }) => id) })
  const load = async () => {
    app.store.dispatch(list.load())
    await until(() => !lists().isFetching)
  }
  await until(() => app.select(({ explore }) => explore.isFinished))
  await load()
  const [first, second, ...others] = ids().all
  expect(others).not.toHaveLength(0)

  app.store.dispatch(list.arrive(lists().all.map(item => ({ ...item, isActive: item.id !== second }))))
  expect(ids()).toEqual({ all: [first, second, ...others], shown: [first, ...others] })

  app.store.dispatch(list.deleteList(String(first)))
  await app.fault({ path: `/catalog/navigation/${list.name}*`, status: 500, json: { status: 'failed' } })
  await load()
  expect(ids()).toEqual({ all: [second, ...others], shown: others })
})
