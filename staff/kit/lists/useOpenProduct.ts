import { useAppSelector } from '#/app/store/useAppSelector'
import { isOutdated, readProduct } from '#/staff/kit/editor/savedProducts'
import type { EmployeeProduct } from '#/staff/kit/employeeProduct'
import { useOpenRecord } from './useOpenRecord'

/**
 * Opens a listed product: `open` gets it with all that the server knows of it, which may have to be loaded
 * first. Nothing opens if people have left the list by then.
 */
export const useOpenProduct = (open: (product: EmployeeProduct) => void) => {
  const saved = useAppSelector(state => state.savedProducts)
  const { openRecord, opening } = useOpenRecord(readProduct, open)
  const isOpening = opening !== undefined

  const openProduct = (product: EmployeeProduct) => {
    if (isOpening) return
    if (isOutdated(product, saved)) openRecord(product)
    else open(product)
  }

  return { openProduct, isOpening }
}
