import type { Context } from 'hono'
import { IngredientsStatus, TovinStatusReview } from '#/app/statuses'
import { contentsOf, describeProducts, pictureOrigin } from './products'
import { createRecognizer } from './recognition'
import { otherShelfIds } from './records/categories'
import type { Records } from './records/createRecords'
import { verdictOn } from './records/ingredients'
import type { ImageProposal, Product, ProductRequest, ReportedIssue } from './records/types'
import { type Api, readPage, takePage } from './replies'
import { refuseUnless } from './requests'

type Order = (one: Product, other: Product) => number

const DAY = 86_400_000
const byId: Order = (one, other) => Number(one.id) - Number(other.id)
const byScans: Order = (one, other) => other.scanCounter - one.scanCounter || byId(one, other)
const byDate: Order = (one, other) => other.lastScanDate - one.lastScanDate || byId(one, other)
const byDayAndScans: Order = (one, other) =>
  Math.floor(other.lastScanDate / DAY) - Math.floor(one.lastScanDate / DAY) || byScans(one, other)

/** Lists and the search name the same orders differently. */
const orders: Record<string, Order> = {
  scan: byScans,
  scanCounter: byScans,
  'scan_counter:desc,id:asc': byScans,
  date: byDate,
  lastScanDate: byDate,
  'last_scan_date:desc': byDate,
  scan_date_count: byDayAndScans,
  scanDateAndCount: byDayAndScans,
}

/** Sorts products by a named order, or leaves them as they are without one. */
export const sortProducts = (products: Product[], name = '') => {
  const order = orders[name]
  return order ? products.toSorted(order) : products
}

export const isFood = ({ categoryId }: Product) => !otherShelfIds.includes(categoryId)

const isInCategories = ({ categories }: Records, wanted: string) => {
  if (wanted === 'foodOnly') return isFood
  if (wanted === 'missing') return ({ categoryId }: Product) => categoryId === ''
  // Staff name a shelf by its id or by its name.
  const shelf = categories.find(({ id, name, parentId }) => parentId && [id, name].includes(wanted))
  refuseUnless(shelf !== undefined)
  return ({ categoryId }: Product) => categoryId === shelf.id
}

/** The rule of a filter by its name in the request. Without a name, `unfiltered` holds. */
export const ruleOf = <Rule>(
  rules: Record<string, Rule>,
  name: string | null | undefined,
  unfiltered: Rule,
) => {
  const rule = name ? rules[name] : unfiltered
  refuseUnless(rule !== undefined)
  return rule
}

const ingredientStates: Record<string, (hasText: boolean, hasPhoto: boolean) => boolean> = {
  ingredients_present_image_present: (hasText, hasPhoto) => hasText && hasPhoto,
  ingredients_missing_image_present: (hasText, hasPhoto) => !hasText && hasPhoto,
  ingredients_present_image_missing: (hasText, hasPhoto) => hasText && !hasPhoto,
}

export interface Filters {
  approvalStatus?: string | null
  categoriesFilter?: string | null
  ingredientsFilter?: string | null
}

/** The products that pass every filter. A missing filter lets all pass. */
export const filterProducts = (records: Records, products: Product[], filters: Filters) => {
  const { approvalStatus, categoriesFilter, ingredientsFilter } = filters
  const hasCategory = categoriesFilter ? isInCategories(records, categoriesFilter) : () => true
  const hasState = ruleOf(ingredientStates, ingredientsFilter, () => true)
  return products.filter(
    product =>
      (!approvalStatus || product.approvalStatus === approvalStatus) &&
      hasCategory(product) &&
      hasState(contentsOf(product) !== '', product.ingredientPhoto !== ''),
  )
}

/** Whether staff have put the product aside. */
export const isSuppressed = ({ isQuestionable, isExceptional }: Product) => isQuestionable || isExceptional

export const isUnderReview = ({ approvalStatus }: Product) => approvalStatus === TovinStatusReview.underReview

/** Tells whether a product holds an ingredient that the reviewer turns down. */
export const createBadIngredientTest = ({ ingredients, categories }: Records) => {
  const recognize = createRecognizer(ingredients)
  const aisles = new Map(categories.map(({ id, parentId }) => [id, parentId]))
  return (product: Product) =>
    recognize(contentsOf(product)).found.some(
      ingredient =>
        verdictOn(ingredient, aisles.get(product.categoryId)).approvalStatus ===
        IngredientsStatus.notDudovAdizivad,
    )
}

/** Products as staff edit them. */
export const describeForStaff = (context: Context<Api>, records: Records, products: Product[]) =>
  describeProducts(context, records, products).map((description, index) => ({
    ...description,
    isPrioritySellable: records.sellableIds.includes(description.id),
    latestUpdateUserProfileId: products[index]?.edits[0]?.userId,
    promotedDataEntryRecentUserProfileId: products[index]?.approverId ?? undefined,
  }))

/** The addresses of the photos that a shopper has sent. */
export const describePhotos = (
  context: Context,
  { id, productPhoto, ingredientPhoto }: ProductRequest | ImageProposal | ReportedIssue,
) => {
  const address = `${pictureOrigin(context)}/images/submission/${id}`
  return {
    id,
    image: productPhoto ? `${address}-product.png` : '',
    ingredientImage: ingredientPhoto ? `${address}-ingredients.png` : '',
  }
}

/** What shoppers have sent about a product. */
export const describeSubmissions = (
  context: Context,
  submissions: (ImageProposal | ReportedIssue)[],
  wantedId: string,
) =>
  submissions
    .filter(({ productId }) => productId === wantedId)
    .map(submission => ({
      ...describePhotos(context, submission),
      ...('issues' in submission && { issues: submission.issues.map(name => ({ name })) }),
    }))

/** A page of a queue in the requested order. `submissionsOf` gives what shoppers sent about each product. */
export const describeQueue = (
  context: Context<Api>,
  records: Records,
  waiting: Product[],
  submissionsOf = (_productId: string): object => ({}),
) => {
  const page = takePage(sortProducts(waiting, context.req.query('sort')), readPage(context, 8))
  return {
    products: describeForStaff(context, records, page).map(product => ({
      ...product,
      ...submissionsOf(product.id),
    })),
    total: waiting.length,
  }
}
