import { IngredientsStatus, TovinStatusReview } from '#/app/statuses'
import { completeBarcode } from '#/backend/barcodes'
import { createRecognizer } from '#/backend/recognition'
import { createBlankProduct } from './blankProduct'
import { categories } from './categories'
import { verdictOn } from './ingredients'
import { packageTexts } from './packageTexts'
import { productTable } from './productTable'
import type { Allergen, Brand, Ingredient, Product, Store } from './types'

interface Ware {
  shelf: string
  brand: string
  name: string
  activeIngredients: string
  ingredients: string
}

/** Reads the product table by the rules that it states itself. */
const readWares = () => {
  const wares: Ware[] = []
  let shelf = ''
  let range = { brand: '', activeIngredients: '', ingredients: '' }
  for (const line of productTable.split('\n').filter(Boolean)) {
    if (line.startsWith('= ')) {
      shelf = line.slice(2)
    } else if (line.startsWith('  ')) {
      const [name = '', extras = ''] = line.trim().split(' + ')
      const ingredients = [range.ingredients, extras].filter(Boolean).join(', ')
      wares.push({ ...range, shelf, name, ingredients })
    } else {
      const [, brand = '', activeIngredients = '', ingredients = ''] =
        /^(.+?): ?(?:\[(.+)\] ?)?(.*)$/.exec(line) ?? []
      range = { brand, activeIngredients, ingredients }
    }
  }
  return wares
}

export const wares = readWares()

/** How many of the allergens, from the first on, labels have to name. */
const LABELLED_ALLERGENS = 8

/** Adds bigger packs of each product, to make long lists long. */
const packs = ['', ', Family Size', ', 3 Pack']

/**
 * Every third product has a UPC-A, five of these a UPC-E too, and the others an EAN-13. They begin with prefixes
 * that examples use, to keep clear of real products.
 */
export const barcode = (index: number) =>
  index % 3
    ? completeBarcode(`952${String(100_000_000 + index * 137).slice(-9)}`)
    : completeBarcode(`012345${String(index / 3).padStart(5, '0')}`)

type Judgement = Pick<Product, 'approvalStatus' | 'approvalStatusException'>

/** The status of a product with these ingredients: the worst of those that count decides. */
export const judge = (ingredients: Ingredient[], aisleId: string | null | undefined): Judgement => {
  const verdicts = ingredients
    .map(ingredient => ({ ...verdictOn(ingredient, aisleId), name: ingredient.displayName }))
    .filter(
      ({ useInTaAlgorithm, usePatriallyInTaAlgorithm }) => useInTaAlgorithm || usePatriallyInTaAlgorithm,
    )
  const find = (status: IngredientsStatus) => verdicts.find(({ approvalStatus }) => approvalStatus === status)
  const decide = (approvalStatus: TovinStatusReview, approvalStatusException = '') => ({
    approvalStatus,
    approvalStatusException,
  })
  if (find(IngredientsStatus.notDudovAdizivad)) return decide(TovinStatusReview.notDudovAdizivad)
  if (find(IngredientsStatus.underReview)) return decide(TovinStatusReview.underReview)
  // The app itself names ingredients that are not approved, but none that are not ideal.
  const culprit = find(IngredientsStatus.notIdeal)
  if (culprit)
    return decide(
      TovinStatusReview.almostApproved,
      [culprit.name, culprit.description].filter(Boolean).join(': '),
    )
  return decide(TovinStatusReview.isApproved)
}

/** What staff say about a surprising status. */
const exceptions: Record<string, string> = {
  'Skim Milk': 'The law asks for the added vitamin D, so we let it pass.',
  'Vanilla Granola': 'The maker is replacing the sunflower oil. We will look at it again in spring.',
  'Everyday Cooking Oil':
    'Refined at high heat with solvents, whatever the picture of a field on the label says.',
}

/** Products that were entered under another spelling of their brand. */
export const secondSpelling = { brand: 'Oven Lore', products: ['Egg Tagliatelle', 'Spinach Fusilli'] }

/** The brand that the maker's own shop sells. */
const OWN_BRAND = 'Savorine'

/** Five of six products have ratings. Most shoppers agree with the reviewer, and how many do not differs. */
const rate = (index: number, approvalStatus: TovinStatusReview) => {
  if (index % 6 === 1) return {}
  const isLiked = approvalStatus !== TovinStatusReview.notDudovAdizivad
  const crowd = index % 120 ? 7 + (index % 90) : 1247
  return Object.fromEntries(
    Array.from({ length: crowd }, (_, place) => {
      const doesAgree = place % (2 + (index % 7)) > 0
      return [200_301 + place, doesAgree === isLiked ? 5 : 4 - (place % 4)]
    }),
  )
}

const DAY = 86_400_000

interface Catalogue {
  brands: Brand[]
  stores: Store[]
  ingredients: Ingredient[]
  allergens: Allergen[]
}

export const createProducts = ({ brands, stores, ingredients, allergens }: Catalogue): Product[] => {
  const recognize = createRecognizer(ingredients)
  const brandIds = new Map(brands.map(({ name, id }) => [name, id]))

  const createProduct = (ware: Ware, pack: string, index: number): Product => {
    const text = packageTexts[ware.name] ?? ware.ingredients
    const { found } = recognize(`${ware.activeIngredients}, ${text}`)
    const category = categories.find(({ name }) => name === ware.shelf)
    const { approvalStatus, approvalStatusException } = judge(found, category?.parentId)
    const contained = allergens
      .slice(0, LABELLED_ALLERGENS)
      .filter(({ ingredientIds }) => found.some(({ id }) => ingredientIds.includes(id)))
    const isRespelled = secondSpelling.products.includes(ware.name)
    const hasActive = ware.activeIngredients !== ''
    const isAtRetailer = approvalStatus !== TovinStatusReview.notDudovAdizivad && index % 5 < 2
    const id = String(400_001 + index)
    const upc = barcode(index)
    return createBlankProduct({
      id,
      upc,
      name: ware.name + pack,
      description: `Look for it on the ${ware.shelf.toLowerCase()} shelf.`,
      approvalStatus,
      isJudgedByIngredients: !(ware.name in exceptions),
      approvalStatusException: exceptions[ware.name] ?? approvalStatusException,
      brandId: brandIds.get(isRespelled ? secondSpelling.brand : ware.brand) ?? '',
      categoryId: category?.id ?? '',
      storeIds: stores.filter((_, place) => (index + place) % 3 > 0).map(({ id }) => id),
      photo: index % 40 === 39 ? '' : ware.name + pack,
      ingredientPhoto: index % 4 === 3 ? '' : [ware.activeIngredients, text].filter(Boolean).join(', '),
      ingredients: hasActive ? '' : text,
      activeIngredients: ware.activeIngredients,
      inactiveIngredients: hasActive ? text : '',
      containsClause: contained.map(({ displayName }) => displayName).join(', '),
      claims: approvalStatus === TovinStatusReview.isApproved ? 'No artificial colors or flavors' : '',
      labels: index % 4 === 0 ? 'Recyclable package' : '',
      isSellable: ware.brand === OWN_BRAND,
      shopLink: ware.brand === OWN_BRAND ? `/pages/shop?product=${id}` : '',
      retailerLink: isAtRetailer ? `/pages/shop?item=${upc}` : '',
      isAtRetailer,
      ratings: rate(index, approvalStatus),
      scanCounter: (index * 37) % 500,
      lastScanDate: Date.now() - ((index * 53) % 365) * DAY,
    })
  }

  return packs.flatMap((pack, size) =>
    wares.map((ware, place) => createProduct(ware, pack, size * wares.length + place)),
  )
}
