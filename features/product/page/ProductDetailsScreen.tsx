import type { RouteProp } from '@react-navigation/native'
import { Platform, ScrollView, StyleSheet } from 'react-native'
import { useOnComponentDidMount } from '#/app/lifecycle'
import { useAppDispatch } from '#/app/store/useAppSelector'
import { Colors } from '#/app/theme'
import { taListsRequest } from '#/features/explore/lists/taLists'
import { ApprovalExceptions, ApprovalStatusText } from '#/features/product/ingredients/ApprovalExceptions'
import { IngredientsView } from '#/features/product/ingredients/IngredientsView'
import { ProductIngredients } from '#/features/product/ingredients/ProductIngredients'
import { Tooltip } from '#/features/product/ingredients/Tooltip'
import { useTooltip } from '#/features/product/ingredients/useTooltip'
import { ProductFavoritesModal } from '#/features/product/lists/ProductFavoritesModal'
import type { ProductRoutes } from '#/features/product/routes'
import { BuyNowButtons } from '#/features/product/shops/BuyNowButtons'
import { ExternalLinkBottomSheet } from '#/features/product/shops/ExternalLinkBottomSheet'
import { MoreTALists } from '#/features/product/strips/MoreTALists'
import { ProductClaimsLabels } from '#/features/product/strips/ProductClaimsLabels'
import { AlternativesRelatedProducts, MoreTovinProducts } from '#/features/product/strips/ProductStrips'
import { BackdropGradientWrapper } from '#/ui/BackdropGradientWrapper'
import { BaseStyle } from '#/ui/BaseStyle'
import { Failure } from '#/ui/Failure'
import { GoBackButton } from '#/ui/GoBackButton'
import { Loader } from '#/ui/Loader'
import { Disclaimer } from './Disclaimer'
import { FullImageWithZoom } from './FullImageWithZoom'
import { ProductTopContent } from './ProductTopContent'
import { ReportIssueButton } from './ReportIssueButton'
import { useProductDetails } from './useProductDetails'

interface Props {
  route: RouteProp<ProductRoutes, 'ProductDetails'>
}

/** A related product opens in the same screen. With the key, nothing of the last one stays. */
export function ProductDetailsScreen({ route: { params } }: Props) {
  const dispatch = useAppDispatch()
  useOnComponentDidMount(() => dispatch(taListsRequest({ isActive: true })))
  return <ProductPage key={params.id} id={params.id} />
}

function ProductPage({ id }: { id: string }) {
  const page = useProductDetails(id)
  const { product, isActiveInactiveIngredientsShouldShown, shouldAlternativesShown } = page
  const { approvalStatus, isSellable, isAmazonSellable, sellableLink, amazonSellableLink } = product
  const { handleOpenTooltip, tooltip } = useTooltip()

  return (
    <BaseStyle shouldShowNoConnectionModal={false} style={styles.screen}>
      {page.isProductFetching ? (
        <Loader />
      ) : page.hasFailed ? (
        <BaseStyle safeEdges={['top']} style={styles.screen}>
          <GoBackButton style={styles.back} />
          <Failure retry={page.load} />
        </BaseStyle>
      ) : (
        <>
          <ScrollView showsVerticalScrollIndicator={false} overScrollMode="never">
            <ProductTopContent
              product={product}
              handleOpenFavoritesModal={page.handleOpenFavoritesModal}
              handleOpenAuthModal={page.askForFavorites}
              toggleFullWidthImage={page.toggleFullWidthImage}
            />
            <BackdropGradientWrapper approvalStatus={approvalStatus} containerStyle={styles.verdict}>
              <ApprovalStatusText approvalStatus={approvalStatus} />
              <BuyNowButtons
                isSellable={isSellable}
                sellableLink={sellableLink}
                isAmazonSellable={isAmazonSellable}
                amazonSellableLink={amazonSellableLink}
                handleClick={CAN_SHOW_SHOPS ? page.openShop : undefined}
              />
              <ProductIngredients
                product={product}
                handleOpenTooltip={handleOpenTooltip}
                isActiveInactiveIngredientsShouldShown={isActiveInactiveIngredientsShouldShown}
                shouldAlternativesShown={shouldAlternativesShown}
                handleShowAllergenLabel={page.handleShowAllergenLabel}
              />
              <ProductClaimsLabels product={product} />
              <IngredientsView ingredients={product.containsClause} label="Contains" />
            </BackdropGradientWrapper>
            {!page.shouldHideReportIssueButton && <ReportIssueButton product={product} from="product" />}
            <ApprovalExceptions
              product={product}
              isActiveInactiveIngredientsShouldShown={isActiveInactiveIngredientsShouldShown}
            />
            <AlternativesRelatedProducts
              shouldAlternativesShown={shouldAlternativesShown}
              product={product}
              onProductDetails={page.onProductDetails}
            />
            <MoreTovinProducts
              approvalStatus={approvalStatus}
              productId={product.id}
              categoryId={product.categories[0]?.id}
              relatedProducts={page.relatedProducts}
              isRelatedProductsFetching={page.isRelatedProductsFetching}
              handleOpenAuthModal={page.askForFavorites}
              onProductDetails={page.onProductDetails}
            />
            <MoreTALists />
            <Disclaimer isSellable={isSellable} isAmazonSellable={isAmazonSellable} />
          </ScrollView>
          <Tooltip {...tooltip} />
        </>
      )}

      <FullImageWithZoom
        isVisible={page.isFullWidth}
        toggleFullWidthImage={page.toggleFullWidthImage}
        image={product.largeImage}
      />
      <ExternalLinkBottomSheet isVisible={page.shop.isOpen} link={page.shop.link} onClose={page.closeShop} />
      {page.signUpPrompt}
      <ProductFavoritesModal productId={id} productFavoritesModalRef={page.productFavoritesModalRef} />
    </BaseStyle>
  )
}

/** A browser leaves a shop that forbids frames blank, and the app cannot notice. */
const CAN_SHOW_SHOPS = Platform.OS !== 'web'

const styles = StyleSheet.create({
  screen: { paddingVertical: 0, paddingHorizontal: 0 },
  back: { marginTop: 8, marginLeft: 24, borderWidth: 1, borderColor: Colors.primaryBorder },
  verdict: { paddingBottom: 16 },
})
