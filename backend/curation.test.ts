import { createBackend } from './app'
import { createVisitor } from './visitor'

const ROOT = '/catalog/navigation'

type Fields = [string, string | Blob][]

interface Item {
  id: string | number
  name: string
}
const idsOf = (items: Item[]) => items.map(({ id }) => id)
const namesOf = (items: Item[]) => items.map(({ name }) => name)

const done = { status: 'success' }

const setUp = async (email = 'promoted@work.example') => {
  const backend = createBackend()
  const staff = createVisitor(backend)
  const shopper = createVisitor(backend)
  await staff.signIn(email)
  await shopper.signIn('shopper@home.example')
  return {
    ...staff,
    shopper: shopper.call,
    readShopper: (path: string) => shopper.call('GET', `${ROOT}/${path}`),
    readPicture: async (address: string) => (await backend.request(address)).text(),
  }
}

const logo = new Blob(['a new logo'], { type: 'image/png' })

test('a list that a curator makes, orders and deletes is what shoppers get', async () => {
  const { call, sendForm, readShopper, readPicture } = await setUp()
  const fields: Fields = [
    ['name', 'Rainy Days'],
    ['isActive', 'true'],
    ['isInstacartLinkActive', 'true'],
    ['image', logo],
    ['instacartRetailerId', '360002'],
    ['products', '400012, 400007'],
  ]
  const { taList } = await sendForm('/promoteddataentry/taList/create', fields)
  expect(taList).toMatchObject({
    instacartRetailer: { name: 'Marlow Market' },
    products: [{ id: '400012' }, { id: '400007' }],
  })
  const { taLists, instacartRetailers } = await call('GET', '/promoteddataentry/taLists?size=0')
  expect(instacartRetailers).toContainEqual(taList.instacartRetailer)
  const order = [taList.id, ...idsOf(taLists).filter(id => id !== taList.id)].map(String)
  expect(await call('POST', '/promoteddataentry/taList/priority', { taLists: order })).toMatchObject(done)

  const [first] = (await readShopper('taLists')).taLists
  expect(first).toMatchObject({ name: 'Rainy Days', isInstacartLinkActive: true })
  expect(await readPicture(first.image)).toBe('a new logo')

  const change: Fields = [
    ['id', String(taList.id)],
    ['products', '400007, 400003, 400012'],
  ]
  const updated = await sendForm('/promoteddataentry/taList/update', change)
  expect(updated.taList).toMatchObject({ name: 'Rainy Days', isActive: true })
  expect(updated.taList).not.toHaveProperty('instacartRetailer')
  const { products } = await readShopper(`taList/${taList.id}/products`)
  expect(idsOf(products)).toEqual(['400007', '400003', '400012'])

  const remove = () => call('DELETE', `/promoteddataentry/taList/delete/${taList.id}`)
  expect(await remove()).toMatchObject(done)
  expect(namesOf((await readShopper('taLists')).taLists)).toEqual(namesOf(taLists.slice(0, -1)))
  expect(await remove()).toMatchObject({ error: 'List not found' })
  expect(await sendForm('/promoteddataentry/taList/update', change)).toMatchObject({
    error: 'List not found',
  })
})

test('delivery links are made anew for the chosen lists, and hidden for all', async () => {
  const { call, readShopper } = await setUp()
  const read = async () => (await readShopper('taLists')).taLists
  const before = await read()
  const taListIds = idsOf(before.slice(0, 3)).map(String)
  const chosen = { regenerateAll: false, taListIds }
  expect(await call('POST', '/promoteddataentry/regenerateInstacartLinks', chosen)).toMatchObject(done)
  const links = (await read()).map((list: { instacartListLink: string }) => list.instacartListLink)
  const isNew = before.map(
    (list: { instacartListLink: string }, place: number) => list.instacartListLink !== links[place],
  )
  expect(isNew).toEqual([true, true, true, false, false, false, false, false])

  const path = '/promoteddataentry/taList/changeInstacartLinksAvailability?isInstacartLinksActive=false'
  expect(await call('GET', path)).toMatchObject(done)
  for (const list of await read()) expect(list).toMatchObject({ isInstacartLinkActive: false })
})
