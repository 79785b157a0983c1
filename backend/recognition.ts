import { WILDCARD } from '#/features/product/ingredients/ingredientMarkup'
import type { Ingredient } from './records/types'

const escapeName = (text: string) => text.replace(/[^\w\s]/g, '\\$&')

const createPhrase = (name: string) =>
  new RegExp(`(?<!\\w)${name.split(WILDCARD).map(escapeName).join('[^,()<]*[^,()<\\s]')}`, 'gi')

/** Finds the dictionary's ingredients in any text. The longer of two names wins: coconut milk is no milk. */
export const createRecognizer = (dictionary: Ingredient[]) => {
  const phrases = dictionary
    .filter(({ name }) => name.includes(WILDCARD))
    .map(ingredient => ({ ingredient, phrase: createPhrase(ingredient.name) }))
  const named = new Map(dictionary.map(ingredient => [ingredient.name.toLowerCase(), ingredient]))
  // In this order a longer name comes before the shorter one that it begins with.
  const names = [...named.keys()].sort().reverse().map(escapeName)
  const anyName = new RegExp(`(?<!\\w)(${names.join('|')})(?=s?(?!\\w))`, 'gi')

  /** The text with each ingredient between "<*" id ">" and "<" id "*>", and what was found in it. */
  return (text: string) => {
    const found = new Set<Ingredient>()
    const mark = (words: string, ingredient?: Ingredient) => {
      if (!ingredient) return words
      found.add(ingredient)
      return `<*${ingredient.id}>${words}<${ingredient.id}*>`
    }
    let marked = text
    for (const { ingredient, phrase } of phrases)
      marked = marked.replace(phrase, words => mark(words, ingredient))
    marked = marked.replace(anyName, words => mark(words, named.get(words.toLowerCase())))
    return { marked, found: [...found] }
  }
}
