import { createAction } from '@reduxjs/toolkit'
import { emptySlice } from '#/app/store/emptySlice'
import type { PageRequest } from '#/app/store/pagedSteps'
import type { Watcher } from '#/app/store/watch'
import type { EmployeeProduct } from '#/staff/kit/employeeProduct'
import { allergensListing, allergensListingWatchers } from './allergens/allergensListing'
import { ingredientsListing, ingredientsListingWatchers } from './ingredients/ingredientsListing'

export const dataEntryApprovalsRequest = createAction<PageRequest>(
  'dataEntryApprovals/dataEntryApprovalsRequest',
)

export const reducers = {
  allergensListing,
  dataEntryApprovals: emptySlice({ products: [] as EmployeeProduct[] }),
  employeePerformance: emptySlice({}),
  ingredientsListing,
  productsFromPhotos: emptySlice({ products: [] as EmployeeProduct[] }),
  scanRange: emptySlice({}),
  userManagement: emptySlice({ type: 'all' }),
}

export const watchers: Watcher[] = [...allergensListingWatchers, ...ingredientsListingWatchers]
