import { type Contents, sectionsOf } from './sections'

const item = (name: string) => ({ id: 7, name })
const everything: Contents = {
  listsByStore: [item('Corner shop basics')],
  lists: [item('Snacks')],
  aisles: [item('Dairy')],
  products: [item('Dark chocolate')],
  stores: [item('Corner shop')],
}
const navigate = jest.fn()
beforeEach(() => navigate.mockClear())

test('each section leads to what its tiles show, and to all of them', () => {
  const ways = sectionsOf(everything, { navigate }).map(({ title, tiles, open, openAll }) => {
    navigate.mockClear()
    for (const tile of tiles) open(tile)
    openAll?.()
    return [title, ...navigate.mock.calls]
  })
  expect(ways).toEqual([
    [
      'Tovin’s Shopping Lists By Store',
      ['CategorizedTAListDetails', item('Corner shop basics')],
      ['CategorizedTALists'],
    ],
    ['Tovin’s Shopping Lists', ['TAListDetails', item('Snacks')], ['TALists']],
    ['Shop Smart by Aisle', ['Categories', { categoryId: 7 }]],
    ['Shop Savorine', ['ProductDetails', { id: '7' }], ['SellableSeeAll']],
    ['Shop Your Favorite Stores', ['StoreDetails', item('Corner shop')], ['Stores']],
  ])
})

test('a section without contents is left out', () => {
  const sections = sectionsOf({ ...everything, listsByStore: [], products: [] }, { navigate })
  expect(sections.map(({ title }) => title)).toEqual([
    'Tovin’s Shopping Lists',
    'Shop Smart by Aisle',
    'Shop Your Favorite Stores',
  ])
})
