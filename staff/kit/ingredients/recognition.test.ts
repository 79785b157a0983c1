import { File } from 'node:buffer'
import { startApp } from '#/tests/realApp'
import { IGNORED_AI_VALUES, recognizeIngredients, takeText, textsToTake } from './recognition'

const PATH = '/employee/ingredient/recognize'
const DEVICE_PHOTO = 'blob:1'

const start = async () => {
  const app = startApp()
  const { fetch } = globalThis
  const readDevice = async () => new Response('photo', { headers: { 'Content-Type': 'image/jpeg' } })
  // These tests use Node's `FormData`, which takes only Node's own `File`.
  Object.assign(globalThis, {
    File,
    fetch: (...request: Parameters<typeof fetch>) =>
      request[0] === DEVICE_PHOTO ? readDevice() : fetch(...request),
  })
  await app.signIn('dataentry@work.example')
  return app
}

test.each([
  ['https://pictures.example/label.png', ['imageUrl', 'https://pictures.example/label.png']],
  [DEVICE_PHOTO, ['image', { name: 'image.png', type: 'image/png', size: 5 }]],
])('the photo %s is sent as %j', async (photo, field) => {
  const app = await start()
  await app.fault({ path: PATH, json: { status: 'success', ingredients: 'Oats', containsClause: 'Milk' } })
  expect(await recognizeIngredients(photo)).toEqual({
    ingredients: 'Oats',
    containsClause: 'Milk',
    activeIngredients: '',
    inactiveIngredients: '',
  })
  expect(await app.requests(PATH)).toMatchObject([{ method: 'POST', form: [field] }])
})

test.each([
  ['refused', { json: { status: 'failed' } }],
  ['no answer of the service', { text: '<html>', status: 502 as const }],
  ['lost', { drop: true }],
])('a reading that is %s fails', async (_case, answer) => {
  const app = await start()
  await app.fault({ path: PATH, ...answer })
  await expect(recognizeIngredients('https://pictures.example/label.png')).rejects.toBeDefined()
})

const nothing = { ...IGNORED_AI_VALUES }
test.each([
  [{ ...nothing, ingredients: 'Oats', containsClause: 'Milk' }, 'Take Ingredients and Clause'],
  [{ ...nothing, ingredients: 'Oats', activeIngredients: 'Zinc' }, 'Take Ingredients and Clause'],
  [{ ...nothing, ingredients: 'Oats', activeIngredients: '', inactiveIngredients: '' }, 'Take Ingredients'],
  [{ ...nothing, containsClause: 'Milk', activeIngredients: 'Zinc' }, 'Take Contains Clause'],
  [{ ...nothing, inactiveIngredients: 'Water' }, 'Take Ingredients'],
  [nothing, undefined],
])('of %j people can take: %s', (texts, text) => {
  expect(takeText(texts)).toBe(text)
})

test('where a photo has no text, only what was loaded is emptied', () => {
  const read = { ...nothing, ingredients: 'Oats', activeIngredients: '', inactiveIngredients: '' }
  const typed = {
    ingredients: 'Corn',
    containsClause: 'Milk',
    activeIngredients: 'Zinc',
    inactiveIngredients: 'Water',
  }
  const loaded = { activeIngredients: null, inactiveIngredients: 'Water' }
  expect(textsToTake(read, typed, loaded)).toEqual({ ingredients: 'Oats', inactiveIngredients: '' })
})
