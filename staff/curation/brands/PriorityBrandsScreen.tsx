import { useState } from 'react'
import { useLayoutAnimation } from '#/app/layoutAnimation'
import { useKeepLoaded } from '#/app/navigation/useKeepLoaded'
import { useAction } from '#/app/store/useAction'
import { useAppSelector } from '#/app/store/useAppSelector'
import { BrandListScreen } from './BrandListScreen'
import { getPriorityBrandsActions } from './brandLists'

/** Staff choose the brands whose products come first. */
export function PriorityBrandsScreen() {
  const list = useAppSelector(state => state.priorityBrands)
  const load = useAction(getPriorityBrandsActions.request)
  useKeepLoaded(list.hasFailed, load)
  useLayoutAnimation(list.brands)

  const [isPulled, setIsPulled] = useState(false)
  if (isPulled && !list.isFetching) setIsPulled(false)

  return (
    <BrandListScreen
      kind="Priority"
      list={list}
      load={load}
      flags={{ isPriority: true }}
      onRefresh={() => {
        load()
        setIsPulled(true)
      }}
      isRefreshing={isPulled}
    />
  )
}
