import { queryOf } from '#/app/api/endpointSchema'
import { succeeded } from '#/app/api/replies'
import { DEFAULT_CATEGORY } from '#/app/constants'
import { rootSelectors } from '#/app/store/selectors'
import { useAppSelector } from '#/app/store/useAppSelector'
import { endpointByRole } from '#/staff/kit/endpointByRole'
import { tellBriefly } from '#/staff/kit/failures'
import { sendWrite } from '#/staff/kit/sendWrite'
import { useOnePress } from '#/ui/useOnePress'
import { type DictionaryIngredient, dropEntry } from './dictionaryIngredient'
import type { Changes } from './edits'
import type { CardView } from './useDictionary'

interface Card {
  onChange: (change: (current: DictionaryIngredient) => Changes) => void
  setView: (view: Partial<CardView>) => void
}

/** Deletes at once, on the server, what an ingredient says for one category. */
export const useDeleteEntry = (
  { id }: DictionaryIngredient,
  categoryId: string,
  { onChange, setView }: Card,
) => {
  const profile = useAppSelector(rootSelectors.getProfile)
  const once = useOnePress()

  return once(async () => {
    const endpoint = endpointByRole(profile, 'ingredient/category/delete', 'admin', 'promoteddataentry')
    const isDeleted = await sendWrite({
      endpoint: endpoint.withParams(queryOf({ ingredientId: id, categoryId })),
      method: 'DELETE',
      namesJson: true,
      judge: succeeded,
      tell: tellBriefly,
    })
    if (!isDeleted) return
    onChange(current => dropEntry(current, categoryId))
    setView({ categoryId: DEFAULT_CATEGORY.id })
  })
}
