import type { Id } from '#/features/lists/records'

interface Props {
  productId: Id
  title?: string
  light?: boolean
}

/** Who has edited the product last. It is asked for once the block has come into view. */
export const RecentEditors = (_props: Props) => null
