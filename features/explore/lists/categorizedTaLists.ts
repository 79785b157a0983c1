import { createAction } from '@reduxjs/toolkit'
import { emptySlice } from '#/app/store/emptySlice'
import type { Id, ProductSummary } from '#/features/lists/records'

/** A part of a list by store. */
export interface TaSublist {
  id: Id
  name: string
  isActive?: boolean
  instacartListLink?: string
  isInstacartLinkActive?: boolean
  products?: ProductSummary[]
}

/** A shopping list that the reviewer put together for one store. */
export interface CategorizedTaList {
  id: Id
  name: string
  image?: string
  isActive?: boolean
  isInstacartLinkActive?: boolean
  instacartRetailer?: { id: Id; name: string }
  taSublists?: TaSublist[]
}

interface State {
  /** The lists that shoppers may see. */
  previewList: { categorizedTaLists: CategorizedTaList[]; isFetching: boolean }
  isInitialFetching: boolean
  categorizedTaLists: CategorizedTaList[]
  isFetching: boolean
  error: unknown
}

const initialState: State = {
  previewList: { categorizedTaLists: [], isFetching: false },
  isInitialFetching: true,
  categorizedTaLists: [],
  isFetching: false,
  error: {},
}

export const categorizedTaListsRequest = createAction('categorizedTaLists/categorizedTaListsRequest')

export const categorizedTaLists = emptySlice(initialState)
