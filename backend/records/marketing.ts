import { brands } from './brands'
import type { Poll, Product, Promotion, Spotlight } from './types'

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

export const sortForShop = (products: Product[]) => {
  const sold = products.filter(({ shopLink }) => shopLink)
  const best = bestSellers.flatMap(name => sold.find(product => product.name === name) ?? [])
  return [...new Set([...best, ...sold])].map(({ id }) => id)
}

export const spotlight: Spotlight = {
  brandId: '139022',
  picture: 'deals/139022',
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

const options = (pollId: number, ...texts: string[]) =>
  texts.map((optionText, index) => ({ id: pollId * 10 + index + 1, optionText }))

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
]
