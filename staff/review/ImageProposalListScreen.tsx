import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import { rootSelectors } from '#/app/store/selectors'
import { useAction } from '#/app/store/useAction'
import { useAppSelector } from '#/app/store/useAppSelector'
import { ListScreen } from '#/staff/kit/ListScreen'
import { ProductListItem } from '#/staff/kit/ProductListItem'
import { useOpenProduct } from '#/staff/kit/useOpenProduct'
import { imageProposalsActions } from './imageProposals'

/** Products for which shoppers have sent photos. */
export function ImageProposalListScreen() {
  const navigation = useAppNavigation<'ImageProposalList'>()
  const queue = useAppSelector(rootSelectors.getImageProposals)
  const { openProduct, isOpening } = useOpenProduct(product =>
    navigation.navigate('ImageProposalDetails', product),
  )

  return (
    <ListScreen
      items={queue.products}
      paging={queue}
      load={useAction(imageProposalsActions.request)}
      opening="never"
      renderItem={product => <ProductListItem item={product} handlePress={openProduct} withPicture={false} />}
      emptyText="No Products found."
      isBusy={isOpening}
    />
  )
}
