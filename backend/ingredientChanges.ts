import { IngredientsStatus } from '#/app/statuses'
import { demand, demandById, refuseIf, update } from './changes'
import { contentsOf } from './products'
import { createRecognizer } from './recognition'
import { UNSORTED_ID } from './records/categories'
import type { Records } from './records/createRecords'
import { createVerdict, verdictCategoryIds, verdictOn } from './records/ingredients'
import { judge } from './records/products'
import type { Ingredient, Verdict } from './records/types'

/** The verdict on an ingredient where no category has one of its own. */
const generalVerdict = (ingredient: Ingredient): Verdict => ({
  ...verdictOn(ingredient, UNSORTED_ID),
  categoryId: UNSORTED_ID,
})

const isGeneral = ({ categoryId }: Verdict) => categoryId === UNSORTED_ID

/** An ingredient as its picker shows it. */
export const describeIngredient = (ingredient: Ingredient) => {
  const { approvalStatus, description } = generalVerdict(ingredient)
  const { id, name, displayName } = ingredient
  return { id, name, displayName, description, approvalStatus }
}

/** An ingredient as its editor shows it: a display name of its own or none, and its categories apart. */
export const describeEntry = (ingredient: Ingredient) => {
  const { categoryId: _, ...verdict } = generalVerdict(ingredient)
  const { id, name, displayName, verdicts } = ingredient
  return {
    id,
    name,
    displayName: displayName === name ? '' : displayName,
    ...verdict,
    ingredientCategoryInfoList: verdicts.filter(entry => !isGeneral(entry)),
  }
}

const sampleVerdict = {
  approvalStatus: '',
  description: '',
  isPattern: false,
  antiPattern: '',
  allergenAntiPattern: '',
  useInTaAlgorithm: false,
}

/** The last field is spelled differently in a category, because the editor sends it that way. */
export const sampleEntry = {
  id: '',
  name: '',
  displayName: '',
  ...sampleVerdict,
  usePatriallyInTaAlgorithm: false,
  ingredientCategoryInfoList: [{ categoryId: '', ...sampleVerdict, usePartiallyInTaAlgorithm: false }],
}

type Gaps<Fields> = { [Name in keyof Fields]: Fields[Name] | undefined }
type CategoryChange = Gaps<(typeof sampleEntry.ingredientCategoryInfoList)[0]>
export type EntryChange = Gaps<Omit<typeof sampleEntry, 'ingredientCategoryInfoList'>> & {
  ingredientCategoryInfoList: CategoryChange[] | undefined
}

const readStatus = (text: string | undefined) => {
  const status = Object.values(IngredientsStatus).find(known => known === text)
  return text === undefined ? undefined : demand(status, 'Unknown status')
}

const readCategory = ({ usePartiallyInTaAlgorithm, ...entry }: CategoryChange) => {
  const categoryId = verdictCategoryIds.find(id => id === entry.categoryId && id !== UNSORTED_ID)
  return {
    ...entry,
    categoryId: demand(categoryId, 'Category not found'),
    approvalStatus: readStatus(entry.approvalStatus),
    usePatriallyInTaAlgorithm: usePartiallyInTaAlgorithm,
  }
}

/** Two ingredients of one name could not be told apart on a package. */
const checkNames = ({ ingredients }: Records, changes: EntryChange[]) => {
  const renamed = new Map(changes.map(({ id, name }) => [id, name]))
  const added = changes.flatMap(({ id, name }) => (id ? [] : (name ?? '')))
  const names = [...ingredients.map(({ id, name }) => renamed.get(id) ?? name), ...added]
  const uses = new Map<string, number>()
  for (const name of names) {
    const key = name.trim().toLowerCase()
    uses.set(key, (uses.get(key) ?? 0) + 1)
  }
  for (const { id, name } of changes) {
    refuseIf(id ? name?.trim() === '' : !name?.trim(), 'Please specify the name of ingredient!')
    const isTaken = name !== undefined && (uses.get(name.trim().toLowerCase()) ?? 0) > 1
    refuseIf(isTaken, `The name "${name?.trim()}" is already in use`)
  }
}

/** Carries out all changes or none. An ingredient without an id is new. */
export const saveIngredients = (records: Records, changes: EntryChange[]) => {
  checkNames(records, changes)
  const steps = changes.map(({ id, name, displayName, ingredientCategoryInfoList, ...general }) => {
    const known = id && demandById(records.ingredients, id, 'Ingredient not found')
    const ingredient: Ingredient = known || {
      id: String(records.nextId()),
      name: '',
      displayName: '',
      verdicts: [createVerdict()],
    }
    const verdictChanges = { ...general, approvalStatus: readStatus(general.approvalStatus) }
    const categoryChanges = ingredientCategoryInfoList?.map(readCategory)
    return () => {
      if (known) records.changedIngredients.push(structuredClone(known))
      records.changedIngredients.push(ingredient)
      if (!known) records.ingredients.push(ingredient)

      const shownName = displayName?.trim() ?? describeEntry(ingredient).displayName
      ingredient.name = name?.trim() ?? ingredient.name
      ingredient.displayName = shownName || ingredient.name

      const { verdicts } = ingredient
      const changesGeneral = Object.values(verdictChanges).some(value => value !== undefined)
      const first = changesGeneral
        ? [update(generalVerdict(ingredient), verdictChanges)]
        : verdicts.filter(isGeneral)
      const others = categoryChanges?.map(change => {
        const stored = verdicts.find(({ categoryId }) => categoryId === change.categoryId)
        return update(stored ?? createVerdict(), change)
      })
      ingredient.verdicts = [...first, ...(others ?? verdicts.filter(entry => !isGeneral(entry)))]
    }
  })
  for (const apply of steps) apply()
  records.ingredients.sort((one, other) => one.name.localeCompare(other.name))
}

/**
 * Deletes what an ingredient says for one category, which then follows the general verdict. Somebody else may have done
 * so already.
 */
export const removeCategory = (records: Records, ingredientId: unknown, categoryId: unknown) => {
  const ingredient = demandById(records.ingredients, ingredientId, 'Ingredient not found')
  const others = ingredient.verdicts.filter(entry => !isGeneral(entry) && entry.categoryId !== categoryId)
  records.changedIngredients.push(ingredient)
  ingredient.verdicts = [generalVerdict(ingredient), ...others]
}

/** Judges products with changed ingredients again, except where staff have decided themselves. */
export const judgeChanged = (records: Records) => {
  const { changedIngredients, ingredients, products, categories } = records
  if (changedIngredients.length === 0) return
  const findChanged = createRecognizer(changedIngredients)
  const recognize = createRecognizer(ingredients)
  for (const product of products) {
    if (!product.isJudgedByIngredients || product.isExceptional) continue
    const contents = contentsOf(product)
    if (findChanged(contents).found.length === 0) continue
    const { found } = recognize(contents)
    const aisleId = categories.find(({ id }) => id === product.categoryId)?.parentId
    const judgement = judge(found, aisleId)
    if (found.length > 0 && judgement.approvalStatus !== product.approvalStatus)
      Object.assign(product, judgement)
  }
  records.changedIngredients = []
}
