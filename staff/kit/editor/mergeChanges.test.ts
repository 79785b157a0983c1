import { withChanges } from './mergeChanges'

const items = (ids: string) => ids.split('').map(id => ({ id }))

test.each([
  ['what has come since is added, what is gone goes', 'cab', 'abc', 'bcd', 'cbd'],
  ['what somebody has added keeps its place once the server has it, too', 'xba', 'ab', 'xbad', 'xbad'],
])('%s', (_, held, before, after, merged) => {
  expect(withChanges(items(held), items(before), items(after))).toEqual(items(merged))
})
