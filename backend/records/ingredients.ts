import { IngredientsStatus } from '#/app/statuses'
import { WILDCARD } from '#/features/product/ingredients/ingredientMarkup'
import { categories, UNSORTED_ID } from './categories'
import type { Ingredient, Verdict } from './types'

/** Ingredients are judged separately for each of these: what is good on skin may not be good to eat. */
const FOOD = UNSORTED_ID
const PERSONAL_CARE = '100107'
const HOME = '100108'
export const verdictCategoryIds = [FOOD, PERSONAL_CARE, HOME]

/** Verdicts on ingredients. All others that the products hold are approved. */
const verdicts: Partial<Record<IngredientsStatus, Record<string, string>>> = {
  not_approved: {
    'High Fructose Corn Syrup':
      'A highly refined sweetener made from corn starch. It adds sugar and nothing else.',
    'Corn Syrup Solids': 'Dried corn syrup, a refined sugar that is used as a cheap filler.',
    Sucralose: 'An artificial sweetener, some 600 times as sweet as sugar.',
    Aspartame: 'An artificial sweetener that is found in many diet products.',
    Saccharin: 'The oldest artificial sweetener, made from coal tar derivatives.',
    Maltitol: 'A sugar alcohol that can upset the stomach.',
    'Red 40': 'A synthetic dye made from petroleum. It only makes food look brighter.',
    'Yellow 5': 'A synthetic dye made from petroleum that some people react to.',
    'Blue 1': 'A synthetic dye made from petroleum.',
    'Titanium Dioxide': 'A white pigment without any nutritional value.',
    'Caramel Color': 'A brown coloring that is made by heating sugars with ammonia or sulfites.',
    'Artificial Flavor': 'A flavor made in a laboratory. The label does not say of what.',
    'Monosodium Glutamate': 'A flavor enhancer that hides a lack of real ingredients.',
    Maltodextrin: 'A processed starch that raises blood sugar faster than sugar does.',
    'Modified Corn Starch': 'Starch that was treated with chemicals to thicken cheaply.',
    Carrageenan: 'A thickener from red seaweed that can irritate the gut.',
    'Soybean Oil': 'A refined seed oil that is high in omega-6 fats.',
    'Canola Oil': 'A refined seed oil that is extracted with solvents.',
    'Hydrogenated <*>': 'Fat that was hardened with hydrogen. It keeps for years, which is its only merit.',
    'Hydrogenated Rapeseed Oil': 'A hardened seed oil that keeps spreads from separating.',
    'Palm Kernel Oil': 'A refined, highly saturated fat.',
    TBHQ: 'A preservative made from butane that keeps oils from going rancid.',
    BHT: 'A synthetic preservative for fats.',
    BHA: 'A synthetic preservative for fats.',
    'Sodium Nitrite': 'A preservative that gives cured meat its pink color.',
    'Sodium Benzoate': 'A preservative that is best not combined with vitamin C.',
    'Potassium Benzoate': 'A preservative that is best not combined with vitamin C.',
    'Polysorbate 60': 'A synthetic emulsifier.',
    'Polysorbate 80': 'A synthetic emulsifier that can disturb the gut.',
    Azodicarbonamide: 'A dough conditioner that is banned in many countries.',
    DATEM: 'A dough conditioner made for fast factory baking.',
    'Sodium Lauryl Sulfate': 'A harsh foaming agent that dries out skin.',
    'Sodium Laureth Sulfate': 'A foaming agent that can irritate skin.',
    Methylparaben: 'A preservative that can act like a hormone.',
    Propylparaben: 'A preservative that can act like a hormone.',
    Fragrance: 'A mixture that makers do not have to disclose.',
    Oxybenzone: 'A chemical sun filter that is absorbed by the skin.',
    Octinoxate: 'A chemical sun filter that harms coral reefs.',
    'Aluminum Zirconium': 'A salt that blocks sweat ducts.',
    Methylisothiazolinone: 'A preservative that is a common cause of contact allergies.',
    'Optical Brightener': 'A dye that stays in the cloth and only makes it look cleaner.',
    'Polyvinyl Alcohol': 'A plastic film that dissolves in water and goes down the drain.',
    Cyclopentasiloxane: 'A silicone that builds up in rivers and fish.',
    Dimethylpolysiloxane: 'A silicone that keeps frying oil from foaming.',
    'Imitation Mozzarella': 'Starch and oil that were made to melt like cheese.',
    Propellant: 'A gas made from petroleum that drives the spray out of its can.',
    Talc: 'A mineral powder that is hard to keep clean of asbestos.',
  },
  not_ideal: {
    'Cane Sugar': 'Real sugar, but added sugar all the same. Less is better.',
    'Brown Sugar': 'Sugar with some molasses. Less is better.',
    'Agave Syrup': 'A sweet syrup that is very high in fructose.',
    'Natural Flavors': 'Flavors from natural sources. The label does not say which.',
    'Sunflower Oil': 'A seed oil. Cold pressed olive or avocado oil is the better choice.',
    'Palm Oil': 'A refined fat. Look for products made with butter, coconut or olive oil.',
    'Citric Acid': 'Usually grown on mold rather than pressed from lemons.',
    'Xanthan Gum': 'A thickener that some people do not digest well.',
    'Guar Gum': 'A thickener that some people do not digest well.',
    'Gellan Gum': 'A thickener that homemade food does without.',
    'Soy Lecithin': 'An emulsifier that is mostly made from treated soybeans.',
    'Enriched <*>': 'Made from refined grain whose vitamins had to be put back.',
    'Enriched Wheat Flour': 'White flour whose lost vitamins were replaced by synthetic ones.',
    'Soy Protein Isolate': 'A highly processed protein powder.',
    'Potassium Sorbate': 'A mild preservative. Fresh food does without.',
    'Alcohol Denat': 'A drying alcohol.',
    'Mineral Oil': 'An oil made from petroleum that seals the skin.',
    Phenoxyethanol: 'A mild synthetic preservative.',
    Petrolatum: 'A by-product of oil refining that seals the skin.',
  },
  approved: {
    'Whole Milk': 'Milk with all of its cream.',
    'Cultured Whole Milk': 'Whole milk that live cultures turned into yogurt.',
    Milk: 'Fresh milk with nothing added.',
    Cream: 'The fat of fresh milk.',
    Eggs: 'Whole eggs, yolk and all.',
    Almonds: 'Whole almonds with their skin.',
    Peanuts: 'Whole roasted peanuts.',
    'Whole Wheat Flour': 'Flour from the whole grain, bran and germ included.',
    'Durum Wheat Semolina': 'Coarsely ground hard wheat, all that good pasta needs.',
    'Olive Oil': 'Pressed from olives, not extracted.',
    'Avocado Oil': 'Pressed from ripe avocados. It stands high heat.',
    'Sea Salt': 'Salt from evaporated sea water.',
    Honey: 'Sweet, but as bees made it.',
    Dates: 'A whole fruit that sweetens without added sugar.',
    Salmon: 'Fish that is rich in omega-3 fats.',
    'Zinc Oxide': 'A mineral that shields skin from the sun.',
  },
  pending_approval: {
    Allulose: 'A rare sugar that is new on the market.',
    'Monk Fruit Extract': 'A sweetener from a melon-like fruit.',
    'Pea Protein Isolate': 'Protein that was separated from yellow peas.',
  },
}

