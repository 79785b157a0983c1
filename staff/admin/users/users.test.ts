import { startApp, until } from '#/tests/realApp'
import { getUsersActions } from './userManagement'
import { changedRoles, userUpdate } from './userUpdate'

const LIST = '/admin/getUsersBy'

test('further pages repeat the question of the first, also after failures', async () => {
  const app = startApp()
  await app.signIn('admin@work.example')
  const list = () => app.select(state => state.userManagement)
  const load = async (request: Parameters<typeof getUsersActions.request>[0]) => {
    app.store.dispatch(getUsersActions.request(request))
    await until(() => !(list().isInitialFetching || list().isMoreFetching || list().isSearching))
  }
  const nextPage = { isMoreFetching: true, page: 1 }

  await load({ isInitialFetching: true, type: 'ROLE_user' })
  expect(list()).toMatchObject({ users: { length: 8 }, isFinished: false })
  await app.fault({ path: `${LIST}*`, times: 7, drop: true })
  for (let failure = 0; failure < 7; failure++) await load(nextPage)
  expect(list()).toMatchObject({ users: { length: 8 }, isFinished: false })
  await load(nextPage)
  expect(list()).toMatchObject({ users: { length: list().total }, isFinished: true })

  await load({ isSearching: true, searchText: 'work.example & Ines' })
  await load(nextPage)
  const asked = (await app.requests(LIST)).map(({ query }) => query)
  expect(asked).toEqual([
    { size: '8', page: '0', type: 'ROLE_user' },
    ...Array(8).fill({ size: '8', page: '1', type: 'ROLE_user' }),
    { size: '8', page: '0', type: 'all', term: 'work.example & Ines' },
    { size: '8', page: '1', type: 'all', term: 'work.example & Ines' },
  ])
})

test.each([
  ['as saved', ['ROLE_user', 'ROLE_vip'], ['ROLE_vip', 'ROLE_user'], undefined],
  ['one more', ['ROLE_user', 'ROLE_admin'], ['ROLE_user'], ['ROLE_admin', 'ROLE_user']],
  ['another one', ['ROLE_vip'], ['ROLE_user'], ['ROLE_vip']],
  ['none any more', [], ['ROLE_vip'], []],
  ['never any', [], undefined, []],
  ['one without a switch', ['ROLE_taster', 'ROLE_vip'], ['ROLE_taster'], ['ROLE_vip', 'ROLE_taster']],
])('roles: %s', (_case, roles, saved, sent) => {
  expect(changedRoles(roles, saved)).toEqual(sent)
})

test.each([
  ['+1', {}],
  ['+', {}],
  ['+15035550142', { phoneNumber: '+15035550142' }],
])('an update leaves out what is empty, and a phone number of %s brings %j', (phoneNumber, sent) => {
  const form = { firstname: ' Al', lastname: '', zipcode: '', email: 'al@home.example', birthDate: null }
  expect(userUpdate(7, { ...form, phoneNumber })).toEqual({
    id: 7,
    firstname: ' Al',
    email: 'al@home.example',
    ...sent,
  })
})
