/*
 * Takes in what shoppers send about products and files it in the shared records. Photos become an
 * image proposal if the barcode is known and a product request if it is not, while issue reports
 * need a known product. Forms are checked before a record is made, so a refused one leaves nothing
 * behind.
 */
import type { Context } from 'hono'
import { issues } from '#/app/statuses'
import { findByBarcode } from '#/backend/barcodes'
import { UNSORTED_ID } from '#/backend/records/categories'
import { type Api, type ApiRoutes, succeed } from '#/backend/replies'
import { readForm } from '#/backend/requests'
import type { State } from '#/backend/state'

const ROOT = '/catalog/lookup'

/**
 * Accepts one value more than the shared list of issues has. The wider type lets any text be
 * looked up in it.
 */
const reportable: string[] = [...issues.map(({ value }) => value), 'incorrectly_approved']

const refuseForm = (context: Context, description: string) =>
  context.json({ status: 'failed', messages: [description], description }, 400)

const readText = (form: FormData, name: string) => String(form.get(name) ?? '')

const readPhotos = (form: FormData) => {
  const readPhoto = (name: string) => {
    const photo = form.get(name)
    // Browsers send an empty file for a file field left blank, so the size is checked too. Text in
    // place of a file also counts as no photo.
    return photo instanceof Blob && photo.size > 0 ? photo : undefined
  }
  return { productPhoto: readPhoto('productImage'), ingredientPhoto: readPhoto('ingredientImage') }
}

/** Photos and reports that shoppers send. They are kept for the staff. */
export const submissionRoutes = (api: ApiRoutes, state: State) => {
  const receivePhotos = async (context: Context<Api>) => {
    const { records } = state
    const form = await readForm(context)
    const upc = readText(form, 'upc')
    const photos = readPhotos(form)
    if (!upc) return refuseForm(context, 'The barcode is missing.')
    // Both photos are required here, unlike in a report of an issue, where they may be left out.
    if (!photos.productPhoto || !photos.ingredientPhoto)
      return refuseForm(context, 'Please take both photos.')

    // Holds what both kinds of record share. The id is drawn after the checks, so refused forms
    // use none up.
    const submission = { id: records.nextId(), userId: context.var.user.id, ...photos }
    const product = findByBarcode(records.products, upc)
    if (product) {
      records.imageProposals.push({ ...submission, productId: product.id })
    } else {
      // Despite its name, the field carries the id of a category. An unknown or missing one puts
      // the request under UNSORTED_ID rather than refusing it.
      const category = records.categories.find(({ id }) => id === form.get('categoryName'))
      const categoryId = category?.id ?? UNSORTED_ID
      records.productRequests.push({ ...submission, upc, categoryId, isSkipped: false })
    }
    return succeed(context, {}, 'Photos received')
  }

  // The catalogue may have changed since the shopper's lookup, so it decides what the photos are for.
  api.post(`${ROOT}/createProductRequest`, receivePhotos)
  api.post(`${ROOT}/uploadProductPhotos`, receivePhotos)

  api.post(`${ROOT}/reportIssue`, async context => {
    const form = await readForm(context)
    const product = findByBarcode(state.records.products, readText(form, 'upc'))
    if (!product) return refuseForm(context, 'We do not know this product.')
    // Splitting an empty text gives a list with one empty entry, not an empty list, so a missing
    // field is still tested below. A single unknown value refuses the whole report.
    const chosen = readText(form, 'issues').split(',')
    if (!chosen.every(issue => reportable.includes(issue)))
      return refuseForm(context, 'Please say what is wrong.')

    state.records.reportedIssues.push({
      id: state.records.nextId(),
      userId: context.var.user.id,
      productId: product.id,
      issues: chosen,
      comment: '',
      ...readPhotos(form),
    })
    return succeed(context, {}, 'Issue reported')
  })
}
