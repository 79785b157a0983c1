import { draftOf, getChangedFields } from './productDraft'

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
