import type { NativeStackHeaderProps } from '@react-navigation/native-stack'
import type { Screens } from '#/app/navigation/createStack'
import { unbuilt } from '#/app/navigation/UnbuiltScreen'
import { CustomHeader } from '#/ui/CustomHeader'
import { titled } from '#/ui/titled'
import { CategorizedTAListsScreen } from './categorized/CategorizedTAListsScreen'
import { EditCategorizedTAListScreen } from './categorized/EditCategorizedTAListScreen'
import { EditSublistScreen } from './categorized/EditSublistScreen'
import { EditPromotionScreen } from './deals/EditPromotionScreen'
import { EditSellableProductScreen } from './deals/EditSellableProductScreen'
import { EditSpotlightBrandScreen } from './deals/EditSpotlightBrandScreen'
import { PromotionsScreen } from './deals/PromotionsScreen'
import { SellableProductsScreen } from './deals/SellableProductsScreen'
import { HeaderRightButton } from './HeaderRightButton'
import { EditTAListScreen } from './lists/EditTAListScreen'
import { TAListsScreen } from './lists/TAListsScreen'
import { MarketingPanel } from './MarketingPanel'
import type { CurationRoutes } from './routes'

const PromotionsHeader = ({ navigation }: NativeStackHeaderProps) => (
  <CustomHeader title="Promotions">
    <HeaderRightButton navigation={navigation} title="Add" destination="EditPromotion" />
  </CustomHeader>
)

/** For the stack of the profile tab. */
export const curationScreens: Screens<CurationRoutes> = {
  MarketingPanel: { getComponent: () => MarketingPanel, options: titled('Marketing') },
  TAListsItems: { getComponent: () => TAListsScreen },
  EditTAList: { getComponent: () => EditTAListScreen },
  CategorizedTAListsItems: { getComponent: () => CategorizedTAListsScreen },
  EditCategorizedTAList: { getComponent: () => EditCategorizedTAListScreen },
  EditSubList: { getComponent: () => EditSublistScreen },
  BrandSearch: unbuilt,
  EditBrand: unbuilt,
  FeaturedBrands: unbuilt,
  PriorityBrands: unbuilt,
  Promotions: {
    getComponent: () => PromotionsScreen,
    options: { headerShown: true, header: PromotionsHeader },
  },
  EditPromotion: { getComponent: () => EditPromotionScreen },
  SellableProducts: { getComponent: () => SellableProductsScreen },
  EditSellableProduct: { getComponent: () => EditSellableProductScreen },
  EditSpotlightBrand: { getComponent: () => EditSpotlightBrandScreen },
  WeeklyPolls: unbuilt,
  WeeklyPollDetails: unbuilt,
  OnBoardingQuestions: unbuilt,
  OnBoardingQuestionDetails: unbuilt,
}
