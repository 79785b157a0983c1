/*
 * Builds the promotions, spotlight and polls as constants when the module loads, and offers a
 * function that orders shop products. Promotions pass through a factory that fills in defaults.
 * Older polls start as lines of text, and each line becomes a closed poll whose option ids derive
 * from its poll id and whose votes come from a fixed formula, so every load gives the same data.
 * The spotlight looks up its related brands by name in the brand records.
 */
import { brands } from './brands'
import type { Poll, Product, Promotion, Spotlight } from './types'

/**
 * Details are spread last, so any key they hold replaces the default, even with undefined. The
 * picture paths and link are built from the id argument: 340_001 gives promotions/340001 and
 * /pages/shop?offer=340001.
 */
export const createPromotion = (id: number, details: Partial<Promotion>): Promotion => ({
  id,
  name: '',
  description: '',
  picture: `promotions/${id}`,
  background: `promotions/${id}-background`,
  link: `/pages/shop?offer=${id}`,
  buttonText: 'Shop now',
  promoCode: '',
  isPromoNeeded: false,
  sponsorshipInfo: '',
  isEnabled: true,
  isSavorinePromo: false,
  ...details,
})

export const promotions = [
  createPromotion(340_001, {
    name: 'Savorine',
    description: '15% off dark chocolate and trail mix',
    promoCode: 'SNACK15',
    isPromoNeeded: true,
    isSavorinePromo: true,
  }),
  createPromotion(340_002, {
    name: 'Mornwick Mill',
    description: 'Two bags of oats for the price of one',
    sponsorshipInfo: 'Sponsored by Mornwick Mill',
  }),
  createPromotion(340_003, {
    name: 'Velmoray',
    description: 'A free travel size with every sunscreen',
    promoCode: 'SUNNYDAY',
    isPromoNeeded: true,
  }),
  createPromotion(340_004, {
    name: 'Fjellbrook',
    description: 'Free delivery on a crate of water',
    isEnabled: false,
  }),
]

/** What the maker's own shop shows first. */
const bestSellers = [
  'Dark Chocolate 72%',
  'Roasted Almonds',
  'Raspberry Kombucha',
  'Orange Dark Chocolate',
  'Orchard Trail Mix',
  'Grapefruit Spritz',
]

/**
 * Returns ids of products with a shop link, best sellers first in the order of their list, then
 * the rest in their given order.
 */
export const sortForShop = (products: Product[]) => {
  const sold = products.filter(({ shopLink }) => shopLink)
  // A best seller that is not sold yields an empty array, which flatMap drops, so no gap is left.
  const best = bestSellers.flatMap(name => sold.find(product => product.name === name) ?? [])
  // The Set keeps the first place of each product object, so a best seller is not repeated when
  // the whole sold list follows.
  return [...new Set([...best, ...sold])].map(({ id }) => id)
}

/**
 * The brand id also stands inside buttonUrl, so both must change together. Related ids follow the
 * order of the brand records, and a name not found there is left out.
 */
export const spotlight: Spotlight = {
  brandId: '139022',
  picture: '',
  relatedBrandIds: brands
    .filter(({ name }) => ['Pippinwell', 'Ridgeling'].includes(name))
    .map(({ id }) => id),
  promoDetail: '20% off your first box',
  detailPagePromoDetail: '20% off your first box of Savorine snacks',
  promoCode: 'FIRSTBOX',
  buttonText: 'See the deal',
  detailPageButtonText: 'Shop Savorine',
  buttonUrl: '/pages/shop?brand=139022',
  description: 'Chocolate, nuts and sparkling drinks, each with a label that you can read in one breath.',
  expirationDetail: 'Until the end of the season',
  isSpotlightEnabled: true,
  isPromoNeeded: true,
}

/**
 * Ids count from 1 after the poll id times ten: poll 350_001 gives 3_500_011, 3_500_012 and so on.
 * An eleventh option would take the first id of the next poll.
 */
const options = (pollId: number, ...texts: string[]) =>
  texts.map((optionText, index) => ({ id: pollId * 10 + index + 1, optionText }))

/** Each week had another question. */
const earlierPolls = `
Which snack goes to work with you? Nuts, Fruit, Crackers, None
How often do you cook at home? Every day, Most days, At weekends, Hardly ever
What makes you put a product back? Added sugar, Seed oils, Colors, The price
Which aisle confuses you most? Cereal, Yogurt, Bread, Sauces
What do you drink in the morning? Coffee, Tea, Water, Juice
Where do you keep your bread? In a box, In the fridge, In the freezer
Who writes your shopping list? I do, My partner, Everybody, There is no list
Which meal do you skip most often? Breakfast, Lunch, Dinner, None
What do you pack for a long drive? Trail mix, Sandwiches, Fruit, Whatever we find
How do you like your chocolate? Dark, Milk, White
Which oil stands beside your stove? Olive, Avocado, Coconut, Butter
How many products do you scan in a week? Up to five, Up to twenty, I lost count
What should our next video be about? Frozen food, Sunscreen, Baby food, Pet food
Do your children read labels? Yes, Sometimes, Not yet
What do you bake most? Bread, Cookies, Cake, Pizza
Which milk is in your fridge? Whole, Skimmed, Oat, Almond
When do you shop for groceries? In the morning, After work, At weekends
What is your favorite soup? Tomato, Lentil, Chicken, Pumpkin
How do you store leftovers? Glass, Steel, Plastic, There are none
Which spice can you not do without? Pepper, Cinnamon, Cumin, Chili
What do you buy in bulk? Rice, Nuts, Soap, Nothing
How long is your shopping trip? Half an hour, An hour, Longer
What do you eat at the cinema? Popcorn, Chocolate, Nothing
`
  .trim()
  .split('\n')

/** Shoppers whose votes are counted, although nothing else is known of them. */
const crowd = (size: number, answers: { id: number }[]) =>
  Object.fromEntries(
    Array.from({ length: size }, (_, place) => [
      200_301 + place,
      answers
        .slice((place * place) % answers.length)
        .slice(0, 1)
        .map(({ id }) => id),
    ]),
  )

const createEarlierPoll = (line: string, week: number): Poll => {
  // The lookbehind splits at the space after the question mark and keeps the mark in the question.
  const [questionText = '', answers = ''] = line.split(/(?<=\?) /)
  const id = 350_003 + week
  const offered = options(id, ...answers.split(', '))
  // The crowd has 20 to 79 voters: week 5 gives 65 % 60 = 5, hence 25. Each voter picks by squared
  // place, so place 3 among four answers takes 9 % 4 = 1, the second.
  const votes = crowd(20 + ((week * 13) % 60), offered)
  return { id, questionText, type: 'single_choice', isEnabled: false, options: offered, votes }
}

/**
 * Votes map a shopper id to option ids, which must match the options built above them: 3_500_012
 * is Baby food. Earlier polls take ids from 350_003 upwards.
 */
export const polls: Poll[] = [
  {
    id: 350_001,
    questionText: 'What should we review next?',
    type: 'single_choice',
    isEnabled: true,
    options: options(350_001, 'Frozen meals', 'Baby food', 'Protein powders', 'Spices'),
    votes: { 200102: [3_500_012], 200103: [3_500_014] },
  },
  {
    id: 350_002,
    questionText: 'Where do you read labels?',
    type: 'multiple_choice',
    isEnabled: false,
    options: options(350_002, 'In the store', 'At home', 'Online', 'Never'),
    votes: { 200101: [3_500_021, 3_500_022] },
  },
  ...earlierPolls.map(createEarlierPoll),
]
