import { AccessibilityInfo } from 'react-native'
import {
  asSaved,
  checkAllergen,
  checkAllergens,
  type DictionaryAllergen,
  getAllergensToSend,
  isEdited,
  newAllergen,
} from './dictionaryAllergen'

const cocoa = { id: 7, name: 'cocoa', displayName: 'Cocoa' }
const rind = { id: 8, name: 'rind', displayName: 'Rind' }
const stored = { id: '3', displayName: 'Milk', description: 'From cows.', relatedIngredients: [cocoa, rind] }
const milk: DictionaryAllergen = { ...stored, original: stored }

test.each([
  ['opened only', { isOpen: true }, undefined],
  ['renamed', { displayName: 'Milk ' }, { displayName: 'Milk ' }],
  ['no longer described', { description: '' }, { description: '' }],
  ['given other ingredients', { relatedIngredients: [rind] }, { relatedIngredients: [8] }],
])('an allergen that was %s sends what differs', (_case, changes, sent) => {
  const updated = sent ? [{ id: '3', ...sent }] : []
  expect(getAllergensToSend([{ ...milk, ...changes }])).toEqual({ created: [], updated })
})

test('what the server has taken is not sent again', () => {
  const added = { ...newAllergen('new_1'), displayName: 'Citrus', relatedIngredients: [rind] }
  const list = [added, { ...milk, displayName: 'Dairy' }]
  // Its empty description and the id that only this screen knows are not sent.
  const created = [{ displayName: 'Citrus', relatedIngredients: [8] }]
  expect(JSON.parse(JSON.stringify(getAllergensToSend(list).created))).toEqual(created)

  const saved = asSaved(list)
  expect(saved).toMatchObject([{ id: '3', displayName: 'Dairy' }])
  expect(saved.some(isEdited)).toBe(false)
})

const noName = 'Please specify the name of allergen!'
const noIngredients = 'Related ingredients of allergen cannot be empty!'

test.each([
  ['complete', { displayName: 'milk' }, [], []],
  [
    'named like another but for spaces',
    { displayName: ' Milk ' },
    ['The name "Milk" of allergen is already in use. Please specify a unique name.'],
    ['One or more names of allergens are already in use. Please specify a unique names.'],
  ],
  ['without a name', { displayName: ' ' }, [noName], [noName]],
  [
    'without ingredients',
    { displayName: 'Citrus', relatedIngredients: [] },
    [noIngredients],
    [noIngredients],
  ],
  ['empty', { relatedIngredients: [] }, [noName], [noIngredients, noName]],
])('an allergen that is %s', (_case, changes, ownFaults, listFaults) => {
  const toast = jest.spyOn(AccessibilityInfo, 'announceForAccessibility').mockClear()
  const added = { ...newAllergen('new_1'), relatedIngredients: [rind], ...changes }
  expect(checkAllergen([added, milk], added)).toBe(ownFaults.length === 0)
  expect(checkAllergens([added, milk])).toBe(listFaults.length === 0)
  expect(toast.mock.calls.flat()).toEqual([...ownFaults, ...listFaults])
})
