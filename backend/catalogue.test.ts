/*
 * Checks what a product page and the ingredient guide tell a shopper: allergen warnings, ratings,
 * reports and forgiving searches. The tests change something through one path and then read the
 * product again through another, so they cover the way from a saved change to what is shown.
 * `visit` signs in and returns the calls for both halves. Product and category ids are those of
 * the sample data.
 */
import { createBackend } from './app'
import { createVisitor } from './visitor'

/**
 * Without a second argument each visit gets a backend of its own, so ratings and allergens don't
 * leak between tests.
 */
const visit = async (email = 'shopper@home.example', backend = createBackend()) => {
  const { call, sendForm, signIn } = createVisitor(backend)
  await signIn(email)
  const readProduct = async (id: string) => (await call('GET', `/catalog/lookup/id/${id}`)).product
  return { call, sendForm, readProduct }
}

interface Named {
  name: string
}
const namesOf = (items: Named[]) => items.map(({ name }) => name)

test('a saved allergen is warned of, and what is offered instead is free of it', async () => {
  const { call, readProduct } = await visit()
  // Names the ingredients of the product that are flagged for the person signed in.
  const readWarnings = async () => {
    const { ingredientsSet } = await readProduct('400010')
    return namesOf(ingredientsSet.filter((entry: { isUserAllergen: boolean }) => entry.isUserAllergen))
  }
  const readOffers = async () => {
    const query = 'withoutAllergens=true&productId=400010&categoryId=100003&size=20'
    return namesOf((await call('GET', `/catalog/lookup/relatedProducts?${query}`)).products)
  }
  // Read before the allergen is saved, so that the later results can only come from saving it.
  expect(await readWarnings()).toEqual([])
  expect(await readOffers()).toContain('Whole Milk')

  const { allergens } = await call('GET', '/profile/personalAllergens?size=1000')
  const milk = allergens.find(({ displayName }: { displayName: string }) => displayName === 'Milk')
  await call('POST', '/profile/personalAllergens', { allergensIds: [milk.id] })

  expect(await readWarnings()).toEqual(['Whole Milk'])
  const offers = await readOffers()
  expect(offers).toContain('Almond Milk')
  expect(offers).not.toContain('Whole Milk')
  // The guide has to flag the ingredient as well, not only the product that contains it.
  const { ingredients } = await call('POST', '/catalog/search/ingredient', { term: 'whole milk' })
  const wholeMilk = expect.objectContaining({ name: 'Whole Milk', isUserAllergen: true })
  expect(ingredients).toContainEqual(wholeMilk)
})

test('ratings of all shoppers make the average, and each sees their own', async () => {
  const backend = createBackend()
  const { call, readProduct } = await visit('shopper@home.example', backend)
  const other = await visit('vip@home.example', backend)
  const rate = (rating: number) =>
    call('POST', '/catalog/navigation/product/rate', { productId: '400002', rating })

  await other.call('POST', '/catalog/navigation/product/rate', { productId: '400002', rating: 2 })
  await rate(4)
  // Replaces the 4 from before. The ratings are then 2 and 5, which makes 7 / 2 = 3.5 from two
  // people; counting all three would give about 3.67.
  await rate(5)
  // Out of range: it fails and leaves the 5 in place, as the next line shows.
  expect(await rate(6)).toMatchObject({ status: 'failed' })
  expect(await readProduct('400002')).toMatchObject({ rating: 3.5, totalRatings: 2, personalRating: 5 })
  await call('DELETE', '/catalog/navigation/product/rating/remove/400002')
  const product = await readProduct('400002')
  // With the 5 removed, only the other shopper's 2 is left.
  expect(product).toMatchObject({ rating: 2, totalRatings: 1 })
  expect(product).not.toHaveProperty('personalRating')
})

test('a report with photos reaches the staff, one of an unknown product is refused with a reason', async () => {
  const { readProduct, sendForm } = await visit('admin@work.example')
  const report = (...fields: [string, string | Blob][]) => sendForm('/catalog/lookup/reportIssue', fields)
  const { upc, hasRecentPhotos } = await readProduct('400002')
  // Must be false first, or the check after the report would prove nothing.
  expect(hasRecentPhotos).toBe(false)

  const photo = new Blob(['photo'], { type: 'image/png' })
  const photos: [string, Blob][] = [
    ['productImage', photo],
    ['ingredientImage', photo],
  ]
  const issues: [string, string] = ['issues', 'wrong_name,incorrectly_approved']
  // Sends each photo field twice, with `upc` in between: a form may repeat a name, and the report
  // has to be accepted all the same.
  expect(await report(...photos, ['upc', upc], ...photos, issues)).toMatchObject({ status: 'success' })
  expect(await readProduct('400002')).toMatchObject({ hasRecentPhotos: true })
  expect(await report(['upc', '1'], issues)).toMatchObject({ description: 'We do not know this product.' })
})

// Words in another order, a word cut short and a misspelling each have to lead to the ingredient.
test.each([
  ['sugar cane', 'Cane Sugar'],
  ['fructos', 'High Fructose Corn Syrup'],
  ['carragenan', 'Carrageenan'],
])('the guide finds "%s"', async (term, name) => {
  const { call } = await visit()
  const { ingredients } = await call('POST', '/catalog/search/ingredient', { term })
  expect(namesOf(ingredients)).toContain(name)
})
