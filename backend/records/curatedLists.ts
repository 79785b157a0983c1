import { TovinStatusReview } from '#/app/statuses'
import { categories, otherShelfIds } from './categories'
import { stores } from './stores'
import type { Category, CuratedList, Product, Retailer, Store, StoreGuide } from './types'

const themes: Record<string, string[]> = {
  'Back to School Lunches': ['Bars', 'Crackers', 'Yogurt', 'Juice', 'Bread'],
  'Breakfast in Ten Minutes': ['Granola & Oats', 'Cereal', 'Nut Butters', 'Plant Milk'],
  'Movie Night Snacks': ['Chips', 'Chocolate', 'Nuts & Trail Mix', 'Sparkling Drinks'],
  'Pantry Basics': ['Pasta', 'Pasta Sauce', 'Beans & Grains', 'Oils & Vinegars', 'Canned Fish'],
  'Dairy Free Favorites': ['Plant Milk', 'Tortillas & Wraps', 'Honey & Syrup'],
  'Freezer Friends': ['Ice Cream', 'Frozen Pizza', 'Frozen Vegetables'],
  'Clean Bathroom Shelf': ['Oral Hygiene', 'Personal Care'],
  'Summer Picnic': ['Crackers', 'Cheese', 'Juice'],
}

/** Lists that staff still work on. */
const draft = 'Summer Picnic'
const draftGuide = 'Penny Larder'

const findShelfIds = (names: string[]) =>
  categories.filter(({ name, parentId }) => parentId && names.includes(name)).map(({ id }) => id)

const pick = (products: Product[], shelves: string[]) => {
  const shelfIds = findShelfIds(shelves)
  return products
    .filter(
      ({ categoryId, approvalStatus }) =>
        shelfIds.includes(categoryId) && approvalStatus === TovinStatusReview.isApproved,
    )
    .map(({ id }) => id)
}

/** The delivery service knows the stores under ids of its own. */
export const retailers: Retailer[] = stores.map(({ name }, place) => ({ id: 360_001 + place, name }))
const retailerIdOf = (storeName?: string) => retailers.find(({ name }) => name === storeName)?.id ?? null

export const createList = (id: number, name: string, productIds: string[]): CuratedList => ({
  id,
  name,
  picture: `lists/${id}`,
  isActive: name !== draft,
  orderLink: `/pages/delivery?list=${id}`,
  isOrderLinkActive: id % 3 > 0,
  retailerId: id % 2 ? retailerIdOf(stores[id % stores.length]?.name) : null,
  productIds,
})

export const createCuratedLists = (products: Product[]) =>
  Object.entries(themes).map(([name, shelves], index) =>
    createList(310_001 + index, name, pick(products, shelves)),
  )

const shelves = categories.filter(({ parentId }) => parentId)
const aisles = categories.filter(({ id }) => shelves.some(({ parentId }) => parentId === id))

/** One guide for each store, with a list for each aisle, and one that goes from shelf to shelf. */
export const createStoreGuides = (products: Product[]): StoreGuide[] => {
  const createGuide = (
    id: number,
    name: string,
    store: Store,
    parts: Record<string, string[]>,
  ): StoreGuide => {
    const sold = products.filter(({ storeIds }) => storeIds.includes(store.id))
    const sublists = Object.entries(parts).map(([title, names], index) => ({
      ...createList(id * 100 + index, title, pick(sold, names)),
      shelfIds: findShelfIds(names),
    }))
    return {
      id,
      name,
      picture: `lists/${id}`,
      isActive: name !== draftGuide,
      storeId: store.id,
      retailerId: retailerIdOf(store.name),
      productIds: [...new Set(sublists.flatMap(({ productIds }) => productIds))],
      sublists,
    }
  }

  const namesIn = (aisle: Category) =>
    shelves.filter(({ parentId }) => parentId === aisle.id).map(({ name }) => name)
  const byAisle = Object.fromEntries(aisles.map(aisle => [aisle.name, namesIn(aisle)]))
  const foodShelves = shelves.filter(({ id }) => !otherShelfIds.includes(id))
  const byShelf = Object.fromEntries(foodShelves.slice(0, 30).map(({ name }) => [name, [name]]))
  return [
    ...stores.map((store, place) => createGuide(320_001 + place, store.name, store, byAisle)),
    ...stores.slice(1, 2).map(store => createGuide(320_101, `${store.name} A to Z`, store, byShelf)),
  ]
}
