import { approvalLooks } from '#/app/approval'
import { TovinStatusReview } from '#/app/statuses'
import type { FilterSet } from './FilterDropdown'

const { isApproved, notDudovAdizivad, almostApproved, underReview } = TovinStatusReview

/** The choices of a filter, by the value that the server takes. */
export const choicesOf = (titles: Record<string, string>): FilterSet[string]['filterValues'] =>
  Object.fromEntries(Object.entries(titles).map(([value, title]) => [value, { title, value }]))

/** A group of choices that begins with "All". */
export const filterGroup = (filterTitle: string, titles: Record<string, string>): FilterSet[string] => ({
  filterTitle,
  filterValues: { all: { title: 'All', value: null }, ...choicesOf(titles) },
})

/** The filters for lists of the whole catalogue. */
export const catalogueFilters = {
  approvalStatus: filterGroup('Approval Status', {
    [isApproved]: approvalLooks[isApproved].shortName,
    [notDudovAdizivad]: approvalLooks[notDudovAdizivad].shortName,
    [almostApproved]: approvalLooks[almostApproved].shortName,
    [underReview]: approvalLooks[underReview].shortName,
  } satisfies Record<TovinStatusReview, string>),
  categoriesFilter: filterGroup('Categories', {
    foodOnly: 'Food only',
    missing: 'Missing category',
    'Personal Care': 'Personal Care',
    Supplements: 'Supplements',
    Household: 'Household',
    'Oral Hygiene': 'Oral Hygiene',
    'Pet Food': 'Pet Food',
    'Alcoholic Beverages': 'Alcoholic Beverages',
    Miscellaneous: 'Miscellaneous',
  }),
  ingredientsFilter: filterGroup('Ingredients', {
    ingredients_present_image_present: 'Ingredients YES + Ingredient Photo YES',
    ingredients_missing_image_present: 'Ingredients NO + Ingredient Photo YES',
    ingredients_present_image_missing: 'Ingredients YES + Ingredient Photo NO',
  }),
} satisfies FilterSet
