import { nameChecks } from '#/staff/admin/dictionary/nameChecks'
import type { DictionaryIngredient } from './dictionaryIngredient'

export type Changes = Partial<DictionaryIngredient>

/** What has been changed since the last save, by the ingredient's id. */
export type Edits = Record<string, { record: DictionaryIngredient; changes: Changes }>

const merge = ({ record, changes }: Edits[string]) => ({ ...record, ...changes })

/** `change` gets the ingredient with all edits so far. */
export const addEdit = (
  edits: Edits,
  item: DictionaryIngredient,
  change: (current: DictionaryIngredient) => Changes,
): Edits => {
  const edit = edits[item.id] ?? { record: item, changes: {} }
  return { ...edits, [item.id]: { ...edit, changes: { ...edit.changes, ...change(merge(edit)) } } }
}

/** What nobody has edited stays the same object, so that its card isn't drawn anew. */
export const withEdits = (list: DictionaryIngredient[], edits: Edits) =>
  list.map(record => {
    const edit = edits[record.id]
    return edit ? merge({ record, changes: edit.changes }) : record
  })

/** Edited ingredients that are no longer listed, because another search has replaced them. */
export const editedOffList = (list: DictionaryIngredient[], edits: Edits) => {
  const listed = new Set(list.map(({ id }) => id))
  return Object.values(edits)
    .filter(({ record }) => !listed.has(record.id))
    .map(merge)
}

const names = nameChecks('ingredient')
const namesOf = (list: DictionaryIngredient[]) => list.map(({ name }) => name)

/** Says by toast what is wrong with the name of an ingredient on the list. */
export const checkName = (list: DictionaryIngredient[], typed: string) =>
  names.checkName(namesOf(list), typed)

export const checkNames = (list: DictionaryIngredient[]) =>
  names.checkUnique(namesOf(list)) && names.checkFilled(namesOf(list))
