import { buildForm } from '#/app/api/forms'
import { DEFAULT_IMAGE_NAME } from '#/app/constants'
import type { Id } from '#/app/ids'
import type { TaList } from '#/features/explore/lists/taLists'
import { newPicture } from '#/staff/curation/newPicture'
import type { PickedProduct } from './ProductsPicker'

/** The fields that both kinds of curated lists have. */
export type ListRecord = Pick<
  TaList,
  'id' | 'name' | 'image' | 'isActive' | 'isInstacartLinkActive' | 'instacartRetailer'
>

/** The list as its editor holds it. */
export interface ListDraft {
  /** Missing until the server has the list. */
  id?: Id
  name: string
  image: string
  isActive: boolean
  isInstacartLinkActive: boolean
  /** Empty if no shop is chosen. */
  retailerId: string
  /** For a list by store, only the products to add. */
  products: PickedProduct[]
}

export type ListKind = 'taList' | 'categorizedTaList'

export const listDraftOf = (list?: ListRecord, products: PickedProduct[] = []): ListDraft => ({
  id: list?.id,
  name: list?.name ?? '',
  image: list?.image ?? '',
  isActive: list?.isActive ?? false,
  isInstacartLinkActive: list?.isInstacartLinkActive ?? false,
  retailerId: list?.instacartRetailer?.id ? String(list.instacartRetailer.id) : '',
  products,
})

/** The form that saves a list, its fields in the server's order. Fails if the new logo can't be read. */
export const listForm = async (kind: ListKind, draft: ListDraft) => {
  const isByStore = kind === 'categorizedTaList'
  const ids = draft.products.map(({ id }) => id).join(', ')
  const retailerId = draft.retailerId || (isByStore && '0')
  return buildForm(
    ...(draft.id ? [['id', draft.id] as const] : []),
    ['name', draft.name],
    ['isActive', draft.isActive],
    ...(isByStore ? [] : [['isInstacartLinkActive', draft.isInstacartLinkActive] as const]),
    ...(await newPicture('image', draft.image, DEFAULT_IMAGE_NAME)),
    ...(retailerId ? [['instacartRetailerId', retailerId] as const] : []),
    [isByStore ? 'productsToAdd' : 'products', ids],
  )
}
