import type { Product } from './types'

/** Plain and promoted data entry, and one who is an admin too. */
const staffIds = [200201, 200202, 200206, 200201]
const approverIds = [200202, 200206]

const PRODUCTS_A_DAY = 10
const DAY = 86_400_000

/** What data entry has completed today and on the days before. */
export const noteDataEntry = (products: Product[]) => {
  const completed = products.filter((_, index) => index % 23 === 4)
  for (const [index, product] of completed.entries()) {
    const date = Date.now() - Math.floor(index / PRODUCTS_A_DAY) * DAY - index
    const userId = staffIds[index % staffIds.length] ?? 0
    product.edits = [{ userId, date }]
    if (!approverIds.includes(userId)) continue
    product.approverId = userId
    product.isJudgedByIngredients = false
  }
}
