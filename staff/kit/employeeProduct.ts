import { getIsTestEnviroment } from '#/app/api/apiClient'
import { IMAGE_DOMAIN } from '#/app/constants'
import type { Id } from '#/app/ids'
import type { TovinStatusReview } from '#/app/statuses'
import type { TaList } from '#/features/explore/lists/taLists'
import type { CatalogProduct } from '#/features/product/catalogProduct'
import type { ImageProposalImage } from './photos'

/** A shopper's photos of a product. Either address may be empty. */
export interface ImageProposal {
  id: Id
  image?: string
  ingredientImage?: string
}

/** What a shopper found wrong with a product, mostly with photos. */
export interface ReportedIssue extends ImageProposal {
  /** Named by their codes, such as "wrong_name". */
  issues?: { name: string }[]
}

type SharedFields = Omit<CatalogProduct, 'id' | 'approvalStatus' | 'taLists' | 'categorizedTaLists'>

/** A product as the queues of the staff list it. Any field may be missing. */
export interface EmployeeProduct extends Partial<SharedFields> {
  id: Id
  /** Missing for a product that nobody has judged yet. */
  approvalStatus?: TovinStatusReview | null
  taLists?: TaList[]
  /** The lists by store. */
  categorizedTaLists?: Pick<TaList, 'id' | 'name'>[]
  /** Who approved the product, and who changed it last. */
  promotedDataEntryRecentUserProfileId?: Id | null
  latestUpdateUserProfileId?: Id | null

  /** Marks a search hit, which lacks most fields. */
  _class?: unknown
  /** The text with which the product was searched for, once it is opened. */
  searchText?: string
  imageProposals?: ImageProposal[]
  reportedIssues?: ReportedIssue[]
  /** The photos from these, to choose from: one of each kind for every proposal or report. */
  images?: ImageProposalImage[]
  ingredientImages?: ImageProposalImage[]

  /** Known to the app alone: when its list brought this record. */
  listedAt?: number
  /** Known to the app alone: selected for a decision on many. */
  isSelected?: boolean
  /** Known to the app alone. A new photo keeps its address, so this is the picture's key to load it again. */
  photoRevision?: number
}

/** The addresses at which the picture server keeps the photo of a barcode. */
const photoAddresses = (upc = '') => {
  const origin = getIsTestEnviroment() ? IMAGE_DOMAIN.TEST : IMAGE_DOMAIN.PROD
  const address = (size: string) => `${origin}/images/product/${encodeURIComponent(upc)}-${size}.png`
  return { smallImage: address('small'), mediumImage: address('medium'), largeImage: address('large') }
}

/** The listed product with what an editor has saved of it, emptied fields included. Search hits lack the barcode. */
export const mutateProduct = (
  listed: EmployeeProduct,
  saved: Partial<EmployeeProduct>,
  newImage = false,
): EmployeeProduct => ({
  ...listed,
  ...(newImage && {
    ...photoAddresses(saved.upc ?? listed.upc),
    photoRevision: (listed.photoRevision ?? 0) + 1,
  }),
  ...saved,
})

/** The listed product with the photos that its proposals or reports offer. Throws when it came without them. */
export const withOfferedPhotos = (
  product: EmployeeProduct,
  source: 'imageProposals' | 'reportedIssues',
): EmployeeProduct => {
  const offers = product[source]
  if (!offers) throw new Error(`Product ${product.id} was listed without its ${source}`)
  return {
    ...product,
    images: offers.map(({ id, image }) => ({ id, url: image ?? '' })),
    ingredientImages: offers.map(({ id, ingredientImage }) => ({ id, url: ingredientImage ?? '' })),
  }
}
