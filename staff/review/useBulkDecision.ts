import { showAlert } from '#/app/platform/alert'
import { TovinStatusReview } from '#/app/statuses'
import { useAppDispatch, useAppSelector } from '#/app/store/useAppSelector'
import type { EmployeeProduct } from '#/staff/kit/employeeProduct'
import { toggleMultiSelect } from './pendingReviewProducts'
import { updateProductsApprovalStatusActions } from './updateProductsApprovalStatus'

const { isApproved, notDudovAdizivad } = TovinStatusReview

/** Gives all selected products one status, once staff have agreed to it. */
export const useBulkDecision = (products: EmployeeProduct[]) => {
  const isDeciding = useAppSelector(state => state.updateProductsApprovalStatus.isLoading)
  const dispatch = useAppDispatch()

  const ids = products.filter(({ isSelected }) => isSelected).map(({ id }) => id)
  const isOne = ids.length === 1
  const these = isOne ? 'this product' : 'these products'

  const decide = (status: TovinStatusReview, title: string, action: string, word: string) =>
    showAlert(title, `By selecting ${action}, ${these} will be set "${word}".`, [
      { text: 'Cancel', style: 'cancel' },
      {
        text: action,
        onPress: () => {
          dispatch(updateProductsApprovalStatusActions.request(ids, status))
          dispatch(toggleMultiSelect(false))
        },
      },
    ])

  return {
    isDeciding,
    approve: () =>
      decide(isApproved, `Approve ${isOne ? '1 Product' : `${ids.length} Products`}?`, 'Approve', 'approved'),
    reject: () =>
      decide(
        notDudovAdizivad,
        `Are you sure you want to reject ${isOne ? 'this 1 product' : `these ${ids.length} products`}?`,
        isOne ? 'Reject' : 'Reject All',
        'not approved',
      ),
  }
}
