import { TovinStatusReview } from '#/app/statuses'
import { categories } from './categories'
import { stores } from './stores'
import type { CuratedList, Product, StoreGuide } from './types'

const themes: Record<string, string[]> = {
  'Back to School Lunches': ['Bars', 'Crackers', 'Yogurt', 'Juice', 'Bread'],
  'Breakfast in Ten Minutes': ['Granola & Oats', 'Cereal', 'Nut Butters', 'Plant Milk'],
  'Movie Night Snacks': ['Chips', 'Chocolate', 'Nuts & Trail Mix', 'Sparkling Drinks'],
  'Pantry Basics': ['Pasta', 'Pasta Sauce', 'Beans & Grains', 'Oils & Vinegars', 'Canned Fish'],
  'Dairy Free Favorites': ['Plant Milk', 'Tortillas & Wraps', 'Honey & Syrup'],
  'Freezer Friends': ['Ice Cream', 'Frozen Pizza', 'Frozen Vegetables'],
  'Clean Bathroom Shelf': ['Toothpaste', 'Deodorant', 'Skin Care', 'Sun Care'],
  'Summer Picnic': ['Crackers', 'Cheese', 'Juice'],
}

/** Staff still work on it. */
const draft = 'Summer Picnic'

const pick = (products: Product[], shelves: string[]) => {
  const shelfIds = categories.filter(({ name }) => shelves.includes(name)).map(({ id }) => id)
  return products
    .filter(
      ({ categoryId, approvalStatus }) =>
        shelfIds.includes(categoryId) && approvalStatus === TovinStatusReview.isApproved,
    )
    .map(({ id }) => id)
}

const createList = (id: number, name: string, productIds: string[]): CuratedList => ({
  id,
  name,
  isActive: name !== draft,
  orderLink: `/pages/delivery?list=${id}`,
  isOrderLinkActive: id % 3 > 0,
  productIds,
})

export const createCuratedLists = (products: Product[]) =>
  Object.entries(themes).map(([name, shelves], index) =>
    createList(310_001 + index, name, pick(products, shelves)),
  )

/** One guide for each store, with a list for each aisle. */
export const createStoreGuides = (products: Product[]): StoreGuide[] => {
  const aisles = categories.filter(
    ({ id, parentId }) => !parentId && categories.some(shelf => shelf.parentId === id),
  )
  return stores.map((store, place) => ({
    id: 320_001 + place,
    name: `Best of ${store.name}`,
    isActive: true,
    storeId: store.id,
    sublists: aisles.map((aisle, index) => {
      const shelves = categories.filter(({ parentId }) => parentId === aisle.id).map(({ name }) => name)
      const sold = products.filter(({ storeIds }) => storeIds.includes(store.id))
      return createList(330_001 + place * 100 + index, aisle.name, pick(sold, shelves))
    }),
  }))
}
