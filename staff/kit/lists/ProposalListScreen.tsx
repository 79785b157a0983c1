import type { Paging } from '#/app/store/pagedList'
import type { PageRequest } from '#/app/store/pagedSteps'
import type { EmployeeProduct } from '#/staff/kit/employeeProduct'
import { ListScreen } from './ListScreen'
import { ProductListItem } from './ProductListItem'
import { useOpenProduct } from './useOpenProduct'

interface Props {
  queue: Paging & { products: EmployeeProduct[] }
  load: (request: PageRequest) => void
  open: (product: EmployeeProduct) => void
}

/** Products for which shoppers have sent photos. */
export function ProposalListScreen({ queue, load, open }: Props) {
  const { openProduct, isOpening } = useOpenProduct(open)

  return (
    <ListScreen
      items={queue.products}
      paging={queue}
      load={load}
      opening="never"
      renderItem={product => <ProductListItem item={product} handlePress={openProduct} withPicture={false} />}
      emptyText="No Products found."
      isBusy={isOpening}
    />
  )
}
