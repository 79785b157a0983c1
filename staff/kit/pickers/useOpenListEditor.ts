import type { Id } from '#/app/ids'
import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import { rootSelectors } from '#/app/store/selectors'
import { useAppSelector } from '#/app/store/useAppSelector'
import type { CategorizedTaList } from '#/features/explore/lists/categorizedTaLists'
import type { TaList } from '#/features/explore/lists/taLists'
import { useOpenRecord } from '#/staff/kit/lists/useOpenRecord'
import { type Retailer, readList } from './curatedLists'

const editors = { taList: 'EditTAList', categorizedTaList: 'EditCategorizedTAList' } as const

/** Opens a curated list in its editor, which takes the whole record and the shops that can deliver what is on it. */
export const useOpenListEditor = (kind: keyof typeof editors, instacartRetailers?: Retailer[]) => {
  const navigation = useAppNavigation<'EditTAList'>()
  const profile = useAppSelector(rootSelectors.getProfile)

  return useOpenRecord(
    (id: Id) => readList<TaList | CategorizedTaList>(profile, kind, id),
    item => {
      // Opened from a product, the editor doesn't know the other shops, and only shows the list's own one.
      const ownRetailer = item.instacartRetailer ? [item.instacartRetailer] : []
      navigation.navigate(editors[kind], { item, instacartRetailers: instacartRetailers ?? ownRetailer })
    },
  )
}
