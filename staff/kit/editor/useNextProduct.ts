import { useNavigation } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { showGeneralNetworkErrorToast } from '#/app/api/networkToasts'
import type { Id } from '#/app/ids'
import { useAppSelector } from '#/app/store/useAppSelector'
import type { EmployeeProduct } from '#/staff/kit/employeeProduct'
import { getNextReviewProduct } from './nextProduct'
import { isOutdated, readAhead } from './savedProducts'

/**
 * Opens the product that followed in the queue when the editor opened. Undefined while there is none. `others` are
 * further parameters of the route. If the product can't be loaded, a toast says so and the editor stays. `isDone`:
 * whether the dialog that offers it is up.
 */
export const useNextProduct = (queue: EmployeeProduct[], currentId: Id, isDone: boolean) => {
  const navigation = useNavigation()
  const saved = useAppSelector(state => state.savedProducts)
  const [held, hold] = useState<EmployeeProduct>()
  // The queue may still be loading when the editor opens.
  const next = held ?? getNextReviewProduct(queue, currentId)
  if (next !== held) hold(next)

  const latest = useRef<ReturnType<typeof readAhead>>(undefined)
  useEffect(() => {
    if (isDone && next) latest.current = readAhead(next)
  }, [isDone, next])
  if (!next) return undefined

  return async (others: object = {}) => {
    const product = isOutdated(next, saved) ? await latest.current?.().catch(() => undefined) : next
    // People may have left the editor.
    if (!navigation.isFocused()) return
    if (product) navigation.replaceParams({ ...product, ...others })
    else showGeneralNetworkErrorToast()
  }
}
