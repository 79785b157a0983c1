import { draftOf, getChangedFields, mergeDraft, type ProductDraft } from './productDraft'

test('a log names the changed fields in one order, and not what it does not follow', () => {
  const before = draftOf({ id: 1, brand: { id: 4, name: 'Fieldhand' }, categories: null })
  const now = {
    ...before,
    ingredientImage: 'blob:1',
    categories: [{ id: 9, name: 'Bars' }],
    brand: { id: 4, name: 'Fieldhand Foods' },
    description: 'Try it cold',
    name: 'Oat Bar',
  }
  expect(getChangedFields(before, now)).toEqual(['name', 'categories', 'ingredientImage'])
})

test('a product without a status gets the one of its editor, if any', () => {
  const settings = { approvalStatus: 'pending_approval' } as const
  expect(draftOf({ id: 1, approvalStatus: null }, settings).approvalStatus).toBe('pending_approval')
  expect(draftOf({ id: 1, approvalStatus: 'approved' }, settings).approvalStatus).toBe('approved')
  expect(draftOf({ id: 1 }).approvalStatus).toBeUndefined()
})

const lists = (...names: string[]) => names.map(name => ({ id: name, name }))
const opened = { id: 1, name: 'Oats', brand: { id: 4, name: 'Fieldhand' }, taLists: lists('Lunch', 'Pantry') }

test.each<[string, Partial<ProductDraft>, Partial<ProductDraft>, Partial<ProductDraft>]>([
  ['nobody', {}, {}, opened],
  ['a colleague', {}, { name: 'Rye', brand: {} }, { name: 'Rye', brand: {} }],
  ['this person', { name: 'Corn', brand: {} }, {}, { name: 'Corn', brand: {} }],
  ['both, in different fields', { claims: 'Vegan' }, { name: 'Rye' }, { claims: 'Vegan', name: 'Rye' }],
  ['both, in the same field', { name: 'Corn' }, { name: 'Rye' }, { name: 'Corn' }],
  [
    'both, on its lists',
    { taLists: lists('Pantry', 'Keto') },
    { taLists: lists('Lunch', 'Pantry', 'Breakfast') },
    { taLists: lists('Pantry', 'Breakfast', 'Keto') },
  ],
])('a save holds what was changed by %s', (_who, typed, saved, sent) => {
  const loaded = draftOf(opened)
  expect(mergeDraft(loaded, { ...loaded, ...typed }, draftOf({ ...opened, ...saved }))).toMatchObject(sent)
})
