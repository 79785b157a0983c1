import type { SortPickerItem } from '#/app/constants'
import type { FilterChoice, FilterSet } from './FilterDropdown'

/** Queues that show what shoppers scan most start with this sort key. */
export const InitialSortType = 'scan_counter:desc,id:asc'

export const pendingCustomerProductsSortPickerData: readonly SortPickerItem[] = [
  { label: 'Scan', value: InitialSortType },
  { label: 'Scan Date', value: 'last_scan_date:desc' },
]

/** What the category filter sends: a word of its own, or the id of a category. */
export const FiltersType = {
  foodOnly: 'foodOnly',
  missing: 'missing',
  'Personal Care': '100086',
  Supplements: '100078',
  Household: '100087',
  'Oral Hygiene': '100080',
  'Pet Food': '100085',
  'Alcoholic Beverages': '100075',
  Miscellaneous: '100081',
} as const

const titles: Record<string, string> = { foodOnly: 'Food only', missing: 'Missing category' }

export const filters: FilterSet = {
  categoriesFilter: {
    filterTitle: 'Categories',
    filterValues: Object.fromEntries(
      Object.entries(FiltersType).map(([key, value]) => [key, { title: titles[key] ?? key, value }]),
    ),
  },
}

/** The choice with which these queues open. */
export const initialFilters: FilterChoice = { categoriesFilter: FiltersType.foodOnly }
