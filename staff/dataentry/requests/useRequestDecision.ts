import { useState } from 'react'
import { useStore } from 'react-redux'
import { endpointSchema, queryOf } from '#/app/api/endpointSchema'
import { succeeded } from '#/app/api/replies'
import { TIME_OFFSET } from '#/app/constants'
import { isSameId } from '#/app/ids'
import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import { isUnderWay } from '#/app/store/pagedList'
import type { RootState } from '#/app/store/rootState'
import { rootSelectors } from '#/app/store/selectors'
import { useAppDispatch, useAppSelector } from '#/app/store/useAppSelector'
import { mayWrite } from '#/staff/kit/editor/ingredientsSync'
import type { ProductDraft } from '#/staff/kit/editor/productDraft'
import { productForm } from '#/staff/kit/editor/productForm'
import { useSaveLog } from '#/staff/kit/editor/saveLog'
import { useDecisions } from '#/staff/kit/editor/useDecisions'
import type { EmployeeProduct } from '#/staff/kit/employeeProduct'
import { tellTrouble } from '#/staff/kit/failures'
import type { Write } from '#/staff/kit/sendWrite'
import { productRequestDecided, productRequestsListActions } from './productRequests'

const {
  'product/create': creation,
  'productRequest/delete': deletion,
  'productRequest/skip': skipping,
} = endpointSchema.employee

const texts = ['name', 'ingredients', 'activeIngredients', 'inactiveIngredients', 'containsClause'] as const

/** The form that creates a product. Photos that it lacks are taken from the request. */
export const creationForm = (draft: ProductDraft) =>
  productForm(
    draft,
    'id',
    'photos',
    ...texts.filter(name => draft[name]),
    'brandId',
    'brandName',
    'deleteBrand',
    ...(draft.categories[0]?.id ? (['categoryId'] as const) : []),
    'offset',
  )

/** What staff can do with a shopper's request, and where they go from there. */
export const useRequestDecision = (
  { id, name, upc = '' }: EmployeeProduct,
  draft: ProductDraft,
  changedFields: string[],
) => {
  const navigation = useAppNavigation<'CreateProduct'>()
  const dispatch = useAppDispatch()
  const store = useStore<RootState>()
  const queue = useAppSelector(rootSelectors.getCustomerPhotos)
  const logSave = useSaveLog()
  const { once, send, isBusy, isDone } = useDecisions(undefined, name || upc)
  const [result, setResult] = useState('')
  const findNext = (requests: EmployeeProduct[]) => requests.find(request => !isSameId(request.id, id))
  const next = findNext(queue.products)
  const isLoading = !next && isUnderWay(queue)

  const openNext = () => {
    // After a failure the list has been loaded again, while the alert was up.
    const request = findNext(rootSelectors.getCustomerPhotos(store.getState()).products)
    // Photos that come one after another are often of one brand.
    if (request) navigation.replaceParams({ ...request, brand: draft.brand })
    else navigation.popTo('CustomersPhotos')
  }

  const settle = async (outcome: string, decision: Write) => {
    setResult(outcome)
    const isSettled = await send({
      ...decision,
      judge: succeeded,
      tell: failure =>
        tellTrouble(
          failure,
          next && navigation.isFocused()
            ? [
                { text: 'OK', style: 'cancel' },
                { text: 'Go to Next Photo', onPress: openNext },
              ]
            : undefined,
        ),
      // A colleague may have decided already, or the answer was lost.
      onFailure: () => dispatch(productRequestsListActions.request({ isRefreshing: true })),
    })
    if (!isSettled) return
    dispatch(productRequestDecided(id))
    logSave({ upc, changedFields, source: 'CustomerPhotos' })
  }

  return {
    isBusy,
    approve: once(async () => {
      if (!(await mayWrite())) return
      await settle('Product Created', { endpoint: creation, form: () => creationForm(draft) })
    }),
    reject: once(() =>
      settle('Product Request Rejected', {
        endpoint: deletion.withParams(queryOf({ offset: TIME_OFFSET })),
        id,
        method: 'DELETE',
      }),
    ),
    skip: once(() => settle('Product Request Skipped', { endpoint: skipping, id })),
    dialog: {
      isVisible: isDone,
      title: result,
      links: [
        { text: 'View Customer Photos', onPress: () => navigation.popTo('CustomersPhotos') },
        { text: 'Back to Data Entry', onPress: () => navigation.popTo('DataEntry') },
        (next || isLoading) && {
          text: 'Go to Next Photo',
          onPress: openNext,
          isLoading,
          isNext: true,
        },
      ],
    },
  }
}
