import { TovinStatusReview, UserRoles } from '#/app/statuses'
import { demand, readFlag, readLink, readText, update } from './changes'
import { createBlankBrand } from './records/brands'
import type { Records } from './records/createRecords'
import type { Photo, Product, User } from './records/types'

const isStatus = (text: string): text is TovinStatusReview =>
  Object.values<string>(TovinStatusReview).includes(text)

export const readStatus = (text: string) => demand(isStatus(text) ? text : undefined, 'Unknown status')

const textFields = [
  'name',
  'description',
  'ingredients',
  'activeIngredients',
  'inactiveIngredients',
  'containsClause',
  'claims',
  'labels',
  'approvalStatusException',
] as const

const addBrand = (records: Records, name: string) => {
  const brand = createBlankBrand(String(records.nextId()), name)
  records.brands.push(brand)
  return brand
}

/** What decisions from the list of data entry's approvals send as "from". */
const APPROVAL_CHECK = 'DataEntryApprovals'

/**
 * Notes who changes a product and what they decide. A verdict settles the doubts, and a new one ends exceptions
 * and what was said of the old one.
 */
export const noteEdit = (product: Product, user: User, decision?: TovinStatusReview, from?: string) => {
  const edit = { userId: user.id, date: Date.now() }
  product.edits.unshift(edit)
  if (!decision) return
  if (decision !== product.approvalStatus)
    Object.assign(product, { isExceptional: false, approvalStatusException: '' })
  product.approvalStatus = decision
  product.isJudgedByIngredients = false
  product.approval = null
  if (decision === TovinStatusReview.underReview) return
  product.isQuestionable = false
  if (!user.roles.includes(UserRoles.promotedDataEntry)) return
  product.approverId = user.id
  if (decision === TovinStatusReview.isApproved && from !== APPROVAL_CHECK) product.approval = edit
}

interface PhotoFields {
  file: string
  proposal: string
  deletion: string
  kind: 'productPhoto' | 'ingredientPhoto'
}

const mainPhoto: PhotoFields = {
  file: 'image',
  proposal: 'imageProposalId',
  deletion: 'deleteMainImage',
  kind: 'productPhoto',
}
const ingredientPhoto: PhotoFields = {
  file: 'ingredientImage',
  proposal: 'ingredientImageProposalId',
  deletion: 'deleteIngredientImage',
  kind: 'ingredientPhoto',
}

/** Prefers a new file to a photo that a shopper has sent, and either to a deletion. */
const readPhoto = (
  { imageProposals, reportedIssues }: Records,
  product: Product,
  form: FormData,
  { file, proposal, deletion, kind }: PhotoFields,
): Photo | undefined => {
  const photo = form.get(file)
  if (photo !== null)
    return demand(photo instanceof Blob && photo.size > 0 ? photo : undefined, 'A photo is empty')
  const offerId = readText(form, proposal)
  if (!offerId) return readText(form, deletion) === 'true' ? '' : undefined
  const offer = [...imageProposals, ...reportedIssues].find(
    ({ id, productId }) => String(id) === offerId && productId === product.id,
  )
  return demand(offer?.[kind] || undefined, 'The photo is no longer on offer')
}

/** An empty id stays empty: it removes the category or the brand. */
const readId = (form: FormData, name: string, known: { id: string }[], complaint: string) => {
  const wanted = readText(form, name)
  return wanted ? demand(known.find(({ id }) => id === wanted)?.id, complaint) : wanted
}

const readListIds = (form: FormData, name: string, lists: { id: number }[]) => {
  const ids = readText(form, name)?.split(',').filter(Boolean)
  const areKnown = ids?.every(wanted => lists.some(({ id }) => String(id) === wanted)) ?? true
  return demand(areKnown || undefined, 'List not found') && ids
}

const keepListed = (list: { productIds: string[] }, { id }: Product, isWanted: boolean) => {
  if (list.productIds.includes(id) === isWanted) return
  list.productIds = isWanted ? [...list.productIds, id] : list.productIds.filter(listed => listed !== id)
}

/** Puts a product on these lists and takes it off all others. */
const putOnLists = ({ curatedLists }: Records, product: Product, listIds: string[]) => {
  for (const list of curatedLists) keepListed(list, product, listIds.includes(String(list.id)))
}

/** Lists the product in store guides, by its shelf. Without `guideIds` it stays in the same guides. */
const putInGuides = ({ storeGuides }: Records, product: Product, guideIds?: string[]) => {
  for (const guide of storeGuides) {
    const isWanted = guideIds?.includes(String(guide.id)) ?? guide.productIds.includes(product.id)
    keepListed(guide, product, isWanted)
    for (const list of guide.sublists)
      keepListed(list, product, isWanted && list.shelfIds.includes(product.categoryId))
  }
}

const findOrAddBrand = (records: Records, name: string) =>
  records.brands.find(brand => brand.name.toLowerCase() === name.toLowerCase()) ?? addBrand(records, name)

/** Whether the online retailer and the maker's own shop offer the product, and where. */
const readShops = (form: FormData) => ({
  isAtRetailer: readFlag(form, 'isAmazonSellable'),
  retailerLink: readLink(form, 'amazonSellableLink'),
  isSellable: readFlag(form, 'isSellable'),
  shopLink: readLink(form, 'sellableLink'),
})

/** A new product comes last in the shop until staff move it. */
const listInShop = (records: Records, { id }: Product, isListed: boolean) => {
  const ids = records.sellableIds
  if (ids.includes(id) === isListed) return
  records.sellableIds = isListed ? [...ids, id] : ids.filter(listed => listed !== id)
}

/**
 * Reads the whole form before it changes anything, so that a save happens completely or not at all.
 * Staff who may not decide still send a status and lists, which may be outdated and are ignored.
 */
export const saveProduct = (
  records: Records,
  product: Product,
  form: FormData,
  user: User,
  mayDecide: boolean,
) => {
  const status = mayDecide && readText(form, 'approvalStatus')
  const decision = status ? readStatus(status) : undefined
  const listIds = mayDecide ? readListIds(form, 'taListIds', records.curatedLists) : undefined
  const guideIds = mayDecide ? readListIds(form, 'categorizedTaListIds', records.storeGuides) : undefined
  const isListed = mayDecide ? readFlag(form, 'isPrioritySellable') : undefined
  const brandName = readText(form, 'brandName')?.trim()
  const changes: Partial<Product> = {
    ...Object.fromEntries(textFields.map(name => [name, readText(form, name)])),
    categoryId: readId(form, 'categoryId', records.categories, 'Category not found'),
    brandId: readId(form, 'brandId', records.brands, 'Brand not found'),
    photo: readPhoto(records, product, form, mainPhoto),
    ingredientPhoto: readPhoto(records, product, form, ingredientPhoto),
    ...(mayDecide && readShops(form)),
  }

  // The form repeats the old explanation, which a new verdict is to end.
  if (changes.approvalStatusException === product.approvalStatusException)
    delete changes.approvalStatusException

  // From here on nothing is refused any more.
  if (!changes.brandId && brandName) changes.brandId = findOrAddBrand(records, brandName).id
  noteEdit(product, user, decision, readText(form, 'from'))
  update(product, changes)
  if (isListed !== undefined) listInShop(records, product, isListed)
  if (listIds) putOnLists(records, product, listIds)
  putInGuides(records, product, guideIds)
}
