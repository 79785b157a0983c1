import type { NativeStackHeaderProps } from '@react-navigation/native-stack'
import type { Screens } from '#/app/navigation/screens'
import { Fonts } from '#/app/theme'
import { CustomHeader } from '#/ui/CustomHeader'
import { titled } from '#/ui/titled'
import { EditBrandScreen } from './brands/editor/EditBrandScreen'
import { FeaturedBrandsScreen } from './brands/FeaturedBrandsScreen'
import { PriorityBrandsScreen } from './brands/PriorityBrandsScreen'
import { BrandSearchScreen } from './brands/search/BrandSearchScreen'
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
import { PollScreen } from './questions/PollScreen'
import { PollsScreen } from './questions/PollsScreen'
import { QuestionScreen } from './questions/QuestionScreen'
import { QuestionsScreen } from './questions/QuestionsScreen'
import type { CurationRoutes } from './routes'

const PromotionsHeader = ({ navigation }: NativeStackHeaderProps) => (
  <CustomHeader title="Promotions" titleStyle={{ fontWeight: Fonts.weight.bold }}>
    <HeaderRightButton navigation={navigation} title="Add" destination="EditPromotion" />
  </CustomHeader>
)

/** Screens for the stack of the profile tab. */
export const curationScreens: Screens<CurationRoutes> = {
  MarketingPanel: { getComponent: () => MarketingPanel, options: titled('Marketing') },
  TAListsItems: { getComponent: () => TAListsScreen },
  EditTAList: { getComponent: () => EditTAListScreen },
  CategorizedTAListsItems: { getComponent: () => CategorizedTAListsScreen },
  EditCategorizedTAList: { getComponent: () => EditCategorizedTAListScreen },
  EditSubList: { getComponent: () => EditSublistScreen },
  BrandSearch: { getComponent: () => BrandSearchScreen },
  EditBrand: { getComponent: () => EditBrandScreen },
  FeaturedBrands: { getComponent: () => FeaturedBrandsScreen },
  PriorityBrands: { getComponent: () => PriorityBrandsScreen },
  Promotions: {
    getComponent: () => PromotionsScreen,
    options: { headerShown: true, header: PromotionsHeader },
  },
  EditPromotion: { getComponent: () => EditPromotionScreen },
  SellableProducts: { getComponent: () => SellableProductsScreen },
  EditSellableProduct: { getComponent: () => EditSellableProductScreen },
  EditSpotlightBrand: { getComponent: () => EditSpotlightBrandScreen },
  WeeklyPolls: { getComponent: () => PollsScreen },
  WeeklyPollDetails: { getComponent: () => PollScreen },
  OnBoardingQuestions: { getComponent: () => QuestionsScreen },
  OnBoardingQuestionDetails: { getComponent: () => QuestionScreen },
}
