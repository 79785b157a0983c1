import type { SortPickerItem } from '#/app/constants'

/** Queues that show what shoppers scan most start with this sort key. */
export const InitialSortType = 'scan_counter:desc,id:asc'

export const pendingCustomerProductsSortPickerData: readonly SortPickerItem[] = [
  { label: 'Scan', value: InitialSortType },
  { label: 'Scan Date', value: 'last_scan_date:desc' },
]
