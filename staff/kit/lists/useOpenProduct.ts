import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useRef, useState } from 'react'
import { showGeneralNetworkErrorToast } from '#/app/api/networkToasts'
import { useAppSelector } from '#/app/store/useAppSelector'
import { isOutdated, readProduct } from '#/staff/kit/editor/savedProducts'
import type { EmployeeProduct } from '#/staff/kit/employeeProduct'

/**
 * Opens a listed product: `open` gets it with all that the server knows of it, which may have to be loaded
 * first. Nothing opens if people have left the list by then.
 */
export const useOpenProduct = (open: (product: EmployeeProduct) => void) => {
  const saved = useAppSelector(state => state.savedProducts)
  const awaited = useRef<EmployeeProduct>(undefined)
  const [isOpening, setIsOpening] = useState(false)

  const wait = useCallback((product?: EmployeeProduct) => {
    awaited.current = product
    setIsOpening(product !== undefined)
  }, [])
  useFocusEffect(useCallback(() => () => wait(undefined), [wait]))

  const openProduct = async (product: EmployeeProduct) => {
    if (awaited.current) return
    if (!isOutdated(product, saved)) return open(product)
    wait(product)
    const whole = await readProduct(product).catch(() => undefined)
    if (awaited.current !== product) return
    wait(undefined)
    if (whole) open(whole)
    else showGeneralNetworkErrorToast()
  }

  return { openProduct, isOpening }
}
