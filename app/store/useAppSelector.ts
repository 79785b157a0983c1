import { useDispatch, useSelector } from 'react-redux'
import type { AppDispatch } from '#/shell/createAppStore'
import type { RootState } from '#/shell/rootReducer'

export const useAppSelector = useSelector.withTypes<RootState>()
export const useAppDispatch = useDispatch.withTypes<AppDispatch>()
