import { createBackend } from './app'
import { createVisitor } from './visitor'

const done = { status: 'success' }
const refused = { status: 'failed', messages: [expect.any(String)], error: expect.any(String) }

const setUp = () => {
  const backend = createBackend()
  return async (email: string) => {
    const visitor = createVisitor(backend)
    const session = await visitor.signIn(email)
    const get = (path: string) => visitor.call('GET', `/${path}`)
    const post = (path: string, body?: unknown) => visitor.call('POST', `/${path}`, body)
    return { ...visitor, session, get, post }
  }
}

interface Item {
  id: string
  name: string
  approvalStatus: string
}

describe('ingredients', () => {
  const openDictionary = async () => {
    const signIn = setUp()
    const staff = await signIn('promoted@work.example')
    const shopper = await signIn('shopper@home.example')
    const find = async (name: string) => {
      const { ingredients } = await staff.get(`promoteddataentry/getIngredients?term=${name}`)
      return ingredients.find((item: Item) => item.name === name)
    }
    const save = (created: object[], updated: object[]) =>
      staff.post('promoteddataentry/ingredients/bulk', { created, updated })
    const index = () => staff.post('catalog/index/loadIngredientIndex')
    const listHolders = async (term: string): Promise<Item[]> => {
      const body = { type: 'productsWithAggregations', term, size: 1000 }
      return (await shopper.post('catalog/search', body)).results
    }
    return { staff, shopper, find, save, index, listHolders }
  }

  test('an ingredient that is turned down takes its products along at the next index, but for what staff decided', async () => {
    const { staff, find, save, index, listHolders } = await openDictionary()
    const statuses = async () =>
      Object.fromEntries((await listHolders('Dates')).map(({ id, approvalStatus }) => [id, approvalStatus]))
    const before = await statuses()
    const [decided = '', other = ''] = Object.keys(before).filter(id => before[id] === 'approved')
    await staff.post('promoteddataentry/updateProductsApprovalStatus', {
      products: [decided],
      approvalStatus: 'approved',
    })

    const { id } = await find('Dates')
    expect(await save([], [{ id, approvalStatus: 'not_approved' }])).toMatchObject(done)
    expect(await statuses()).toEqual(before)
    expect(await index()).toMatchObject(done)
    expect(await statuses()).toMatchObject({ [decided]: 'approved', [other]: 'not_approved' })

    await save([], [{ id, approvalStatus: 'approved' }])
    await index()
    expect(await statuses()).toEqual(before)
  })

  test('a save changes the fields that it holds, adds what is new, or refuses everything', async () => {
    const { staff, find, save, index, listHolders } = await openDictionary()
    const dates = await find('Dates')
    const category = { categoryId: '100107', approvalStatus: 'not_ideal', usePartiallyInTaAlgorithm: true }
    const changes = [{ id: dates.id, description: 'Sweet.', ingredientCategoryInfoList: [category] }]
    const rind = { name: 'Rind', approvalStatus: 'not_approved', useInTaAlgorithm: true }

    expect(await save([{ ...rind, name: 'dates ' }], changes)).toMatchObject(refused)
    expect(await save([rind], [{ id: '1', name: 'Peel' }])).toMatchObject(refused)
    expect(await save([rind], [{ id: dates.id, approvalStatus: 'fine' }])).toMatchObject(refused)
    expect([await find('Dates'), await find('Rind')]).toEqual([dates, undefined])

    expect(await save([rind], changes)).toMatchObject(done)
    const saved = { ...dates, description: 'Sweet.' }
    const { usePartiallyInTaAlgorithm: usePatriallyInTaAlgorithm, ...entry } = category
    expect(await find('Dates')).toEqual({
      ...saved,
      ingredientCategoryInfoList: [expect.objectContaining({ ...entry, usePatriallyInTaAlgorithm })],
    })
    const path = `promoteddataentry/ingredient/category/delete?ingredientId=${dates.id}&categoryId=100107`
    // A colleague may have deleted it before.
    for (let time = 1; time <= 2; time += 1)
      expect(await staff.call('DELETE', `/${path}`)).toMatchObject(done)
    expect(await find('Dates')).toEqual(saved)

    // A product that holds the new one, and that nobody has decided on.
    const [{ id }] = (await listHolders('Dates')).filter(item => item.approvalStatus === 'approved') as [Item]
    await staff.sendForm('/dataentry/product/update', [
      ['id', id],
      ['ingredients', 'Dates, Rind'],
    ])
    await index()
    expect(await listHolders('Rind')).toMatchObject([{ id, approvalStatus: 'not_approved' }])
  })
})