/** Verdicts that hold for one category only. */
const exceptions: [categoryId: string, name: string, status: IngredientsStatus, description: string][] = [
  [FOOD, 'Glycerin', 'not_ideal', 'A sweet syrup that keeps factory food moist.'],
  [FOOD, 'Mineral Oil', 'not_approved', 'An oil made from petroleum. It does not belong in food.'],
  [PERSONAL_CARE, 'Cane Sugar', 'approved', 'A gentle scrub.'],
  [PERSONAL_CARE, 'Palm Oil', 'approved', 'The base of most real soap.'],
  [
    PERSONAL_CARE,
    'Titanium Dioxide',
    'not_ideal',
    'Shields skin from the sun, but should not be breathed in.',
  ],
  [HOME, 'Cocoa', 'not_approved', 'Poisonous to dogs and cats.'],
  [HOME, 'Garlic', 'not_approved', 'Poisonous to dogs and cats.'],
  [HOME, 'Onions', 'not_approved', 'Poisonous to dogs and cats.'],
  [HOME, 'Raisins', 'not_approved', 'Poisonous to dogs.'],
  [HOME, 'Xylitol', 'not_approved', 'Poisonous to dogs, even a little of it.'],
]

/** What shoppers read in place of a pattern that stands for many names. */
const displayNames: Record<string, string> = {
  'Hydrogenated <*>': 'Hydrogenated Fats',
  'Enriched <*>': 'Enriched Grains',
}

