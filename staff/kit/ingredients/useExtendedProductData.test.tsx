import { act, useEffect } from 'react'
import { createRoot } from 'react-dom/client'
import { startApp, until } from '#/tests/realApp'
import { type OutsideChanges, useExtendedProductData } from './useExtendedProductData'

type Outside = ReturnType<typeof useExtendedProductData>

const UPC = '9521000001374'
const LOOKUP = `/employee/lookupExtendedProductData/${UPC}`
const SEARCH = '/employee/searchBrands'
const TRACK = `/employee/trackProductUpdateWithExtendedData/${UPC}`
const lastCalledDate = '2024-03-05T12:00:00Z'
const product = { name: 'Oat Bar', brand: { name: 'Fieldhand' }, ingredients: 'Oats', largeImage: '' }

beforeAll(() => Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true }))

interface Props {
  onShow: (outside: Outside) => void
  onSubmit: (changes: OutsideChanges) => void
}

function Editor({ onShow, onSubmit }: Props) {
  const outside = useExtendedProductData({ upc: UPC, isShown: true, onSubmit })
  useEffect(() => onShow(outside))
  return null
}

/** An editor whose product the outside databases describe by `found`. */
const open = async (found: object) => {
  const app = startApp()
  await app.signIn('dataentry@work.example')
  await app.fault({ path: LOOKUP, json: { status: 'success', ...found } })
  let outside = {} as Outside
  const taken: OutsideChanges[] = []
  const root = createRoot(document.createElement('div'))
  const onShow = (shown: Outside) => {
    outside = shown
  }
  await act(async () => root.render(<Editor onShow={onShow} onSubmit={changes => taken.push(changes)} />))
  const waitFor = (isSo: () => unknown) => act(() => until(isSo))
  await waitFor(() => !outside.isFetching)
  return { ...app, outside: () => outside, taken, root, waitFor }
}

const brand = { originalId: 12, name: 'Fieldhand', type: 'brand' }
test.each([
  ['one of ours', { json: { status: 'success', results: [brand] } }, 12],
  ['a store', { json: { status: 'success', results: [{ ...brand, type: 'store' }] } }, undefined],
  ['not found', { json: { status: 'success', results: [] } }, undefined],
  ['lost on the way', { drop: true }, undefined],
])('the brand that is taken over is %s', async (_case, answer, id) => {
  const { outside, taken, fault, requests, waitFor } = await open({ product })
  await act(async () => outside().open())
  for (const field of ['name', 'brandName', 'ingredients', 'name'] as const)
    await act(async () => outside().toggle(field))
  await fault({ path: SEARCH, ...answer })
  await act(async () => void outside().submit())
  await waitFor(() => taken.length > 0)

  expect(taken).toEqual([{ brand: { id, name: 'Fieldhand' }, ingredients: 'Oats' }])
  expect(await requests(SEARCH)).toMatchObject([{ json: { term: 'Fieldhand', size: 1 } }])
  expect(await requests(TRACK)).toHaveLength(1)
  expect(outside()).toMatchObject({ isVisible: false, chosen: {} })
  await waitFor(async () => (await requests(LOOKUP)).length === 2)
})

test.each(['the dialog', 'the editor'])('nothing is taken over after people have left %s', async left => {
  const { outside, taken, fault, requests, root, waitFor, backend } = await open({ product })
  await act(async () => outside().toggle('name'))
  await fault({ path: TRACK, held: true })
  await act(async () => void outside().submit())
  await waitFor(async () => (await requests(TRACK)).length > 0)
  await act(async () => (left === 'the dialog' ? outside().close() : root.unmount()))
  await act(async () => void (await backend.request('/__test/release', { method: 'POST' })))
  await new Promise(resolve => setTimeout(resolve, 50))
  expect(taken).toEqual([])
})

test('what was looked up before can be asked for anew, and opens when there is something', async () => {
  const { outside, fault, requests, waitFor } = await open({ lastCalledDate })
  expect(outside()).toMatchObject({ data: undefined, isVisible: false })
  expect(outside().lastCalledDate).toEqual(new Date(lastCalledDate))

  await fault({ path: LOOKUP, drop: true })
  await act(async () => void outside().reload())
  await waitFor(() => !outside().isFetching)
  expect(outside().lastCalledDate).toBeDefined()

  await fault({ path: LOOKUP, json: { status: 'success', product, lastCalledDate } })
  await act(async () => void outside().reload())
  await waitFor(() => outside().isVisible)
  expect((await requests(LOOKUP)).map(({ query }) => query)).toEqual([
    {},
    { force: 'true' },
    { force: 'true' },
  ])
})
