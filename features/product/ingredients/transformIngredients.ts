import { type IngredientSetEntry, readWords, WILDCARD } from './ingredientMarkup'

const toPattern = (words: string) =>
  words
    .trim()
    .replace(/[\\^$.*+?()[\]{}|]/g, '\\$&')
    .replace(/\s+/g, '\\s+')

/** The name as a whole, also before the "s" of a plural. */
const namePattern = (name: string) => {
  const words = name.split(WILDCARD).map(toPattern).join('[^,()]*')
  return `(?<![\\p{L}\\p{N}])${words}(?=s?(?![\\p{L}\\p{N}]))`
}

/**
 * The words of a text as staff typed it, each in the colour of the ingredient whose name it belongs to.
 * Nothing for a text without words.
 */
export function transformIngredients(text?: string | null, set?: IngredientSetEntry[] | null) {
  const names = (set ?? [])
    .filter(({ name }) => name.replaceAll(WILDCARD, '').trim() !== '')
    // Of two names that begin alike the longer one counts.
    .sort((one, other) => other.name.length - one.name.length)
    .map(({ name, highlighterId }) => ({ highlighterId, pattern: namePattern(name) }))
  const anyName = new RegExp(names.map(({ pattern }) => pattern).join('|') || '(?!)', 'giu')

  const words = readWords(text ?? '', set ?? [], anyName, match => ({
    text: match,
    ids: names
      .filter(({ pattern }) => new RegExp(pattern, 'iu').test(match))
      .map(({ highlighterId }) => highlighterId),
  }))
  return words.length > 0 ? words : undefined
}
