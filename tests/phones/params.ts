import type { ScreenName } from '#/app/navigation/routes'

interface Item {
  id: string
}

/** Of each kind the first item that the backend has listed last. */
const listed: Record<string, Item> = {}

export const rememberItems = async (answer: Response) => {
  const content: object = await answer.json().catch(() => ({}))
  for (const [kind, items] of Object.entries(content)) if (items?.[0]?.id) listed[kind] = items[0]
}

const a = (kind: string) => listed[kind] ?? { id: '1' }

const allParams = (): Partial<Record<ScreenName, object>> => ({
  Category: a('categories'),
  CategoryDetails: { category: a('categories') },
  CategorizedTAListDetails: a('categorizedTaLists'),
  CategorizedTASublistDetails: a('taLists'),
  TAListDetails: a('taLists'),
  StoreDetails: a('stores'),
  BrandDetails: a('brands'),
  SeeAll: { type: 'Category', id: a('categories').id },
  ProductDetails: { id: a('products').id },
  ProductIssuesScreen: { product: a('products') },
  SubmitPhoto: { barcode: '036000291452', source: 'not-found' },
  EditUser: a('users'),
  EditTAList: { item: a('taLists') },
  EditCategorizedTAList: { item: a('categorizedTaLists') },
  EditSubList: { sublist: a('taLists') },
  EditBrand: { item: a('brands') },
  EditPromotion: { item: a('promotions') },
  EditSellableProduct: { id: a('products').id },
  WeeklyPollDetails: a('polls'),
  OnBoardingQuestionDetails: { question: a('questions') },
  ReviewProduct: { ...a('products'), from: 'PendingReviewAdmin' },
  EditProduct: a('products'),
  CompleteProduct: a('products'),
  CreateProduct: a('productRequests'),
  AmazonProduct: a('products'),
  ImageProposalDetails: a('products'),
  ImageProposalDetailsDataEntry: a('products'),
  ReportedIssuesDetails: a('products'),
})

/** What a screen is opened with. Most need nothing. */
export const paramsOf = (screen: string) => allParams()[screen as ScreenName] ?? {}
