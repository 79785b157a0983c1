import { TovinStatusReview, UserRoles } from '#/app/statuses'
import type { Records } from './records/createRecords'
import type { Brand, Photo, Product, User } from './records/types'

/** Why a save cannot be carried out. Nothing has changed then. */
export class RefusedChange extends Error {}

const demand = <Found>(found: Found | undefined, complaint: string): Found => {
  if (found === undefined) throw new RefusedChange(complaint)
  return found
}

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

const addBrand = (records: Records, name: string): Brand => {
  const approvalStatus = TovinStatusReview.underReview
  const id = String(records.nextId())
  const brand = { id, name, description: '', approvalStatus, isPriority: false, isFeatured: false }
  records.brands.push(brand)
  return brand
}

/** Notes who changes a product and what they decide. A verdict settles the doubts, and a new one ends exceptions. */
export const noteEdit = (product: Product, user: User, decision = product.approvalStatus) => {
  product.edits.unshift({ userId: user.id, date: Date.now() })
  if (decision !== product.approvalStatus) product.isExceptional = false
  product.approvalStatus = decision
  if (decision === TovinStatusReview.underReview) return
  product.isQuestionable = false
  if (user.roles.includes(UserRoles.promotedDataEntry)) product.approverId = user.id
}

/** Reads everything that a form says of a product before it changes anything, so that a save is whole or none. */
export const saveProduct = (
  records: Records,
  product: Product,
  form: FormData,
  user: User,
  /** Plain data entry sends the status and the lists as they were, and they may have changed since. */
  mayDecide: boolean,
) => {
  const read = (name: string) => {
    const value = form.get(name)
    return typeof value === 'string' ? value : undefined
  }
  const texts = Object.fromEntries(
    textFields.flatMap(name => {
      const text = read(name)
      return text === undefined ? [] : [[name, text]]
    }),
  )

  const status = mayDecide ? read('approvalStatus') : undefined
  const approvalStatus = status ? readStatus(status) : undefined

  const readKnown = (name: string, known: { id: string }[], complaint: string) => {
    const wanted = read(name)
    return wanted ? demand(known.find(({ id }) => id === wanted)?.id, complaint) : wanted
  }
  const categoryId = readKnown('categoryId', records.categories, 'Category not found')
  const knownBrandId = readKnown('brandId', records.brands, 'Brand not found')
  const brandName = read('brandName')?.trim()
  const listIds = mayDecide ? read('taListIds')?.split(',').filter(Boolean) : undefined
  for (const wanted of listIds ?? [])
    demand(
      records.curatedLists.find(({ id }) => String(id) === wanted),
      'List not found',
    )

  /** A new file counts before a proposal, and both before the wish to have no photo. */
  const readPhoto = (
    file: string,
    proposal: string,
    deletion: string,
    kind: 'productPhoto' | 'ingredientPhoto',
  ): Photo | undefined => {
    const photo = form.get(file)
    if (photo !== null)
      return demand(photo instanceof Blob && photo.size > 0 ? photo : undefined, 'A photo is empty')
    const proposalId = read(proposal)
    if (proposalId) {
      const offers = [...records.imageProposals, ...records.reportedIssues]
      const offer = offers.find(({ id, productId }) => String(id) === proposalId && productId === product.id)
      return demand(offer?.[kind] || undefined, 'The photo is no longer on offer')
    }
    return read(deletion) === 'true' ? '' : undefined
  }
  const photo = readPhoto('image', 'imageProposalId', 'deleteMainImage', 'productPhoto')
  const ingredientPhoto = readPhoto(
    'ingredientImage',
    'ingredientImageProposalId',
    'deleteIngredientImage',
    'ingredientPhoto',
  )

  const findBrand = (name: string) =>
    records.brands.find(brand => brand.name.toLowerCase() === name.toLowerCase()) ?? addBrand(records, name)
  const brandId = !knownBrandId && brandName ? findBrand(brandName).id : knownBrandId

  const changes: Partial<Product> = { ...texts, categoryId, brandId, photo, ingredientPhoto }
  for (const [name, value] of Object.entries(changes))
    if (value !== undefined) Object.assign(product, { [name]: value })
  if (listIds)
    for (const list of records.curatedLists) {
      const isWanted = listIds.includes(String(list.id))
      if (isWanted === list.productIds.includes(product.id)) continue
      list.productIds = isWanted
        ? [...list.productIds, product.id]
        : list.productIds.filter(id => id !== product.id)
    }
  noteEdit(product, user, approvalStatus)
}
