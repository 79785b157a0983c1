import type { Id } from '#/app/ids'
import type { QuestionType } from '#/features/account/welcome/quizAnswers'
import type { Brand } from '#/features/explore/brands/brands'
import type { CategorizedTaList, TaSublist } from '#/features/explore/lists/categorizedTaLists'
import type { TaList } from '#/features/explore/lists/taLists'
import type { Promotion } from '#/features/explore/promotions/promotions'
import type { Retailer } from '#/staff/kit/pickers/curatedLists'
import type { ListRecord } from './lists/listForm'
import type { OnboardingQuestion } from './questions/onboardingQuestions'
import type { Poll } from './questions/polls'
import type { DialogLinks } from './useCuration'

interface EditedBrand {
  /** Missing for a new brand. */
  item?: Brand
  successModalOverrides?: DialogLinks<Brand>
}

interface OpenedList<List, Links = DialogLinks<ListRecord>> {
  /** Missing for a new list. */
  item?: List
  instacartRetailers?: Retailer[]
  successModalOverrides?: Links
}

interface OpenedSublist {
  sublist: TaSublist
  /** Called after a deletion. */
  onDelete?: (id: Id) => void
  /** Called for each switch that is turned, even if it is not saved. */
  onUpdate?: (sublist: TaSublist) => void
}

interface OpenedQuestion {
  /** Missing for a new question. */
  question?: OnboardingQuestion
  /** Types that the server offers. */
  types?: QuestionType[]
  /** How many questions are loaded. */
  count?: number
}

/** An opened record travels as parameters: its type comes with the screen that reads it. */
export type CurationRoutes = {
  MarketingPanel: undefined
  TAListsItems: undefined
  EditTAList: OpenedList<TaList> | undefined
  CategorizedTAListsItems: undefined
  EditCategorizedTAList:
    | OpenedList<CategorizedTaList, Pick<DialogLinks<never>, 'onSuccess' | 'onBackMessage'>>
    | undefined
  EditSubList: OpenedSublist
  BrandSearch: undefined
  EditBrand: EditedBrand | undefined
  FeaturedBrands: undefined
  PriorityBrands: undefined
  Promotions: undefined
  EditPromotion: { item?: Promotion } | undefined
  SellableProducts: undefined
  EditSellableProduct: { id: Id }
  EditSpotlightBrand: undefined
  WeeklyPolls: undefined
  /** Undefined for a new poll. */
  WeeklyPollDetails: Poll | undefined
  OnBoardingQuestions: undefined
  OnBoardingQuestionDetails: OpenedQuestion | undefined
}
