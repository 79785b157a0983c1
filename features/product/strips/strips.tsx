import type { CatalogProduct } from '#/features/product/catalogProduct'

interface AlternativesProps {
  shouldAlternativesShown: boolean
  product: CatalogProduct
  onProductDetails: (product: CatalogProduct) => void
}

export const AlternativesRelatedProducts = (_props: AlternativesProps) => null

interface MoreProps {
  approvalStatus?: string
  productId: string
  categoryId?: string
  relatedProducts?: CatalogProduct[]
  handleOpenAuthModal: () => void
  onProductDetails: (product: CatalogProduct) => void
  isRelatedProductsFetching: boolean
  isApprovedOnly?: boolean
}

export const MoreTovinProducts = (_props: MoreProps) => null

export const MoreTALists = (_props: { location?: string }) => null

export const ProductClaimsLabels = (_props: { claims?: string; labels?: string }) => null
