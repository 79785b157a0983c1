import {
  getAggregationToFilter,
  type MappedAggregation,
  populateMappedAggregationsData,
  resetFilters,
  withTicks,
} from './facets'

const found = [
  {
    type: 'Brand',
    aggregation: [
      { key: 'Meadow', value: 4 },
      { key: '', value: 2 },
    ],
  },
  { type: 'Category', aggregation: [] },
  {
    type: 'Ingredient',
    aggregation: [
      { key: 'oats', value: 3 },
      { key: 'salt', value: 1 },
    ],
  },
  { type: 'Colour', aggregation: [{ key: 'white', value: 7 }] },
]
const allergens = [
  { displayName: 'Milk', relatedIngredients: [{ id: 5 }, { id: 7 }] },
  { displayName: 'Soy', relatedIngredients: [{ id: 7 }] },
  { relatedIngredients: [] },
  { displayName: 'Dust' },
]

const tick = (facets: MappedAggregation[], ...keys: string[]) =>
  facets.map(facet => withTicks(facet, ({ key }) => keys.includes(key)))

const namesOf = (facets: MappedAggregation[]) =>
  facets.map(({ type, aggregation }) => [type, ...aggregation.map(({ key }) => key)].join(' '))

test.each([
  [
    'what has a name, allergens last',
    found,
    ['Brand Meadow', 'Ingredient oats salt', 'Colour white', 'Allergens Milk Soy Unnamed Allergen Dust'],
  ],
  [
    'allergens alone where nothing was counted',
    [{ type: 'Brand', aggregation: [] }],
    ['Allergens Milk Soy Unnamed Allergen Dust'],
  ],
  ['nothing without an answer', undefined, []],
  ['nothing for an answer without facets', [], []],
])('facets hold %s', (_rule, aggregations, names) => {
  expect(namesOf(populateMappedAggregationsData(aggregations, allergens))).toEqual(names)
})

test.each([
  [
    'names and the ingredients of allergens',
    ['Meadow', 'salt', 'oats', 'Milk', 'Soy'],
    { brandNames: ['Meadow'], ingredientNames: ['oats', 'salt'], allergenIngredientsIds: [5, 7, 7] },
  ],
  ['nothing for allergens without ingredients', ['Unnamed Allergen', 'Dust'], {}],
  ['nothing for a facet that the server cannot filter by', ['white'], {}],
  ['nothing without ticks', [], {}],
])('ticks ask for %s', (_rule, keys, aggregationsToFilter) => {
  const facets = tick(populateMappedAggregationsData(found, allergens), ...keys)
  const withAggregations = Object.keys(aggregationsToFilter).length > 0
  expect(getAggregationToFilter(facets)).toEqual({ aggregationsToFilter, withAggregations })
})

test('a reset takes all ticks and counts away', () => {
  const facets = populateMappedAggregationsData(found, allergens)
  const ticked = tick(facets, 'Meadow', 'salt', 'oats')
  expect(ticked.map(({ count }) => count)).toEqual([1, 2, 0, 0])
  expect(resetFilters(ticked)).toEqual(facets)
})
