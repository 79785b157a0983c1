import { rootSelectors } from '#/app/store/selectors'
import { useAction } from '#/app/store/useAction'
import { useAppSelector } from '#/app/store/useAppSelector'
import { taListsRequest } from '#/features/explore/lists/taLists'
import type { ProductDraft } from '#/staff/kit/editor/productDraft'
import { RelatedLists } from './RelatedLists'
import { useOpenListEditor } from './useOpenListEditor'

interface Props {
  value: ProductDraft['taLists']
  onChange: (taLists: ProductDraft['taLists']) => void
}

/** The curated lists that a product stands on. */
export function RelatedTaLists(props: Props) {
  const { taLists, isFetching } = useAppSelector(rootSelectors.getTAList)
  const request = useAction(taListsRequest)

  return (
    <RelatedLists
      {...props}
      title="Related TA Lists"
      opener={useOpenListEditor('taList')}
      picker={{ title: 'Add New TA Lists', lists: taLists, isFetching, load: () => request({}) }}
    />
  )
}
