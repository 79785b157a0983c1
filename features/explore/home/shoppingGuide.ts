import { createAction } from '@reduxjs/toolkit'
import { emptySlice } from '#/app/store/emptySlice'

/** How far the load of the home's contents is. The contents lie in the slices of their own. */
interface State {
  isFetching: boolean
  isFinished: boolean
  error: unknown
}

const initialState: State = { isFetching: false, isFinished: false, error: {} }

export const exploreScreenRequest = createAction('exploreScreen/exploreScreenRequest')

export const explore = emptySlice(initialState)
