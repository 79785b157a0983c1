import type { CatalogProduct } from '#/features/product/catalogProduct'
import type { OpenTooltip } from './useTooltip'

interface Props {
  product: CatalogProduct
  handleOpenTooltip: OpenTooltip
  isActiveInactiveIngredientsShouldShown: boolean
}

/** Why a product has its status. */
export const ApprovalExceptions = (_props: Props) => null

export const ApprovalStatusText = (_props: { approvalStatus?: string }) => null
