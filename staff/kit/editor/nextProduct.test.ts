import { getNextReviewProduct } from './nextProduct'

test.each([
  ['ABC', 'B', 'C'],
  ['ABC', 'C', 'A'],
  ['ABC', 'X', 'A'],
  ['AB', 'B', 'A'],
  ['A', 'A', undefined],
  ['A', 'X', undefined],
])('in the queue %s, %s is followed by %s', (queue, current, next) => {
  const products = [...queue].map(id => ({ id }))
  expect(getNextReviewProduct(products, current)?.id).toBe(next)
})
