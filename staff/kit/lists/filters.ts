import { approvalLooks } from '#/app/approval'
import { CATEGORY_IDS } from '#/app/constants'
import { TovinStatusReview } from '#/app/statuses'
import type { FilterChoice, FilterSet } from './FilterDropdown'

const { isApproved, notDudovAdizivad, almostApproved, underReview } = TovinStatusReview

/** The choices of a filter, by the value that the server takes. */
export const choicesOf = (titles: Record<string, string>): FilterSet[string]['filterValues'] =>
  Object.fromEntries(Object.entries(titles).map(([value, title]) => [value, { title, value }]))

/** A group of choices that begins with "All". */
export const filterGroup = (filterTitle: string, titles: Record<string, string>): FilterSet[string] => ({
  filterTitle,
  filterValues: { all: { title: 'All', value: null }, ...choicesOf(titles) },
})

const words = { foodOnly: 'Food only', missing: 'Missing category' }

const categories = [
  'Personal Care',
  'Supplements',
  'Household',
  'Oral Hygiene',
  'Pet Food',
  'Alcoholic Beverages',
  'Miscellaneous',
] as const

/** The filters for lists of the whole catalogue, which take a category by its name. */
export const catalogueFilters = {
  approvalStatus: filterGroup('Approval Status', {
    [isApproved]: approvalLooks[isApproved].shortName,
    [notDudovAdizivad]: approvalLooks[notDudovAdizivad].shortName,
    [almostApproved]: approvalLooks[almostApproved].shortName,
    [underReview]: approvalLooks[underReview].shortName,
  } satisfies Record<TovinStatusReview, string>),
  categoriesFilter: filterGroup('Categories', {
    ...words,
    ...Object.fromEntries(categories.map(name => [name, name])),
  }),
  ingredientsFilter: filterGroup('Ingredients', {
    ingredients_present_image_present: 'Ingredients YES + Ingredient Photo YES',
    ingredients_missing_image_present: 'Ingredients NO + Ingredient Photo YES',
    ingredients_present_image_missing: 'Ingredients YES + Ingredient Photo NO',
  }),
} satisfies FilterSet

/** The filter of queues that show first what shoppers scan most. They take a category by its id. */
export const scanQueueFilters: FilterSet = {
  categoriesFilter: {
    filterTitle: 'Categories',
    filterValues: {
      ...choicesOf(words),
      ...Object.fromEntries(categories.map(name => [name, { title: name, value: CATEGORY_IDS[name] }])),
    },
  },
}

/** The choice with which these queues open. */
export const initialFilters: FilterChoice = { categoriesFilter: 'foodOnly' }
