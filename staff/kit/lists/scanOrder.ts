import { CATEGORY_IDS, type SortPickerItem } from '#/app/constants'
import type { FilterChoice, FilterSet } from './FilterDropdown'

/** Queues that show what shoppers scan most start with this sort key. */
export const InitialSortType = 'scan_counter:desc,id:asc'

export const pendingCustomerProductsSortPickerData: readonly SortPickerItem[] = [
  { label: 'Scan', value: InitialSortType },
  { label: 'Scan Date', value: 'last_scan_date:desc' },
]

const categories = [
  'Personal Care',
  'Supplements',
  'Household',
  'Oral Hygiene',
  'Pet Food',
  'Alcoholic Beverages',
  'Miscellaneous',
] as const

/** The category filter sends a word of its own, or the id of a category. */
export const filters: FilterSet = {
  categoriesFilter: {
    filterTitle: 'Categories',
    filterValues: {
      foodOnly: { title: 'Food only', value: 'foodOnly' },
      missing: { title: 'Missing category', value: 'missing' },
      ...Object.fromEntries(categories.map(name => [name, { title: name, value: CATEGORY_IDS[name] }])),
    },
  },
}

/** The choice with which these queues open. */
export const initialFilters: FilterChoice = { categoriesFilter: 'foodOnly' }
