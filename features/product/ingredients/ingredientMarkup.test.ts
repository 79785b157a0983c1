import type { IngredientsStatus } from '#/app/statuses'
import { type IngredientSetEntry, type IngredientWord, parseIngredientMarkup } from './ingredientMarkup'
import { transformIngredients } from './transformIngredients'

const entry = (
  highlighterId: string,
  name: string,
  approvalStatus: IngredientsStatus,
  allergensList: unknown[] = [],
): IngredientSetEntry => ({
  id: highlighterId,
  highlighterId,
  name,
  displayName: name,
  approvalStatus,
  allergensList,
})

const set = [
  entry('12', 'Cane Sugar', 'not_approved'),
  entry('7', 'Paprika', 'not_ideal', ['Nightshades']),
  entry('30', 'Egg', 'approved', ['Eggs']),
  entry('31', 'Salt', 'pending_approval'),
  entry('a1', 'Natural<*>Flavor', 'not_ideal'),
  entry('a2', 'Hydrogenated <*>', 'not_approved'),
  entry('40', 'Red-40 (1.5%)', 'not_approved'),
  entry('13', 'Corn Syrup', 'not_approved'),
]

/** The words as they read: [not approved], {not ideal}, and "!" after an allergen. */
const read = (words: IngredientWord[] = []) =>
  words
    .flatMap(word => {
      const inLook = (text: string, isBad: boolean, isMiddling: boolean) =>
        isBad ? `[${text}]` : isMiddling ? `{${text}}` : text
      return [
        inLook(word.name, word.approvalStatus === 'not_approved', word.approvalStatus === 'not_ideal'),
        word.hasAllergen ? '!' : '',
        word.withComa ? ',' : '',
        word.noSpace ? '' : inLook(' ', word.notApprovedSpace, word.notIdealSpace),
      ]
    })
    .join('')
    .replace(/\]\[|\}\{/g, '')

test.each([
  ['Water, <*12>High Fructose Corn Syrup<12*>, Salt', 'Water, [High Fructose Corn Syrup], Salt'],
  ['Spices (<*7>Paprika<7*>), <*30>Whey<30*>.', 'Spices ({Paprika}!), Whey!.'],
  ['<*12><*7>Cane Sugar<7*><12*>, Honey', '[Cane Sugar]!, Honey'],
  ['<*12>Sugar<12*>s, Salt', '[Sugar]s, Salt'],
  ['Salt ( Iodized ), Water', 'Salt (Iodized), Water'],
  ['Organic <*12>Cane Sugar<12*> and <*30>Egg<30*>s', 'Organic [Cane Sugar] and Eggs!'],
  ['<*12>Canola<12*>/<*12>Soy<12*> and/or <*7>Palm Oil<7*>', '[Canola]/[Soy] and/or {Palm Oil}!'],
  ['Flour [<*7>Niacin<7*> (2.5%)], <2% of: <*12>BHT<12*>', 'Flour [{Niacin}! (2.5%)], <2% of: [BHT]'],
  ['<*30>Milk,<30*> <*7>Cream , Butter<7*>', 'Milk!, {Cream},{ Butter}!'],
  ['<*12>Sugar <12*><*7>Salt<7*>', '[Sugar] {Salt}!'],
  ['<*99>Water<99*> <*no-id>Oil<no-id*>', 'Water Oil'],
  ['<*A1>Aroma<a1*>', '{Aroma}'],
  ['<*12>Cane\nSugar<12*> <*7>Salt', '<*12>Cane Sugar<12*> <*7>Salt'],
  ['water salt oil', 'water salt oil'],
  [' , ,, ', ''],
  ['', ''],
  [undefined, ''],
])('%s reads %s', (markup, text) => {
  expect(read(parseIngredientMarkup(markup, set))).toBe(text)
})

test.each([
  { of: 'the last of the worst', ids: ['13', '7', '12'], id: '13' },
  { of: 'the first, without a bad one', ids: ['31', '30'], id: '30' },
  { of: 'none that is unknown', ids: ['99'], id: undefined },
])('A word explains $of', ({ ids, id }) => {
  const markup = ids.reduce((text, mark) => `<*${mark}>${text}<${mark}*>`, 'Syrup')
  expect(parseIngredientMarkup(markup, set).map(word => word.id)).toEqual([id])
})

test('Only what continues a word is its end', () => {
  const words = parseIngredientMarkup(
    "<*12>Syrup<12*>s, <*30>Egg<30*>s (<*7>Baker<7*>'s <*12>Sugar<12*>-free)",
    set,
  )
  expect(words.filter(word => word.isWordEnd).map(word => word.name)).toEqual(['s', "'s"])
})

test.each([
  { kind: 'marked', text: '<*12>Cane Sugar<12*>, '.repeat(230) },
  { kind: 'never closed', text: '<*12>Cane Sugar '.repeat(310) },
  { kind: 'broken', text: `${'<*'.repeat(1250)}>${'<*'.repeat(1250)}` },
  { kind: 'without spaces', text: 'sugar'.repeat(1000) },
])('5,000 characters $kind take little time', ({ text }) => {
  const start = performance.now()
  parseIngredientMarkup(text, set)
  transformIngredients(text, set)
  expect(performance.now() - start).toBeLessThan(1000)
})

test.each([
  ['Organic cane  sugar, eggs, Eggplant', 'Organic [cane sugar], eggs!, Eggplant'],
  ['Salt,paprika (natural vanilla flavor), flavor', 'Salt, {paprika}! ({natural vanilla flavor}), flavor'],
  ['Hydrogenated soybean oil (organic), salt', '[Hydrogenated soybean oil] (organic), salt'],
  ['Red-40 (1.5%)', '[Red-40 (1.5%)]'],
  ['none', 'none'],
])('Staff see %s as %s', (text, words) => {
  expect(read(transformIngredients(text, set))).toBe(words)
})

test.each(['', ' , ', undefined])('A text like "%s" has no words for staff', text => {
  expect(transformIngredients(text, set)).toBeUndefined()
  expect(transformIngredients(text)).toBeUndefined()
})
