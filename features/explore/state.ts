import { createAction } from '@reduxjs/toolkit'
import { emptySlice } from '#/app/store/emptySlice'
import type { Watcher } from '#/app/store/watch'
import { taLists, taListsWatchers } from './taLists'

export const exploreScreenRequest = createAction('exploreScreen/exploreScreenRequest')
export const promotionsRequest = createAction<{ all?: boolean } | undefined>('promotions/promotionsRequest')

export const reducers = {
  taLists,
  brands: emptySlice({ isBrandModalVisible: false }),
  categories: emptySlice({}),
  promotions: emptySlice({}),
  sellableProducts: emptySlice({}),
  spotlightBrand: emptySlice({}),
  stores: emptySlice({}),
  activeStoreCategories: emptySlice({}),
  categorizedTaLists: emptySlice({}),
  explore: emptySlice({}),
}

/** What each persisted slice forgets at a restart. */
export const forgottenAtRestart = {
  taLists: ['isFetching'],
  brands: [],
  categories: [],
  promotions: [],
  sellableProducts: [],
  spotlightBrand: [],
  stores: [],
} as const

export const watchers: Watcher[] = taListsWatchers
