import { type ActionCreatorsMapObject, bindActionCreators, type Dispatch } from '@reduxjs/toolkit'
import { useMemo } from 'react'
import { useDispatch } from 'react-redux'

type Creators = ((...args: never[]) => { type: string }) | ActionCreatorsMapObject

const bind = <Bound extends Creators>(creators: Bound, dispatch: Dispatch) =>
  bindActionCreators(creators as ActionCreatorsMapObject, dispatch) as unknown as Bound

/** The creators bound to the store. They stay the same at every render, so effects can depend on them. */
export const useAction = <Bound extends Creators>(creators: Bound): Bound => {
  const dispatch = useDispatch()
  return useMemo(() => bind(creators, dispatch), [creators, dispatch])
}
