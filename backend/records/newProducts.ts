import { TovinStatusReview } from '#/app/statuses'
import { contentsOf } from '#/backend/products'
import { categories } from './categories'
import { barcode, wares } from './products'
import type { Product } from './types'

const { isApproved, notDudovAdizivad, underReview } = TovinStatusReview

export const NEW_PACK = ', Club Pack'

/** Gives a product a status that contradicts its ingredients. */
const contradict = ({ approvalStatus }: Product) => ({
  approvalStatus: approvalStatus === notDudovAdizivad ? isApproved : notDudovAdizivad,
})

const noContents = { ingredients: '', activeIngredients: '', inactiveIngredients: '', containsClause: '' }

/** How new products differ: some contradict their ingredients, some lack something, and some are complete. */
const kinds: ((product: Product) => Partial<Product>)[] = [
  contradict,
  () => ({}),
  () => noContents,
  contradict,
  () => ({ brandId: '', categoryId: '', ...noContents }),
  () => ({ ingredientPhoto: '' }),
]

/** Whether a product keeps without a fridge or freezer. */
const keeps = ({ categoryId }: Product) =>
  categories.some(({ id, parentId }) => id === categoryId && !['100101', '100106'].includes(parentId ?? ''))

/** Big packs of what needs no fridge have just come into the stores. Staff have yet to look at most of them. */
export const createNewProducts = (products: Product[]): Product[] =>
  products
    .slice(0, wares.length)
    .filter(product => keeps(product) && !product.shopLink)
    .filter((_, index) => index % 3 === 1)
    .map((product, index) => {
      const name = product.name + NEW_PACK
      return {
        ...product,
        id: String(401_001 + index),
        upc: barcode(1000 + index),
        name,
        photo: name,
        ingredientPhoto: contentsOf(product),
        approvalStatus: underReview,
        isJudgedByIngredients: false,
        approvalStatusException: '',
        claims: '',
        retailerLink: '',
        isAtRetailer: false,
        ratings: {},
        edits: [],
        isQuestionable: index % 7 === 1,
        ...kinds[index % kinds.length]?.(product),
      }
    })
