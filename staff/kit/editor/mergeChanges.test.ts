import { withChanges } from './mergeChanges'

const items = (...ids: string[]) => ids.map(id => ({ id }))

test('what both have added keeps the place that people have given it', () => {
  const [dragged, opened, saved] = [items('new', 'b', 'a'), items('a', 'b'), items('a', 'b', 'new', 'other')]
  expect(withChanges(dragged, opened, saved)).toEqual(items('new', 'b', 'a', 'other'))
})
