import { TovinStatusReview } from '#/app/statuses'
import { contentsOf } from '#/backend/products'
import { barcode, wares } from './products'
import type { Product } from './types'

const { isApproved, notDudovAdizivad, underReview } = TovinStatusReview

export const NEW_PACK = ', Club Pack'

/** Somebody has decided against what the ingredients say. */
const contradict = ({ approvalStatus }: Product) => ({
  approvalStatus: approvalStatus === notDudovAdizivad ? isApproved : notDudovAdizivad,
})

/** What sets them apart: some contradict their ingredients, some lack something, and some are complete. */
const kinds: ((product: Product) => Partial<Product>)[] = [
  contradict,
  () => ({}),
  () => ({ ingredients: '', activeIngredients: '', inactiveIngredients: '', containsClause: '' }),
  contradict,
  () => ({ brandId: '', categoryId: '' }),
  () => ({ ingredientPhoto: '' }),
]

/** Big packs that have just come into the stores. Staff have yet to look at most of them. */
export const createNewProducts = (products: Product[]): Product[] =>
  products
    .slice(0, wares.length)
    .filter(({ shopLink }, index) => index % 4 === 1 && !shopLink)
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
        approvalStatusException: '',
        claims: '',
        retailerLink: '',
        ratings: {},
        isQuestionable: index % 7 === 1,
        ...kinds[index % kinds.length]?.(product),
      }
    })
