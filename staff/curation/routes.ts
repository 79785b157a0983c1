import type { TaList } from '#/features/explore/lists/taLists'
import type { Promotion } from '#/features/explore/promotions/promotions'
import type { Id } from '#/features/lists/records'
import type { ListRecord, Retailer } from './lists/listForm'
import type { DialogLinks } from './useCuration'

interface OpenedList {
  /** None to create one. */
  item?: TaList
  instacartRetailers?: Retailer[]
  successModalOverrides?: DialogLinks<ListRecord>
}

/** An opened record travels as parameters: its type comes with the screen that reads it. */
export type CurationRoutes = {
  MarketingPanel: undefined
  TAListsItems: undefined
  EditTAList: OpenedList | undefined
  CategorizedTAListsItems: undefined
  EditCategorizedTAList: object | undefined
  EditSubList: object | undefined
  BrandSearch: undefined
  EditBrand: object | undefined
  FeaturedBrands: undefined
  PriorityBrands: undefined
  Promotions: undefined
  EditPromotion: { item?: Promotion } | undefined
  SellableProducts: undefined
  EditSellableProduct: { id: Id }
  EditSpotlightBrand: undefined
  WeeklyPolls: undefined
  WeeklyPollDetails: object | undefined
  OnBoardingQuestions: undefined
  OnBoardingQuestionDetails: object | undefined
}
