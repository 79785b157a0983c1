import type { ReactElement, ReactNode } from 'react'
import type { Id } from '#/features/lists/records'

interface Props<Item> {
  items: Item[]
  /** Rows are lifted by a long press. The dragged one is told so. */
  renderItem: (item: Item, isDragged: boolean) => ReactNode
  /** All items in their new order. Not called for a row that is dropped where it was. */
  onReorder: (items: Item[]) => void
  /** Off where the order means nothing, as among search results. */
  isReorderable?: boolean
  /** They scroll with the rows. */
  header?: ReactElement
  footer?: ReactElement
  /** Stands in place of the rows when there are none. It can be pulled too. */
  empty?: ReactElement
  onRefresh?: () => void
  isRefreshing?: boolean
  /** The end comes into view. */
  onEndReached?: () => void
}

/** A list whose order staff change by dragging. */
export const ReorderList = <Item extends { id: Id }>(_props: Props<Item>) => null
