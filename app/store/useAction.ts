import { type ActionCreatorsMapObject, bindActionCreators, type Dispatch } from '@reduxjs/toolkit'
import { useMemo } from 'react'
import { useDispatch } from 'react-redux'

type Creators = ((...args: never[]) => { type: string }) | ActionCreatorsMapObject

const bind = <Bound extends Creators>(creators: Bound, dispatch: Dispatch) =>
  bindActionCreators(creators as ActionCreatorsMapObject, dispatch) as unknown as Bound

/** The creators bound to the store: the same functions at every render, so that effects can name them. */
export const useAction = <Bound extends Creators>(creators: Bound): Bound => {
  const dispatch = useDispatch()
  return useMemo(() => bind(creators, dispatch), [creators, dispatch])
}
