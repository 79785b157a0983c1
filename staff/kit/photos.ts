import { IMAGE_DOMAIN } from '#/app/constants'
import type { Id } from '#/app/ids'

/** One of the photos that staff choose a product's photo from. */
export interface ImageProposalImage {
  /** Id of the proposal or report that brought it, or one of the two below. */
  id: Id
  /** Empty where a proposal brought only the other photo. */
  url: string
}

/** The photo that the product has now. */
export const EXISTING_IMAGE = 'EXISTING_IMAGE'
/** A photo that nobody proposed: it comes from outside data or, with a number added, from the device. */
export const EXTERNAL_IMAGE = 'EXTERNAL_IMAGE'

export const excludeEmptyImages = (images: ImageProposalImage[]) => images.filter(({ url }) => url !== '')

/** The photos with one more at their end, if there is one: usually the photo that the product has now. */
export const getImagesWithExistingOnes = (
  images: ImageProposalImage[],
  url: string,
  id: Id = EXISTING_IMAGE,
): ImageProposalImage[] => (url ? [...images, { id, url }] : images)

const isAt = (origin: string, address: string) => address.startsWith(`${origin}/`)

/** Whether the photo is on the device. */
export const isNewImage = (address: string) => address !== '' && !address.startsWith('http')

/** Whether the photo is not on our server, but on the device or another site. */
export const isExternalImage = (address: string) =>
  address !== '' && !Object.values(IMAGE_DOMAIN).some(origin => isAt(origin, address))

/** An address past all caches: a replaced photo keeps its address, and caches keep the old one. */
export const freshAddress = (address: string) => {
  const { PROD, PROD_CACHELESS, TEST, TEST_CACHELESS } = IMAGE_DOMAIN
  if (isAt(PROD, address)) return PROD_CACHELESS + address.slice(PROD.length)
  if (isAt(TEST, address)) return TEST_CACHELESS + address.slice(TEST.length)
  return address
}