/** An undecided verdict, with the given fields filled in. */
export const createVerdict = (known: Partial<Verdict> = {}): Verdict => ({
  categoryId: FOOD,
  approvalStatus: IngredientsStatus.underReview,
  description: '',
  isPattern: false,
  antiPattern: '',
  allergenAntiPattern: '',
  useInTaAlgorithm: false,
  usePatriallyInTaAlgorithm: false,
  ...known,
})

const judge = (name: string): Pick<Verdict, 'approvalStatus' | 'description'> => {
  for (const [status, descriptions] of Object.entries(verdicts)) {
    const description = descriptions[name]
    if (description) return { approvalStatus: status as IngredientsStatus, description }
  }
  return { approvalStatus: IngredientsStatus.isApproved, description: '' }
}

interface Ware {
  shelf: string
  activeIngredients: string
  ingredients: string
}

/** The dictionary of all ingredients that the given products hold. */
export const createIngredients = (wares: Ware[]): Ingredient[] => {
  const uses = new Map(Object.keys(displayNames).map(name => [name, new Set([FOOD])]))
  for (const { shelf, activeIngredients, ingredients } of wares) {
    const aisleId = categories.find(({ name }) => name === shelf)?.parentId ?? FOOD
    const categoryId = verdictCategoryIds.includes(aisleId) ? aisleId : FOOD
    for (const name of [...ingredientNames(activeIngredients), ...ingredientNames(ingredients)])
      uses.set(name, (uses.get(name) ?? new Set()).add(categoryId))
  }
  for (const [categoryId, name] of exceptions) uses.get(name)?.add(categoryId)

  const judgeIn = (categoryId: string, name: string): Verdict => {
    const exception = exceptions.find(([where, what]) => where === categoryId && what === name)
    const [, , approvalStatus, description] = exception ?? []
    return createVerdict({
      categoryId,
      isPattern: name.includes(WILDCARD),
      useInTaAlgorithm: true,
      ...(approvalStatus ? { approvalStatus, description } : judge(name)),
    })
  }

  return [...uses.keys()]
    .sort((one, other) => one.localeCompare(other))
    .map((name, index) => ({
      id: String(500_001 + index),
      name,
      displayName: displayNames[name] ?? name,
      verdicts: verdictCategoryIds.filter(id => uses.get(name)?.has(id)).map(id => judgeIn(id, name)),
    }))
}

/** The verdict on an ingredient in an aisle, or its first one if nobody has judged it there. */
export const verdictOn = ({ verdicts }: Ingredient, aisleId: string | null | undefined) =>
  verdicts.find(({ categoryId }) => categoryId === aisleId) ?? verdicts[0] ?? createVerdict()

/** The names of the ingredients in a text, without the amounts of active ones. */
export const ingredientNames = (text: string) =>
  text
    .split(', ')
    .map(part => part.replace(/ [\d.]+(%| Units)$/, ''))
    .filter(Boolean)
