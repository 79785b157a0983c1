import { TovinStatusReview } from '#/app/statuses'
import type { Product } from './types'

/** A product of which nothing is known but what is given. */
export const createBlankProduct = (known: Pick<Product, 'id' | 'upc'> & Partial<Product>): Product => ({
  name: '',
  description: '',
  approvalStatus: TovinStatusReview.underReview,
  approvalStatusException: '',
  brandId: '',
  categoryId: '',
  storeIds: [],
  photo: '',
  ingredientPhoto: '',
  ingredients: '',
  activeIngredients: '',
  inactiveIngredients: '',
  containsClause: '',
  claims: '',
  labels: '',
  isSellable: false,
  shopLink: '',
  retailerLink: '',
  isAtRetailer: false,
  ratings: {},
  scanCounter: 0,
  lastScanDate: Date.now(),
  isSkipped: false,
  isQuestionable: false,
  isExceptional: false,
  edits: [],
  approverId: null,
  ...known,
})
