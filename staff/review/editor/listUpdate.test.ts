import { IMAGE_DOMAIN } from '#/app/constants'
import { draftOf, type ProductDraft } from '#/staff/kit/editor/productDraft'
import type { ReviewOrigin } from '#/staff/kit/lists/reviewOrigins'
import { savedUpdate } from './listUpdate'

const complete = draftOf({
  id: 1,
  name: 'Oat Bar',
  ingredients: 'Oats',
  brand: { id: '12', name: 'Fieldhand' },
  categories: [{ id: '100001', name: 'Bars' }],
  largeImage: `${IMAGE_DOMAIN.PROD}/images/product/1-large.png`,
  ingredientImage: `${IMAGE_DOMAIN.PROD}/images/product/1-ingredients.png`,
})
const onShelf = (id: string) => ({ categories: [{ id, name: '' }] })

test.each<[ReviewOrigin, string, Partial<ProductDraft>, boolean]>([
  ['PriorityItemsForEditing', 'with nothing left to do', {}, true],
  ['PriorityItemsForEditing', 'with a brand that has only a name', { brand: { name: 'Fieldhand' } }, false],
  ['PriorityItemsForEditing', 'without a subcategory', { categories: [] }, false],
  ['PriorityItemsForEditing', 'without ingredients', { ingredients: '' }, false],
  ['PriorityItemsForEditing', 'without a photo', { name: '', largeImage: '' }, true],
  ['PriorityItemsForEditing', 'that is no food', { name: '', ...onShelf('100086') }, true],
  ['PendingCustomerProducts', 'that is no food', onShelf('100086'), true],
  ['PendingCustomerProducts', 'with nothing left to do', {}, false],
  ['NotTaItemsWithOneIngredient', 'of a kind that has only one ingredient', onShelf('100025'), true],
  ['PendingReviewAdmin', 'that is no food', onShelf('100086'), false],
])('%s: a product %s', (from, _case, changes, skip) => {
  expect(savedUpdate({ id: 1, from }, { ...complete, ...changes }).skip).toBe(skip)
})

test.each<[string, Partial<ProductDraft>, object]>([
  ['kept', { ingredientImage: 'blob:1' }, { newImage: false }],
  ['replaced', { largeImage: 'blob:1' }, { newImage: true }],
  ['swapped', { isSwapImages: true }, { newImage: true }],
  ['removed', { largeImage: '', isSwapImages: true }, { newImage: false, product: { smallImage: '' } }],
])('the list shows a primary photo that was %s', (_case, changes, update) => {
  expect(savedUpdate({ id: 1, from: 'PendingReviewAdmin' }, { ...complete, ...changes })).toMatchObject(
    update,
  )
})
