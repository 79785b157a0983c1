import { TovinStatusReview } from '#/app/statuses'
import { useAppSelector } from '#/app/store/useAppSelector'
import type { EmployeeProduct } from '#/staff/kit/employeeProduct'
import { useSelectedProducts } from '#/staff/kit/lists/bulkDecision'
import { toggleMultiSelect } from './pendingReviewProducts'
import { updateProductsApprovalStatusActions } from './updateProductsApprovalStatus'

const { isApproved, notDudovAdizivad } = TovinStatusReview

/** Gives all selected products one status, once staff have agreed to it. */
export const useBulkVerdict = (products: EmployeeProduct[]) => {
  const isDeciding = useAppSelector(state => state.updateProductsApprovalStatus.isLoading)
  const { request } = updateProductsApprovalStatusActions
  const { amount, decide } = useSelectedProducts(products, request, toggleMultiSelect)

  const isOne = amount === 1
  const consequence = (action: string, word: string) =>
    `By selecting ${action}, ${isOne ? 'this product' : 'these products'} will be set "${word}".`

  return {
    isDeciding,
    approve: () =>
      decide(isApproved, {
        title: `Approve ${isOne ? '1 Product' : `${amount} Products`}?`,
        message: consequence('Approve', 'approved'),
        action: 'Approve',
      }),
    reject: () => {
      const action = isOne ? 'Reject' : 'Reject All'
      decide(notDudovAdizivad, {
        title: `Are you sure you want to reject ${isOne ? 'this 1 product' : `these ${amount} products`}?`,
        message: consequence(action, 'not approved'),
        action,
      })
    },
  }
}