test('a new allergen warns the shopper who has it, until it is deleted', async () => {
  const signIn = setUp()
  const staff = await signIn('promoted@work.example')
  const shopper = await signIn('shopper@home.example')
  const list = async () => (await staff.get('promoteddataentry/getAllergens')).allergens
  const save = (created: object[], updated: object[] = []) =>
    staff.post('promoteddataentry/allergens/bulk', { created, updated })
  const search = { type: 'ingredient', term: 'dates', size: 1000 }
  const [dates] = (await staff.post('catalog/search', search)).results
  const before = await list()
  const fruit = { displayName: 'Dried Fruit', relatedIngredients: [dates.id] }

  expect(await save([fruit], [{ id: '1', description: '' }])).toMatchObject(refused)
  expect(await save([fruit, { ...fruit, displayName: 'Milk' }])).toMatchObject(refused)
  expect(await save([{ ...fruit, relatedIngredients: ['1'] }])).toMatchObject(refused)
  expect(await list()).toEqual(before)
  const milk = before[0]
  expect(await save([fruit], [{ id: milk.id, description: 'From cows.' }])).toMatchObject(done)
  expect(await staff.post('catalog/index/loadAllergenIngredientIndex')).toMatchObject(done)
  const [changed, ...others] = await list()
  expect(changed).toEqual({ ...milk, description: 'From cows.' })
  const added = others.at(-1)
  expect(added).toEqual({ id: added.id, ...fruit, description: '', relatedIngredients: [dates] })

  await shopper.post('profile/personalAllergens', { allergensIds: [milk.id, added.id] })
  const isWarned = async () => {
    const { ingredients } = await shopper.post('catalog/search/ingredient', { term: 'dates' })
    return ingredients.find(({ id }: Item) => id === dates.id).isUserAllergen
  }
  expect(await isWarned()).toBe(true)
  const remove = () => staff.call('DELETE', `/promoteddataentry/allergen/delete/${added.id}`)
  expect(await remove()).toMatchObject(done)
  expect(await remove()).toMatchObject(done)
  expect(await isWarned()).toBe(false)
  // The shopper can still save the others.
  const { allergens } = await shopper.get('profile/personalAllergens')
  expect(allergens.filter((allergen: { chosenByUser: boolean }) => allergen.chosenByUser)).toMatchObject([
    { id: milk.id },
  ])
})

