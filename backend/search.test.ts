import { createBackend } from './app'
import { createVisitor } from './visitor'

const visit = async () => {
  const { call, signIn } = createVisitor(createBackend())
  await signIn('shopper@home.example')
  const search = (term: string, wanted: object = {}) =>
    call('POST', '/catalog/search', { type: 'productsWithAggregations', term, size: 1000, ...wanted })
  return { call, search }
}

interface Named {
  name: string
}
const namesOf = (items: Named[]) => items.map(({ name }) => name)

test.each([
  ['any order, by their beginnings', 'mil who', ['Whole Milk'], ['Oat Milk', 'Whole Wheat Wraps']],
  ['names, then categories, then ingredients', 'milk', ['Oat Milk', 'Kefir', 'Vanilla Bean Ice Cream'], []],
  ['brands', 'ovenlore rye', ['Seeded Rye'], ['Raisin Loaf']],
  ['typos, where nothing else is found', 'chocolte', ['Chocolate Milk'], ['Whole Milk']],
  ['no typos, where something is', 'salt', ['Sea Salt Butter'], ['Crispy Rice Chocolate']],
])('the search minds %s', async (_, term, expected, missing) => {
  const { search } = await visit()
  const names = namesOf((await search(term)).results)
  expect(names.filter(name => [...expected, ...missing].includes(name))).toEqual(expected)
})

test('each count of a facet is what it leaves by itself', async () => {
  const { search } = await visit()
  const approvalStatuses = ['approved', 'not_approved']
  const { total, aggregations } = await search('milk', { approvalStatuses, brandNames: ['Wobblejack'] })
  for (const [type, field] of [
    ['Brand', 'brandNames'],
    ['Category', 'categoryNames'],
    ['Ingredient', 'ingredientNames'],
  ] as const)
    for (const { key, value } of [aggregations[type][0], aggregations[type].at(-1)])
      expect(await search('milk', { approvalStatuses, [field]: [key] })).toMatchObject({ total: value })
  expect(aggregations.Brand).toContainEqual({ key: 'Wobblejack', value: total })
})

test('facets narrow a search together, and what holds an allergen is left out', async () => {
  const { call, search } = await visit()
  const { allergens } = await call('GET', '/catalog/navigation/allergens?size=50')
  const nuts = allergens.find(({ displayName }: { displayName: string }) => displayName === 'Tree Nuts')
  const wanted = { brandNames: ['Savorine', 'Ovenlore'], categoryNames: ['Chocolate'] }
  const findNames = async (more: object) =>
    namesOf((await search('chocolate', { ...wanted, ...more })).results).filter(name => !name.includes(','))
  const harmless = ['Dark Chocolate 72%', 'Orange Dark Chocolate']
  expect((await findNames({})).sort()).toEqual([
    'Almond Sea Salt Chocolate',
    'Dark Chocolate 72%',
    'Hazelnut Chocolate',
    'Orange Dark Chocolate',
  ])
  const allergenIngredientsIds = nuts.relatedIngredients.map(({ id }: { id: string }) => id)
  expect((await findNames({ allergenIngredientsIds })).sort()).toEqual(harmless)
})

test('a long answer comes page by page, and what is under review only to those who ask for it', async () => {
  const { search } = await visit()
  const { total, results } = await search('milk')
  expect(total).toBeGreaterThan(100)
  const pages = [await search('milk', { from: 0, size: 100 }), await search('milk', { from: 100, size: 100 })]
  expect(pages.flatMap(page => page.results)).toEqual(results)
  expect(new Set(results.map(({ id }: { id: string }) => id)).size).toBe(total)

  expect(await search('monk fruit')).toMatchObject({ total: 0 })
  expect(await search('monk fruit', { allProductStatuses: true })).toMatchObject({ total: 3 })
})

test('suggestions of each kind fit what is typed, and makers follow the brands and stores so named', async () => {
  const { call } = await visit()
  const suggest = (term: string, approvalStatuses: string[] = []) =>
    call('POST', '/catalog/search/typeahead', { term, approvalStatuses })

  const milk = await suggest('milk')
  expect(milk).toMatchObject({
    categories: [{ name: 'Milk', id: '100003' }, { name: 'Plant Milk' }],
    ingredients: expect.arrayContaining([
      expect.objectContaining({ displayName: 'Milk', approvalStatus: 'approved' }),
    ]),
  })
  expect(milk.popularSearches).toContainEqual({ term: 'oat milk' })
  expect(milk.brands.length).toBeGreaterThan(4)
  expect((await suggest('milk', ['not_approved'])).popularSearches).not.toContainEqual({ term: 'oat milk' })

  const store = { name: 'Marlow Market', originalId: '100002' }
  expect(await suggest('market')).toEqual({
    httpStatus: 200,
    status: 'success',
    messages: ['OK'],
    brands: [store],
  })
  expect((await suggest('marlo')).brands).toEqual([store])
  const [first, second, third] = (await suggest('mar')).brands
  expect([first.name, second.name, third.name]).toEqual(['Marlow Market', 'Marrowby', 'Tansy & Thorn'])
})
