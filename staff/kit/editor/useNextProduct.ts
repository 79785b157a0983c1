import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { showGeneralNetworkErrorToast } from '#/app/api/networkToasts'
import type { Id } from '#/app/ids'
import { useAppSelector } from '#/app/store/useAppSelector'
import type { EmployeeProduct } from '#/staff/kit/employeeProduct'
import { getNextReviewProduct } from './nextProduct'
import { isOutdated, readProduct } from './savedProducts'

/**
 * The step to the product that followed in the queue when the editor opened; none while there is no other. It puts the
 * product into the route, together with what else the route has to hold. What can't be read is told, and the editor
 * stays.
 */
export const useNextProduct = (queue: EmployeeProduct[], currentId: Id) => {
  const navigation = useNavigation()
  const saved = useAppSelector(state => state.savedProducts)
  const [held, hold] = useState<EmployeeProduct>()
  // The queue may be on its way when the editor opens.
  const next = held ?? getNextReviewProduct(queue, currentId)
  if (next !== held) hold(next)
  if (!next) return undefined

  return async (others: object = {}) => {
    const product = isOutdated(next, saved) ? await readProduct(next).catch(() => undefined) : next
    // People may have gone on meanwhile.
    if (!navigation.isFocused()) return
    if (product) navigation.replaceParams({ ...product, ...others })
    else showGeneralNetworkErrorToast()
  }
}
