import type { Context } from 'hono'
import { TovinStatusReview } from '#/app/statuses'
import type { CatalogProduct } from '#/features/product/catalogProduct'
import { WILDCARD } from '#/features/product/ingredients/ingredientMarkup'
import { createRecognizer } from './recognition'
import type { Records } from './records/createRecords'
import { verdictOn } from './records/ingredients'
import type { Allergen, Ingredient, Product, User } from './records/types'
import type { Api } from './replies'
import { search, type Texts } from './search'
import { settingsFor } from './settings'

/** Where the pictures of a reply come from. The app takes an address with "test" or "localhost" for a test. */
export const pictureOrigin = ({ req }: Context) => {
  const { IMAGE_DOMAIN_PROD, IMAGE_DOMAIN_TEST } = settingsFor(req.url)
  return /test|localhost/.test(new URL(req.url).host) ? IMAGE_DOMAIN_TEST : IMAGE_DOMAIN_PROD
}

const pictureOf = (origin: string, { photo, upc }: Product, size: 'small' | 'medium' | 'large') =>
  photo ? `${origin}/images/product/${upc}-${size}.png` : ''

/** Products as tiles show them. */
export const summarize = (context: Context, { brands }: Records, products: Product[]) => {
  const origin = pictureOrigin(context)
  return products.map(product => ({
    id: product.id,
    name: product.name,
    brandName: brands.find(({ id }) => id === product.brandId)?.name ?? '',
    approvalStatus: product.approvalStatus,
    mediumImage: pictureOf(origin, product, 'medium'),
    smallImage: pictureOf(origin, product, 'small'),
  }))
}

/** The products whose name or brand holds every word of the term. */
export const findByText = ({ brands }: Records, products: Product[], term: string) => {
  const brandNames = new Map(brands.map(({ id, name }) => [id, name]))
  return search(products, term, ({ name, brandId }) => ({ name, groups: brandNames.get(brandId) }))
}

/** Everything that a product is made of, as its package says it. */
export const contentsOf = ({ ingredients, activeIngredients, inactiveIngredients }: Product) =>
  [ingredients, activeIngredients, inactiveIngredients].filter(Boolean).join(', ')

/** Gives what a search through the whole catalogue reads of a product. */
export const createReader = ({ brands, categories }: Records) => {
  const names = new Map([...brands, ...categories].map(({ id, name }) => [id, name]))
  return (product: Product): Texts => ({
    name: product.name,
    groups: [product.brandId, product.categoryId].map(id => names.get(id) ?? '').join(' '),
    contents: contentsOf(product),
  })
}

/** Shoppers find only what has a verdict. */
export const isDecided = ({ approvalStatus }: Product) => approvalStatus !== TovinStatusReview.underReview

/** Products in the order of the given ids. */
export const findProducts = ({ products }: Records, ids: string[]) => {
  const wanted = new Set(ids)
  const found = new Map(products.filter(({ id }) => wanted.has(id)).map(product => [product.id, product]))
  return ids.flatMap(id => found.get(id) ?? [])
}

/** What the maker's own shop sells, in the order that staff chose. */
export const listSellable = (records: Records) =>
  findProducts(records, records.sellableIds).filter(({ isSellable }) => isSellable)

export const allergensOf = ({ allergenIds }: User, { allergens }: Records) =>
  allergens.filter(({ id }) => allergenIds.includes(id))

export const holdsAny = ({ id }: Ingredient, allergens: Allergen[]) =>
  allergens.some(({ ingredientIds }) => ingredientIds.includes(id))

/** Links to the sample shops lead to pages of this server. Links typed by staff stay as they are. */
export const completeLink = ({ req }: Context, link: string) =>
  link.startsWith('/pages/') ? new URL(link, req.url).href : link

const averageOf = (stars: number[]) =>
  stars.length > 0 ? stars.reduce((sum, star) => sum + star, 0) / stars.length : 0

const pickNamed = (records: { id: string; name: string }[], wanted: string) =>
  records.filter(({ id }) => id === wanted).map(({ id, name }) => ({ id, name }))

/** Products with all their details, as the signed-in user sees them. */
export const describeProducts = (
  context: Context<Api>,
  records: Records,
  products: Product[],
): CatalogProduct[] => {
  const { user } = context.var
  const origin = pictureOrigin(context)
  const recognize = createRecognizer(records.ingredients)
  const avoided = allergensOf(user, records)

  const describeText = (text: string, aisleId?: string | null) => {
    const { marked, found } = recognize(text)
    const set = found.map(ingredient => {
      const { id, name, displayName } = ingredient
      const { approvalStatus, description } = verdictOn(ingredient, aisleId)
      const allergensList = avoided
        .filter(allergen => holdsAny(ingredient, [allergen]))
        .map(allergen => ({ id: allergen.id, displayName: allergen.displayName }))
      return {
        id,
        highlighterId: Number(id),
        name,
        displayName,
        approvalStatus,
        description,
        isPattern: name.includes(WILDCARD),
        isUserAllergen: allergensList.length > 0,
        allergensList,
      }
    })
    return { marked, set }
  }

  return products.map(product => {
    const { id, ratings } = product
    const stars = Object.values(ratings)
    const aisleId = records.categories.find(category => category.id === product.categoryId)?.parentId
    const ingredients = describeText(product.ingredients, aisleId)
    const active = describeText(product.activeIngredients, aisleId)
    const inactive = describeText(product.inactiveIngredients, aisleId)
    const holdsProduct = ({ productIds }: { productIds: string[] }) => productIds.includes(id)
    return {
      id,
      upc: product.upc,
      name: product.name,
      description: product.description,
      approvalStatus: product.approvalStatus,
      approvalStatusException: product.approvalStatusException,
      brand: pickNamed(records.brands, product.brandId)[0] ?? { id: '', name: '' },
      categories: pickNamed(records.categories, product.categoryId),
      largeImage: pictureOf(origin, product, 'large'),
      mediumImage: pictureOf(origin, product, 'medium'),
      smallImage: pictureOf(origin, product, 'small'),
      ingredientImage: product.ingredientPhoto
        ? `${origin}/images/product/${product.upc}-ingredients.png`
        : '',
      hasRecentPhotos:
        records.imageProposals.some(({ productId }) => productId === id) ||
        records.reportedIssues.some(({ productId, productPhoto }) => productId === id && productPhoto),
      ingredients: product.ingredients,
      activeIngredients: product.activeIngredients,
      inactiveIngredients: product.inactiveIngredients,
      processedIngredientsV2: ingredients.marked,
      processedActiveIngredientsV2: active.marked,
      processedInactiveIngredientsV2: inactive.marked,
      ingredientsSet: ingredients.set,
      activeIngredientsSet: active.set,
      inactiveIngredientsSet: inactive.set,
      containsClause: product.containsClause,
      claims: product.claims,
      labels: product.labels,
      rating: averageOf(stars),
      totalRatings: stars.length,
      personalRating: ratings[user.id],
      isSellable: product.isSellable,
      sellableLink: completeLink(context, product.shopLink),
      isAmazonSellable: product.isAtRetailer,
      amazonSellableLink: completeLink(context, product.retailerLink),
      taLists: records.curatedLists.filter(holdsProduct).map(({ id, name }) => ({ id, name })),
      categorizedTaLists: records.storeGuides.filter(holdsProduct).map(({ id, name }) => ({ id, name })),
      scanCounter: product.scanCounter,
      links: [],
    }
  })
}
