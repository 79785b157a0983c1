import { TovinStatusReview } from '#/app/statuses'
import { createBlankProduct } from './blankProduct'
import { brands } from './brands'
import { categories } from './categories'
import { barcode } from './products'
import type { Product } from './types'

/** Shelf, brand, name and ingredients, as the package says them, and what staff had to say. */
const oddments = `
Supplements | Velmoray | Fish Oil Capsules | Fish Oil, Gelatin, Vitamin E | The capsules are gelatin, and the label does not say from which animal.
Supplements | Velmoray | Vitamin C Chews | Rose Hips, Cane Sugar, Lemon Oil | Cane sugar comes second on the label. Vitamins need no candy.
Supplements | Lumorra | Magnesium Sleep Powder | Magnesium Citrate, Sucralose | Good magnesium, sweetened with sucralose.
Supplements | Velmoray | Collagen Peptides | Bovine Collagen, Hyaluronic Acid | The label does not say how the cattle behind the collagen were kept.
Supplements | Lumorra | Energy Gummies | Corn Syrup Solids, Caffeine, Red 40 | Caffeine in corn syrup solids. A cup of tea does the same.
Alcoholic Beverages | Plumeridge | Dry Orchard Cider | Apples, Yeast | Apples are sprayed more than most fruit, and the label does not say how these were grown.
Alcoholic Beverages | Plumeridge | Amber Ale | Water, Barley Malt, Hops, Yeast | Barley is often sprayed right before the harvest, and the label does not rule it out.
Alcoholic Beverages | Glimmerfizz | Cherry Hard Seltzer | Water, Alcohol, Natural Flavors | Natural flavors stand in for the cherries.
Alcoholic Beverages | Plumeridge | Table Red Wine | Grapes, Sulfites | The added sulfites give some people a headache.
Alcoholic Beverages | Glimmerfizz | Lime Margarita Can | Water, Tequila, Agave Syrup | Agave syrup makes it as sweet as a soft drink.
Miscellaneous | Brightwell Ridge | Beeswax Candle | Beeswax, Cotton | Real beeswax around a wick of bleached cotton.
Miscellaneous | Brightwell Ridge | Birch Toothpicks | Birch Wood, Mint Oil | The mint oil on them can irritate gums.
Miscellaneous | Lumorra | Vanilla Candle | Paraffin, Fragrance | Paraffin is made from petroleum. Beeswax burns cleaner.
Miscellaneous | Brightwell Ridge | Baking Paper | Wood Pulp, Silicone | The silicone on it does not rot. Uncoated paper does.
Miscellaneous | Lumorra | Party Napkins | Paper, Blue 1 | The dye, Blue 1, comes off on wet hands.
`

/** Products that were turned down, though they must hold more than the one ingredient on record. */
const singles = `
Cookies | Wobblejack | Crunchy Cookie Crumbs | Wheat Flour
Chips | Nibblewick | Purple Corn Puffs | Corn
Spices & Herbs | Hearthbloom | Smoky Steak Rub | Paprika
Coffee & Tea | Glimmerfizz | Instant Mocha Sticks | Coffee
Juice | Glimmerfizz | Mango Squeeze Pouch | Mangoes
Beans & Grains | Fiesta Nine | Cilantro Lime Rice Cup | Rice
Soup | Ladlecote | Golden Broth Cubes | Salt
Nuts & Trail Mix | Nibblewick | Butter Toffee Pecans | Pecans
Frozen Vegetables | Ladlecote | Creamed Spinach | Spinach
Cereal | Wobblejack | Frosted Wheat Pillows | Whole Grain Wheat
Crackers | Nibblewick | Pizza Snack Rounds | Tapioca Flour
`

/** Fields that nobody has entered yet, although the photos show them. */
const gaps: Partial<Product>[] = [
  {},
  { name: '', categoryId: '' },
  { ingredients: '' },
  { brandId: '' },
  { name: '', brandId: '', categoryId: '', ingredients: '' },
]

const DAY = 86_400_000

const readTable = (table: string) =>
  table
    .trim()
    .split('\n')
    .map((line, index) => {
      const [shelf = '', brand = '', name = '', ingredients = '', approvalStatusException = ''] =
        line.split(' | ')
      return {
        name,
        ingredients,
        approvalStatusException,
        photo: `${name} by ${brand}`,
        ingredientPhoto: ingredients,
        brandId: brands.find(candidate => candidate.name === brand)?.id ?? '',
        categoryId: categories.find(candidate => candidate.name === shelf)?.id ?? '',
        // Hardly anybody scans them, so that they stand at the end of every list.
        scanCounter: index % 8,
        lastScanDate: Date.now() - (400 + index) * DAY,
      }
    })

/** Products that were judged before they were complete. */
export const createUnfinishedProducts = (): Product[] =>
  [
    ...readTable(oddments).map((known, index) => ({
      ...known,
      ...gaps[index % gaps.length],
      approvalStatus: TovinStatusReview.almostApproved,
    })),
    ...readTable(singles).map((known, index) => ({
      ...known,
      approvalStatus: TovinStatusReview.notDudovAdizivad,
      isExceptional: index % 5 === 4,
    })),
  ].map((known, index) =>
    createBlankProduct({ id: String(402_001 + index), upc: barcode(2000 + index), ...known }),
  )