describe('users', () => {
  test('are found by name, by e-mail or by role, page by page', async () => {
    const { get } = await setUp()('promoted@work.example')
    const find = async (query: string) => {
      const { users, total } = await get(`promoteddataentry/getUsersBy?size=8&${query}`)
      return { total, emails: users.map(({ email }: { email?: string }) => email) }
    }
    const pages = await Promise.all([0, 1, 2, 3].map(page => find(`page=${page}&type=all`)))
    const lengths = pages.map(({ emails }) => emails.length)
    expect(lengths).toEqual([8, 8, expect.any(Number), 0])
    expect(pages).toContainEqual(
      expect.objectContaining({ total: pages.flatMap(page => page.emails).length }),
    )
    const ines = { total: 1, emails: ['dataentry@work.example'] }
    expect(await find('page=0&type=all&term=Ines%20Mar')).toEqual(ines)
    expect(await find('page=0&type=all&term=dataentry%40work')).toEqual(ines)
    expect(await find('page=0&type=ROLE_data_entry')).toEqual(ines)
  })

  test('a role that an admin gives works at the next sign-in; promoted data entry gives none', async () => {
    const signIn = setUp()
    const id = (await signIn('shopper@home.example')).session.profile_id
    const roles = ['ROLE_manager', 'ROLE_user']
    const promoted = await signIn('promoted@work.example')
    const path = 'promoteddataentry/user/update'
    expect(await promoted.post(path, { id, firstname: 'Myra', roles })).toMatchObject(done)
    expect((await signIn('shopper@home.example')).session.authorities).toEqual(['ROLE_user'])

    const admin = await signIn('admin@work.example')
    expect(await admin.post('admin/user/update', { id, roles: ['ROLE_king'] })).toMatchObject(refused)
    expect(await admin.post('admin/user/update', { id, roles })).toMatchObject(done)
    const manager = await signIn('shopper@home.example')
    expect(manager.session.authorities).toEqual(roles)
    expect(await manager.get('auth/profile/get')).toMatchObject({ firstname: 'Myra', lastname: 'Holloway' })
  })

  test.each([
    ['promoted@work.example', 200101, 'mira@home.example', done],
    ['promoted@work.example', 200101, 'VIP@home.example', refused],
    ['promoted@work.example', 200101, 'mira', refused],
    ['promoted@work.example', 200204, 'ravi@home.example', refused],
    ['promoted@work.example', 200204, 'admin@work.example', done],
    ['admin@work.example', 200202, 'ravi@home.example', done],
  ])('%s gives user %s the e-mail %s', async (editor, id, email, expected) => {
    const { post } = await setUp()(editor)
    const role = editor.startsWith('admin') ? 'admin' : 'promoteddataentry'
    expect(await post(`${role}/user/update`, { id, email })).toMatchObject(expected)
  })
})

describe.each([
  ['admin/listCustomerProducts', 'admin/getUsersCreatedProducts', 'CompletedCustomerPhotos'],
  [
    'promoteddataentry/listApprovedDataEntryProducts',
    'promoteddataentry/getUsersByApprovedByDataEntryProducts',
    'DataEntryApprovals',
  ],
])('%s', (list, users, from) => {
  test('is narrowed by days and by person', async () => {
    const { get } = await setUp()('lead@work.example')
    const count = async (query: string) => (await get(`${list}?page=0&${query}`)).total
    const today = Date.now()
    const all = await count('')
    const latest = await count(`start=${today}&end=${today}`)
    const earlier = await count(`start=0&end=${today - 86_400_000}`)
    expect([latest > 1, earlier > 1, latest + earlier]).toEqual([true, true, all])

    const people = (await get(users)).users
    const counts = await Promise.all(people.map(({ id }: Item) => count(`dataEntryProfileId=${id}`)))
    expect(counts.length).toBeGreaterThan(1)
    expect(counts.reduce((one, other) => one + other)).toBe(all)
  })

  test('loses a product that is judged from it', async () => {
    const { get, sendForm } = await setUp()('lead@work.example')
    const read = async () => (await get(`${list}?size=100`)).products.map(({ id }: Item) => id)
    const [id, ...others] = await read()
    const form: [string, string][] = [
      ['id', id],
      ['approvalStatus', 'approved'],
      ['from', from],
    ]
    expect(await sendForm('/admin/product/update', form)).toMatchObject(done)
    expect(await read()).toEqual(others)
  })
})

