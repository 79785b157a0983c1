import type { Category } from './types'

interface Aisle {
  id: string
  name: string
  picture: string
  /** Ids and names of the shelves in it. */
  shelves: [string, string][]
}

/** The category of products that nobody has sorted yet. */
export const UNSORTED_ID = '100088'
const unsorted: Aisle = { id: UNSORTED_ID, name: 'Food & Drink', picture: 'food-and-drinks', shelves: [] }

export const ALCOHOL_ID = '100075'

const aisles: Aisle[] = [
  {
    id: '100101',
    name: 'Dairy & Eggs',
    picture: 'dairy',
    shelves: [
      ['100002', 'Yogurt'],
      ['100003', 'Milk'],
      ['100004', 'Cheese'],
      ['100005', 'Butter & Spreads'],
      ['100006', 'Plant Milk'],
    ],
  },
  {
    id: '100102',
    name: 'Bakery & Breakfast',
    picture: 'bakery',
    shelves: [
      ['100007', 'Bread'],
      ['100008', 'Tortillas & Wraps'],
      ['100009', 'Cereal'],
      ['100010', 'Granola & Oats'],
      ['100011', 'Nut Butters'],
      ['100029', 'Honey & Syrup'],
    ],
  },
  {
    id: '100103',
    name: 'Pantry',
    picture: 'pantry',
    shelves: [
      ['100012', 'Pasta'],
      ['100013', 'Pasta Sauce'],
      ['100015', 'Soup'],
      ['100016', 'Beans & Grains'],
      ['100032', 'Oils & Vinegars'],
      ['100017', 'Condiments'],
      ['100034', 'Spices & Herbs'],
      ['100018', 'Canned Fish'],
      [ALCOHOL_ID, 'Alcoholic Beverages'],
    ],
  },
  {
    id: '100104',
    name: 'Snacks & Sweets',
    picture: 'snacks',
    shelves: [
      ['100019', 'Chips'],
      ['100020', 'Crackers'],
      ['100021', 'Bars'],
      ['100022', 'Cookies'],
      ['100023', 'Chocolate'],
      ['100024', 'Nuts & Trail Mix'],
    ],
  },
  {
    id: '100105',
    name: 'Drinks',
    picture: 'drinks',
    shelves: [
      ['100025', 'Water'],
      ['100026', 'Sparkling Drinks'],
      ['100027', 'Juice'],
      ['100028', 'Coffee & Tea'],
    ],
  },
  {
    id: '100106',
    name: 'Frozen',
    picture: 'frozen',
    shelves: [
      ['100030', 'Ice Cream'],
      ['100031', 'Frozen Pizza'],
      ['100033', 'Frozen Vegetables'],
    ],
  },
  {
    id: '100107',
    name: 'Health & Beauty',
    picture: 'personal-care',
    shelves: [
      ['100080', 'Oral Hygiene'],
      ['100086', 'Personal Care'],
      ['100078', 'Supplements'],
    ],
  },
  {
    id: '100108',
    name: 'Home & Pets',
    picture: 'home',
    shelves: [
      ['100087', 'Household'],
      ['100085', 'Pet Food'],
      ['100081', 'Miscellaneous'],
    ],
  },
]

const buyDescription = (name: string) =>
  `Short ingredient lists that you could cook from. The best ${name.toLowerCase()} needs little more than its name says.`
const avoidDescription = (name: string) =>
  `Colors, flavors and sweeteners that only make cheap ${name.toLowerCase()} look and taste like the real thing.`

const createCategory = (id: string, name: string, picture: string, parentId: string | null): Category => ({
  id,
  name,
  picture,
  parentId,
  buyDescription: buyDescription(name),
  avoidDescription: avoidDescription(name),
})

/** Aisles without food. */
const householdAisleIds = ['100107', '100108']

/** Aisles, each followed by its shelves. */
export const categories = [...aisles, unsorted].flatMap(({ id, name, picture, shelves }) => [
  createCategory(id, name, picture, null),
  ...shelves.map(([shelfId, shelf]) => createCategory(shelfId, shelf, `shelf-${shelfId}`, id)),
])

/** Shelves that the queues for food leave out. */
export const otherShelfIds = categories
  .filter(({ id, parentId }) => id === ALCOHOL_ID || (parentId && householdAisleIds.includes(parentId)))
  .map(({ id }) => id)
