import { type Id, isSameId } from '#/app/ids'
import { IngredientsStatus } from '#/app/statuses'

/** A text in which each recognised ingredient stands between "<*" id ">" and "<" id "*>". */
export type IngredientMarkup = string

/** An ingredient of the dictionary that was recognised in a text. */
export interface IngredientSetEntry {
  id: Id
  /** The id in the marks of the text. */
  highlighterId: Id
  name: string
  displayName: string
  approvalStatus: IngredientsStatus
  description?: string
  isPattern?: boolean
  isUserAllergen?: boolean
  /** Not empty when it holds something that the user is allergic to. */
  allergensList?: unknown[]
}

/** One word of an ingredient text, as it is drawn. */
export interface IngredientWord {
  name: string
  approvalStatus: IngredientsStatus
  /** `highlighterId` of the entry that decides the status. */
  id?: Id
  /** All words of a recognised ingredient, given with its first one. */
  ingredient?: string
  hasAllergen: boolean
  withComa: boolean
  noSpace: boolean
  notApprovedSpace: boolean
  notIdealSpace: boolean
  /** The rest of a word that was cut where a highlight ends, as the "s" of "Sugars". */
  isWordEnd?: boolean
}

/** In the name of an ingredient: any words up to the next comma or bracket. */
export const WILDCARD = '<*>'

/** Some words of a text, and the ingredients that they name. */
export interface Passage {
  text: string
  ids: Id[]
}

const MARKED_PASSAGE = /<\*([^>]+)>.*?<\1\*>/gi
const MARK = /<\*[^>]+>|<[^<]+?\*>/g
const MARK_ID = /<\*?(\w+)\*?>/g

const readMarks = (marked: string): Passage => ({
  text: marked.replace(MARK, ''),
  ids: Array.from(marked.matchAll(MARK_ID), ([, id = '']) => id),
})

export const parseIngredientMarkup = (text?: IngredientMarkup | null, set?: IngredientSetEntry[]) =>
  readWords(text ?? '', set ?? [], MARKED_PASSAGE, readMarks)

/** Cuts a text into words. What `passages` matches is read as ingredients, the rest as plain text. */
export function readWords(
  text: string,
  set: IngredientSetEntry[],
  passages: RegExp,
  readPassage: (match: string) => Passage,
): IngredientWord[] {
  const words: IngredientWord[] = []
  let end = 0
  for (const { 0: match, index } of text.matchAll(passages)) {
    addWords(words, { text: text.slice(end, index), ids: [] }, set)
    addWords(words, readPassage(match), set)
    end = index + match.length
  }
  addWords(words, { text: text.slice(end), ids: [] }, set)
  return joinWords(words)
}

/** Adds the words of a passage, and its commas as words of their own. Those that white space follows get a space. */
function addWords(words: IngredientWord[], { text, ids }: Passage, set: IngredientSetEntry[]) {
  const pieces = text.match(/\s+|,|[^\s,]+/g) ?? []
  const isWord = (piece: string) => /[^\s,]/.test(piece)
  const firstWord = pieces.findIndex(isWord)
  const lastWord = pieces.findLastIndex(isWord)
  const { hasAllergen, ...verdict } = judge(set, ids)

  pieces.forEach((name, index) => {
    const previous = words.at(-1)
    if (name.trim() === '') {
      if (previous) previous.noSpace = false
      return
    }
    const isWordEnd =
      previous?.noSpace && /[\p{L}\p{N}]$/u.test(previous.name) && /^['’\p{L}\p{N}]/u.test(name)
    if (isWordEnd && verdict.id === undefined && previous.approvalStatus === verdict.approvalStatus) {
      // No highlight ends here, so the word stays whole, and an allergen's mark comes after it.
      previous.name += name
      return
    }
    words.push({
      ...verdict,
      name,
      ingredient: verdict.id !== undefined && index === firstWord ? text.trim() : undefined,
      hasAllergen: hasAllergen && index === lastWord,
      withComa: false,
      noSpace: true,
      notApprovedSpace: false,
      notIdealSpace: false,
      isWordEnd,
    })
  })
}

/** The worst status among the ingredients, and the last ingredient that has it. */
function judge(set: IngredientSetEntry[], ids: Id[]) {
  const named = set.filter(({ highlighterId }) => ids.some(id => isSameId(id, highlighterId)))
  const findLast = (status: IngredientsStatus) => named.findLast(entry => entry.approvalStatus === status)
  const worst = findLast(IngredientsStatus.notDudovAdizivad) ?? findLast(IngredientsStatus.notIdeal)
  return {
    approvalStatus: worst?.approvalStatus ?? IngredientsStatus.isApproved,
    id: (worst ?? named[0])?.highlighterId,
    hasAllergen: named.some(({ allergensList }) => allergensList?.length),
  }
}

/** Says what is drawn between each word and the next, and drops the commas. */
const joinWords = (words: IngredientWord[]) =>
  words.flatMap((word, index) => {
    if (word.name === ',') return []
    const next = words[index + 1]
    if (!next || word.name === '(' || next.name === ')' || next.name === '.')
      return { ...word, noSpace: true }

    const withComa = next.name === ','
    // The highlight runs on through an ingredient of several words.
    const spaceStatus = next.approvalStatus === word.approvalStatus ? word.approvalStatus : undefined
    return {
      ...word,
      withComa,
      noSpace: word.noSpace && !withComa,
      notApprovedSpace: spaceStatus === IngredientsStatus.notDudovAdizivad,
      notIdealSpace: spaceStatus === IngredientsStatus.notIdeal,
    }
  })
