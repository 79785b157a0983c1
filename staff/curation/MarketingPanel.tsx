import { rootSelectors } from '#/app/store/selectors'
import { useAppSelector } from '#/app/store/useAppSelector'
import { type MenuRow, StaffMenu } from '#/staff/kit/StaffMenu'

/** The tools for what shoppers are shown. Admins also ask them questions. */
export function MarketingPanel() {
  const isAdmin = useAppSelector(rootSelectors.getIsAdmin)
  return <StaffMenu rows={isAdmin ? [...rows, ...adminRows] : rows} />
}

const rows: MenuRow[] = [
  { title: 'Spotlight Brand', opens: 'EditSpotlightBrand' },
  { title: 'Promotions', opens: 'Promotions' },
  { title: 'Sellable Products', opens: 'SellableProducts' },
  { title: 'Tovin Approved Shopping Lists', opens: 'TAListsItems' },
  { title: 'Categorized TA Shopping Lists', opens: 'CategorizedTAListsItems' },
  { title: 'Brand Search', opens: 'BrandSearch' },
  { title: 'Featured Brands', opens: 'FeaturedBrands' },
  { title: 'Priority Brands', opens: 'PriorityBrands' },
  { title: 'Amazon Sellable Products', opens: 'AmazonSellableProducts' },
]

const adminRows: MenuRow[] = [
  { title: 'Weekly Polls', opens: 'WeeklyPolls' },
  { title: 'Onboarding Questions', opens: 'OnBoardingQuestions' },
]