test('what data entry makes of a photo, and what it approves, comes first in the lists that check it', async () => {
  const { get, post, sendForm } = await setUp()('lead@work.example')
  const readFirst = async (path: string) => (await get(path)).products[0]
  const [request] = (await get('employee/listProductRequests')).productRequests
  await sendForm('/employee/product/create', [['id', String(request.id)]])
  const made = await readFirst('admin/listCustomerProducts')
  expect(made.upc).toBe(request.upc)
  const decision = { products: [made.id], approvalStatus: 'approved' }
  await post('promoteddataentry/updateProductsApprovalStatus', decision)
  expect((await readFirst('admin/listCustomerProducts')).id).not.toBe(made.id)
  expect((await readFirst('admin/listApprovedDataEntryProducts')).id).toBe(made.id)
})

test('minutes and decisions of staff are counted by day', async () => {
  const signIn = setUp()
  const { get, sendForm } = await signIn('dataentry@work.example')
  const manager = await signIn('manager@work.example')
  const today = Date.now()
  const read = async (start: number, end: number) => {
    const { trackingInfo } = await manager.get(`manager/getTrackingInfo?start=${start}&end=${end}`)
    return trackingInfo.find(({ email }: { email: string }) => email === 'dataentry@work.example')
  }
  const days = [today - 86_400_000, today] as const
  const [before, yesterday, both] = await Promise.all([
    read(today, today),
    read(days[0], days[0]),
    read(...days),
  ])
  expect(both.totalMinutesOnlineCount).toBe(
    before.totalMinutesOnlineCount + yesterday.totalMinutesOnlineCount,
  )

  await get('employee/track?offset=120')
  await get('employee/track?offset=120')
  const [product] = (await get('dataentry/listCustomerProducts')).products
  for (const from of ['PriorityItemsForEditing', 'CompletedProducts'])
    await sendForm('/dataentry/product/update', [
      ['id', product.id],
      ['name', 'Plum Jam'],
      ['from', from],
    ])
  expect(await read(today, today)).toEqual({
    ...before,
    totalMinutesOnlineCount: before.totalMinutesOnlineCount + 2,
    totalPriorityItemsForEditingCount: before.totalPriorityItemsForEditingCount + 1,
  })
  expect(await read(days[0], days[0])).toEqual(yesterday)
  expect(await read(0, 1)).toBeUndefined()
})

test('the statistics follow what shoppers scan and what staff decide', async () => {
  const signIn = setUp()
  const { get, post } = await signIn('admin@work.example')
  const shopper = await signIn('shopper@home.example')
  const read = () => get('admin/getStatistics')
  const countScans = async (start: number, end: number) =>
    (await get(`admin/getScansInDateRange?start=${start}&end=${end}`)).total
  const today = Date.now()
  const before = await read()
  const scansToday = await countScans(today, today)
  expect(await countScans(0, today)).toBe(before.sumScanCounterGreaterZero)

  const [product] = (await get('employee/listCustomerProducts?popular=true')).products
  await shopper.get(`catalog/lookup/upc/${product.upc}`)
  await post('admin/updateProductsApprovalStatus', { products: [product.id], approvalStatus: 'approved' })
  expect(await read()).toMatchObject({
    total: before.total,
    totalApproved: before.totalApproved + 1,
    totalPendingApproval: before.totalPendingApproval - 1,
    sumScanCounterGreaterZero: before.sumScanCounterGreaterZero + 1,
    categoryStatistics: { foodDrink: { approved: before.categoryStatistics.foodDrink.approved + 1 } },
  })
  expect(await countScans(today, today)).toBe(scansToday + 1)
})

test.each([
  ['shopper@home.example', 403, 403],
  ['manager@work.example', 403, 403],
  ['dataentry@work.example', 403, 403],
  ['promoted@work.example', 200, 200],
])('%s may use the dictionary or not', async (email, ...expected) => {
  const { get, post } = await setUp()(email)
  const replies = [
    await get('promoteddataentry/getIngredients'),
    await post('catalog/index/loadIngredientIndex'),
  ]
  expect(replies.map(({ httpStatus }) => httpStatus)).toEqual(expected)
})
