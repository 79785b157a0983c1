import { useAppSelector } from '#/app/store/useAppSelector'
import { mayWrite } from '#/staff/kit/editor/ingredientsSync'
import type { EmployeeProduct } from '#/staff/kit/employeeProduct'
import { useSelectedProducts } from '#/staff/kit/lists/bulkDecision'
import { useOnePress } from '#/ui/useOnePress'
import { bulkDecisionActions } from './bulkDecision'
import { toggleMultiSelect } from './productRequests'

/** Decides on all selected requests, once staff have agreed to it. */
export const useBulkRequestDecision = (requests: EmployeeProduct[]) => {
  const once = useOnePress()
  const isDeciding = useAppSelector(state => state.productRequestsSubmission.isLoading)
  const { amount, decide } = useSelectedProducts(requests, bulkDecisionActions.request, toggleMultiSelect)

  const isOne = amount === 1
  const photos = isOne ? '1 Photo' : `${amount} Photos`
  const items = isOne ? 'this item' : 'these items'

  return {
    isDeciding,
    approve: once(async () => {
      if (!(await mayWrite())) return
      decide('approve', {
        title: `Approve ${photos}?`,
        message: `By selecting Approve, ${items} will be transferred to Edit Item section.`,
        action: 'Approve',
      })
    }),
    reject: once(async () => {
      if (!(await mayWrite())) return
      const action = isOne ? 'Delete' : 'Delete All'
      decide('delete', {
        title: `Are you sure you want to delete ${isOne ? 'this 1 photo' : `these ${amount} photos`}?`,
        message: `By selecting ${action}, ${isOne ? 'this photo' : 'these photos'} will be removed from the database.`,
        action,
      })
    }),
    skip: () =>
      decide('skip', {
        title: `Skip ${photos}?`,
        message: `By selecting Skip, ${items} will be hidden in Customers Photos list.`,
        action: 'Skip',
      }),
  }
}
