import { normalizeProductData } from './employeeProduct'

test('an editor gets every field that it shows, and nothing that belongs to the list', () => {
  const none = normalizeProductData()
  expect(none).toMatchObject({
    name: '',
    taLists: [],
    brand: { id: '', name: '' },
    categories: [{ id: '', name: '' }],
    approvalStatus: undefined,
  })

  const listed = {
    id: 1,
    name: 'Oats',
    approvalStatus: null,
    _class: 'hit',
    smallImage: 'oats.png',
    images: [],
  }
  expect(normalizeProductData(listed)).toEqual({ ...none, id: 1, name: 'Oats', approvalStatus: null })
  // Laid over the parameters of the product before, it leaves nothing of that one.
  expect(Object.keys(none)).toContain('approvalStatus')
})
