import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import { useRef, useState } from 'react'
import { CATEGORY_IDS } from '#/app/constants'
import { TovinStatusReview } from '#/app/statuses'
import type { CatalogProduct } from '#/features/product/catalogProduct'
import { useOpenRelatedProduct } from '#/features/product/strips/useOpenRelatedProduct'
import { useSignUpPrompt } from '#/ui/useSignUpPrompt'
import { useAllergenLabel } from './useAllergenLabel'
import { useFetchProduct } from './useFetchProduct'

/** Only products of these categories tell active from inactive ingredients. */
const ALLOWED_ACTIVE_INACTIVE_INGREDIENTS_CATEGORIES = [
  CATEGORY_IDS.Supplements,
  CATEGORY_IDS['Oral Hygiene'],
  CATEGORY_IDS['Pet Food'],
  CATEGORY_IDS['Personal Care'],
  CATEGORY_IDS.Household,
]
/** Brand names and their ids. Nobody reports an issue with the maker's own products. */
const RESTRICTED_ISSUE_REPORT_BRANDS = { Savorine: '139022' }

/** Stricter than the scanner on purpose: the category must also tell active from inactive ingredients. */
const hasTwoLists = (product: CatalogProduct) =>
  Boolean(product.activeIngredients || product.inactiveIngredients) &&
  // Without their marked texts the two lists would be empty.
  Boolean(product.processedActiveIngredientsV2 || product.processedInactiveIngredientsV2) &&
  ALLOWED_ACTIVE_INACTIVE_INGREDIENTS_CATEGORIES.includes(String(product.categories[0]?.id))

const isReportable = ({ brand, approvalStatus, mediumImage }: CatalogProduct) =>
  !Object.hasOwn(RESTRICTED_ISSUE_REPORT_BRANDS, brand.name) &&
  approvalStatus !== TovinStatusReview.underReview &&
  Boolean(mediumImage)

export function useProductDetails(id: string) {
  const loads = useFetchProduct(id)
  const { product } = loads
  const productFavoritesModalRef = useRef<BottomSheetModal>(null)
  const [shop, setShop] = useState({ link: '', isOpen: false })
  const [isFullWidth, setIsFullWidth] = useState(false)

  return {
    ...loads,
    ...useAllergenLabel(product.upc),
    ...useSignUpPrompt('pdp'),
    isActiveInactiveIngredientsShouldShown: hasTwoLists(product),
    shouldHideReportIssueButton: !isReportable(product),

    productFavoritesModalRef,
    handleOpenFavoritesModal: () => productFavoritesModalRef.current?.present(),

    shop,
    openShop: (link: string) => setShop({ link, isOpen: true }),
    closeShop: () => setShop({ ...shop, isOpen: false }),

    isFullWidth,
    toggleFullWidthImage: () => setIsFullWidth(isShown => !isShown),

    onProductDetails: useOpenRelatedProduct(),
  }
}
