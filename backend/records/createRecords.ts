import { createAllergens } from './allergens'
import { brands } from './brands'
import { categories } from './categories'
import { createCuratedLists, createStoreGuides, retailers } from './curatedLists'
import { createWorkDays, noteCreations, noteDataEntry } from './dataEntryWork'
import { createIngredients } from './ingredients'
import { polls, promotions, sortForShop, spotlight } from './marketing'
import { createNewProducts } from './newProducts'
import { createOutsideProducts } from './outsideProducts'
import { createProducts, wares } from './products'
import { createQuestions } from './questions'
import { createShoppingLists } from './shoppingLists'
import { stores } from './stores'
import { createSubmissions } from './submissions'
import type { Ingredient } from './types'
import { createUnfinishedProducts } from './unfinishedProducts'
import { sampleUsers } from './users'
import { videos } from './videos'

/** The sample data from which every reply is made. Each backend changes a copy of its own. */
export const createRecords = () => {
  const ingredients = createIngredients(wares)
  const allergens = createAllergens(ingredients)
  const products = createProducts({ brands, stores, ingredients, allergens })
  const newProducts = createNewProducts(products)
  noteDataEntry(products)
  noteCreations(newProducts)
  const allProducts = [...products, ...newProducts, ...createUnfinishedProducts()]
  let lastId = 700_000
  return {
    /** Gives an id to each record that is made while the backend runs. */
    nextId: () => ++lastId,
    /** Pictures that staff have sent, by their ids. */
    uploads: new Map<number, Blob>(),
    users: sampleUsers(products),
    ingredients,
    /** Ingredients that staff have changed since the last index, before and after the change. */
    changedIngredients: [] as Ingredient[],
    allergens,
    products: allProducts,
    /** Scans by date. Those from before the start all count for the day of the product's last scan. */
    scans: allProducts.map(({ lastScanDate, scanCounter }) => ({ date: lastScanDate, count: scanCounter })),
    workDays: createWorkDays(),
    outsideProducts: createOutsideProducts(products, newProducts, brands),
    /** The products of the maker's own shop, in their order there. */
    sellableIds: sortForShop(products),
    lists: createShoppingLists(products),
    questions: createQuestions(allergens),
    curatedLists: createCuratedLists(products),
    storeGuides: createStoreGuides(products),
    ...createSubmissions(products, newProducts),
    ...structuredClone({
      brands,
      retailers,
      categories,
      stores,
      promotions,
      spotlight,
      polls,
      videos,
    }),
  }
}

export type Records = ReturnType<typeof createRecords>
