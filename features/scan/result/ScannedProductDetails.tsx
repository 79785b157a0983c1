import { StyleSheet, View } from 'react-native'
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated'
import { useLayoutAnimation } from '#/app/layoutAnimation'
import { useOnComponentDidMount } from '#/app/lifecycle'
import { rootSelectors } from '#/app/store/selectors'
import { useAppDispatch, useAppSelector } from '#/app/store/useAppSelector'
import { taListsRequest } from '#/features/explore/lists/taLists'
import type { CatalogProduct } from '#/features/product/catalogProduct'
import { ApprovalExceptions, ApprovalStatusText } from '#/features/product/ingredients/ApprovalExceptions'
import { IngredientsView } from '#/features/product/ingredients/IngredientsView'
import { ProductIngredients } from '#/features/product/ingredients/ProductIngredients'
import { Tooltip } from '#/features/product/ingredients/Tooltip'
import { useTooltip } from '#/features/product/ingredients/useTooltip'
import { Disclaimer } from '#/features/product/page/Disclaimer'
import { ReportIssueButton } from '#/features/product/page/ReportIssueButton'
import { useAllergenLabel } from '#/features/product/page/useAllergenLabel'
import { BuyNowButtons } from '#/features/product/shops/BuyNowButtons'
import { MoreTALists } from '#/features/product/strips/MoreTALists'
import { ProductClaimsLabels } from '#/features/product/strips/ProductClaimsLabels'
import { AlternativesRelatedProducts, MoreTovinProducts } from '#/features/product/strips/ProductStrips'
import { useOpenRelatedProduct } from '#/features/product/strips/useOpenRelatedProduct'
import { BOTTOM_SHEET_PREOPEN_POSITION } from '#/features/scan/scanner/layout'
import { BackdropGradientWrapper } from '#/ui/BackdropGradientWrapper'
import { useSignUpPrompt } from '#/ui/useSignUpPrompt'

/** Nothing shows before the sheet's top edge has been pulled up to here. */
export const DETAILS_START = Math.max(BOTTOM_SHEET_PREOPEN_POSITION - 50, 1)

interface Props {
  product: CatalogProduct
  animatedCallback: SharedValue<number>
  /** Called when something in here gets the keyboard focus. */
  onFocus: () => void
}

/** Why the product has its verdict, and what to buy instead. It appears as the sheet is pulled up. */
export function ScannedProductDetails({ product, animatedCallback, onFocus }: Props) {
  const { id, approvalStatus, categories, isSellable, isAmazonSellable } = product
  const isRelatedProductsFetching = useAppSelector(state => state.activeProduct.isRelatedProductsFetching)
  useLayoutAnimation(isRelatedProductsFetching)
  const { shouldAlternativesShown, handleShowAllergenLabel } = useAllergenLabel(product.upc)
  const { handleOpenTooltip, tooltip } = useTooltip()
  const { askForFavorites, signUpPrompt } = useSignUpPrompt('pdpScanRelated')
  const onProductDetails = useOpenRelatedProduct()
  const dispatch = useAppDispatch()
  const hasTaLists = useAppSelector(state => rootSelectors.getTAList(state).taLists.length > 0)
  useOnComponentDidMount(() => {
    if (!hasTaLists) dispatch(taListsRequest({ isActive: true }))
  })
  // Looser than the product page on purpose: a marked text is enough, whatever the category.
  const hasTwoLists = Boolean(product.processedActiveIngredientsV2 || product.processedInactiveIngredientsV2)

  const fade = useAnimatedStyle(() => {
    const opacity = interpolate(animatedCallback.get(), [0, DETAILS_START], [1, 0], Extrapolation.CLAMP)
    return { opacity, pointerEvents: opacity === 0 ? 'none' : 'auto' }
  })

  return (
    <Animated.View onFocus={onFocus} style={[styles.content, fade]}>
      <BackdropGradientWrapper approvalStatus={approvalStatus} containerStyle={styles.verdict}>
        <ApprovalStatusText approvalStatus={approvalStatus} />
        <BuyNowButtons {...product} />
        <ProductIngredients
          product={product}
          handleOpenTooltip={handleOpenTooltip}
          isActiveInactiveIngredientsShouldShown={hasTwoLists}
          shouldAlternativesShown={shouldAlternativesShown}
          handleShowAllergenLabel={handleShowAllergenLabel}
        />
        <ProductClaimsLabels product={product} />
      </BackdropGradientWrapper>
      <ReportIssueButton product={product} from="scan" />
      <View style={styles.contains}>
        <IngredientsView
          ingredients={product.containsClause}
          label="Contains"
          ingredientsSet={[]}
          openTooltip={handleOpenTooltip}
          withBorder
        />
      </View>
      <ApprovalExceptions product={product} isActiveInactiveIngredientsShouldShown={hasTwoLists} />
      <AlternativesRelatedProducts
        shouldAlternativesShown={shouldAlternativesShown}
        product={product}
        onProductDetails={onProductDetails}
      />
      <MoreTovinProducts
        approvalStatus={approvalStatus}
        productId={id}
        categoryId={categories[0]?.id}
        relatedProducts={product.relatedProducts}
        isRelatedProductsFetching={isRelatedProductsFetching}
        handleOpenAuthModal={askForFavorites}
        onProductDetails={onProductDetails}
        isApprovedOnly
      />
      <MoreTALists location="scan-pdp" />
      <Disclaimer isSellable={isSellable} isAmazonSellable={isAmazonSellable} />

      <Tooltip {...tooltip} />
      {signUpPrompt}
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  content: { marginTop: 38 },
  verdict: { paddingBottom: 16 },
  contains: { marginHorizontal: 24, marginBottom: 8 },
})
