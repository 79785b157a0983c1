import { createBackend } from './app'
import { createVisitor } from './visitor'

const control = (backend: ReturnType<typeof createBackend>, name: string, body: object) =>
  backend.request(`/__test/${name}`, { method: 'POST', body: JSON.stringify(body) })

test.each([
  ['no token', {}],
  ['an empty token', { authorization: 'Bearer ' }],
  ['a foreign token', { authorization: 'Bearer of-another-server' }],
  ['the credential of the app', { authorization: 'Basic bm9ib2R5' }],
])('refuses a request with %s', async (_, headers: Record<string, string>) => {
  const reply = await createBackend().request('/auth/profile/get', { headers })
  expect([reply.status, await reply.json()]).toEqual([401, { error: 'invalid_token' }])
})

test('an expired token stops working, and the refresh token brings new ones until one arrives', async () => {
  const backend = createBackend()
  const visitor = createVisitor(backend)
  const { refresh_token } = await visitor.signIn('shopper@home.example')
  await control(backend, 'expire', { access: true })
  expect(await visitor.call('GET', '/auth/profile/get')).toEqual({ httpStatus: 401, error: 'invalid_token' })

  const refresh = (token: string) =>
    visitor.requestToken({ grant_type: 'refresh_token', refresh_token: token })
  const lost = await refresh(refresh_token)
  expect(lost).toMatchObject({ profile_id: 200101, authorities: ['ROLE_user'] })
  const arrived = await refresh(refresh_token)
  expect(await refresh(arrived.refresh_token)).toMatchObject({ profile_id: 200101 })
  expect(await refresh(refresh_token)).toMatchObject({
    error: 'invalid_grant',
    error_description: 'Invalid refresh token',
  })
})

test.each([
  ['shopper@home.example', '/admin/getStatistics', 403],
  ['shopper@home.example', '/employee/nowhere', 403],
  ['shopper@home.example', '/catalog/nowhere', 404],
  ['dataentry@work.example', '/promoteddataentry/nowhere', 403],
  ['dataentry@work.example', '/dataentry/nowhere', 404],
  ['manager@work.example', '/admin/getUsersBy', 403],
  ['superadmin@work.example', '/admin/nowhere', 404],
])('%s asks for %s: %i', async (email, path, httpStatus) => {
  const visitor = createVisitor(createBackend())
  await visitor.signIn(email)
  expect(await visitor.call('GET', path)).toMatchObject({ httpStatus })
})

test.each([
  ['no record', '/auth/profile/update', null],
  ['a record in place of a text', '/auth/profile/update', { email: {} }],
  ['a text in place of a list', '/profile/onboarding/answer', { answers: 'all' }],
  ['a list with a gap', '/profile/onboarding/answer', { answers: [null] }],
  ['no form', '/pushNotification/saveToken', { deviceId: 'phone' }],
])('refuses a body that is %s', async (_, path, body) => {
  const visitor = createVisitor(createBackend())
  await visitor.signIn('shopper@home.example')
  expect(await visitor.call('POST', path, body)).toMatchObject({ httpStatus: 400, status: 'failed' })
})

test('demands an update from old apps only', async () => {
  const backend = createBackend()
  const { requestToken } = createVisitor(backend)
  await control(backend, 'update', { version: '1.10' })
  const guest = { grant_type: 'password', login_type: 'guest', token: 'phone' }
  expect(await requestToken({ ...guest, version: '1.9.9' })).toMatchObject({
    error: 'unauthorized',
    error_description:
      '{&quot;message&quot;:&quot;Please update app&quot;,&quot;version&quot;:&quot;1.10&quot;}',
  })
  expect(await requestToken({ ...guest, version: '1.10' })).toMatchObject({ authorities: ['ROLE_guest'] })
})

test('a fault changes the answers that it was made for, and no others', async () => {
  const backend = createBackend()
  const visitor = createVisitor(backend)
  await visitor.signIn('shopper@home.example')
  const readPage = (page: number) => visitor.call('GET', `/profile/favorites/ids?size=5&page=${page}`)

  await control(backend, 'faults', {
    method: 'GET',
    path: 'profile/*/ids?*page=1',
    status: 400,
    json: { no: 1 },
  })
  expect(await readPage(0)).toMatchObject({ httpStatus: 200 })
  expect(await readPage(1)).toEqual({ httpStatus: 400, no: 1 })
  expect(await readPage(1)).toMatchObject({ httpStatus: 200 })

  await control(backend, 'faults', { method: '*', path: '*', drop: true })
  await expect(readPage(0)).rejects.toThrow(TypeError)
})
