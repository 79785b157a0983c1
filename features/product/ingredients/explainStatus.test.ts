import { type CatalogProduct, initialProductValue } from '#/features/product/catalogProduct'
import { explainStatus } from './explainStatus'
import type { IngredientSetEntry } from './ingredientMarkup'

const entry = (
  displayName: string,
  approvalStatus: IngredientSetEntry['approvalStatus'],
): IngredientSetEntry => ({
  id: displayName,
  highlighterId: displayName,
  name: displayName,
  displayName,
  approvalStatus,
})

const ingredientsSet = [
  entry('Water', 'approved'),
  entry('Red', 'not_approved'),
  entry('Sugar', 'not_approved'),
]
const text = 'It is all organic.'

interface Case {
  what: string
  product: Partial<CatalogProduct>
  isInTwoLists?: boolean
  explanation?: { title: string; text?: string; culprits?: string[] }
}

test.each<Case>([
  {
    what: 'An exception is explained',
    product: { approvalStatus: 'approved', approvalStatusException: text },
    explanation: { title: 'Exception! Why “Tovin Approved”?', text },
  },
  {
    what: 'Ingredients are no reason for an almost approved product',
    product: { approvalStatus: 'almost_approved', processedIngredientsV2: '<*Red>Red<Red*>', ingredientsSet },
  },
  {
    what: 'Nothing is said of a product under review',
    product: { approvalStatus: 'pending_approval', approvalStatusException: text },
  },
  {
    what: 'The words of staff count where no ingredient is to blame',
    product: {
      approvalStatus: 'not_approved',
      approvalStatusException: text,
      processedIngredientsV2: '<*Water>Water<Water*>',
      ingredientsSet,
    },
    explanation: { title: 'Why “Not Tovin Approved”?', text },
  },
  {
    what: 'Each ingredient to blame is named once, in place of the words of staff',
    product: {
      approvalStatus: 'not_approved',
      approvalStatusException: text,
      processedIngredientsV2: '<*Sugar>Sugar<Sugar*>, <*Red>Red 40<Red*>, <*Sugar>sugar<Sugar*>',
      ingredientsSet,
    },
    explanation: { title: 'Why “Not Tovin Approved”?', culprits: ['Sugar', 'Red'] },
  },
  {
    what: 'Those of two lists are found, the inactive ones first',
    product: {
      approvalStatus: 'not_approved',
      activeIngredients: 'Sugar',
      inactiveIngredients: 'Red 40',
      processedActiveIngredientsV2: '<*Sugar>Sugar<Sugar*>',
      processedInactiveIngredientsV2: '<*Red>Red 40<Red*>',
      activeIngredientsSet: ingredientsSet,
      inactiveIngredientsSet: ingredientsSet,
    },
    isInTwoLists: true,
    explanation: { title: 'Why “Not Tovin Approved”?', culprits: ['Red', 'Sugar'] },
  },
])('$what', ({ product, isInTwoLists = false, explanation }) => {
  const found = explainStatus({ ...initialProductValue, ...product }, isInTwoLists)
  const culprits = found?.culprits?.map(({ displayName }) => displayName)
  expect(found && { ...found, culprits }).toEqual(explanation)
})
