import { useState } from 'react'
import { endpointSchema, queryOf } from '#/app/api/endpointSchema'
import { GENERAL_FAILURE, succeeded } from '#/app/api/replies'
import { TIME_OFFSET } from '#/app/constants'
import { isSameId } from '#/app/ids'
import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import { showAlert } from '#/app/platform/alert'
import { isUnderWay } from '#/app/store/pagedList'
import { rootSelectors } from '#/app/store/selectors'
import { useAppDispatch, useAppSelector } from '#/app/store/useAppSelector'
import { mayWrite } from '#/staff/kit/editor/ingredientsSync'
import type { ProductDraft } from '#/staff/kit/editor/productDraft'
import { productForm } from '#/staff/kit/editor/productForm'
import { useSaveLog } from '#/staff/kit/editor/saveLog'
import { useDecisions } from '#/staff/kit/editor/useDecisions'
import type { EmployeeProduct } from '#/staff/kit/employeeProduct'
import { productRequestDecided } from './productRequests'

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

const tell = (answer: unknown) => showAlert(GENERAL_FAILURE, JSON.stringify(answer))

/** What staff can do with a shopper's request, and where they go from there. */
export const useRequestDecision = (
  { id, upc = '' }: EmployeeProduct,
  draft: ProductDraft,
  changedFields: string[],
) => {
  const navigation = useAppNavigation<'CreateProduct'>()
  const dispatch = useAppDispatch()
  const queue = useAppSelector(rootSelectors.getCustomerPhotos)
  const logSave = useSaveLog()
  const { once, send, isBusy, isDone } = useDecisions()
  const [result, setResult] = useState('')
  const next = queue.products.find(request => !isSameId(request.id, id))
  const isLoading = !next && isUnderWay(queue)

  const settle = async (outcome: string, decision: Parameters<typeof send>[0]) => {
    setResult(outcome)
    if (!(await send({ judge: succeeded, tell, ...decision }))) return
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
          // Photos that come one after another are often of one brand.
          onPress: () => navigation.replaceParams({ ...next, brand: draft.brand }),
          isLoading,
        },
      ],
    },
  }
}
