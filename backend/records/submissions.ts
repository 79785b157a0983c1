import { issues } from '#/app/statuses'
import { contentsOf } from '#/backend/products'
import { brands } from './brands'
import { UNSORTED_ID } from './categories'
import { barcode } from './products'
import type { ImageProposal, Product, ProductRequest, ReportedIssue } from './types'

/** The name that stands on the photo. What follows a comma is drawn as a badge. */
const withNewLook = ({ name }: Product) => `${name.split(', ')[0]}, New Look`

/** What shoppers have sent and staff have yet to look at. */
export const createSubmissions = (products: Product[], newProducts: Product[]) => {
  const everyNth = (step: number) => products.filter((_, index) => index % step === 0).slice(0, 20)

  /** Products whose small packs the catalogue lacks. */
  const missed = products.filter((_, index) => index % 11 === 5).slice(0, 27)
  const productRequests: ProductRequest[] = missed.map((product, index) => {
    const brand = brands.find(({ id }) => id === product.brandId)?.name
    return {
      id: 360_001 + index,
      userId: index % 2 ? 200101 : 200102,
      upc: barcode(100_000 + index),
      categoryId: index % 4 ? product.categoryId : UNSORTED_ID,
      isSkipped: index % 10 === 9,
      productPhoto: `${product.name}, Trial Size by ${brand}`,
      ingredientPhoto: index % 9 === 7 ? '' : contentsOf(product),
    }
  })

  // Some products have two proposals, and some proposals only one of the photos.
  const proposed = [...everyNth(11), ...newProducts.slice(0, 16)]
  const imageProposals: ImageProposal[] = [...proposed, ...proposed.slice(0, 5)].map((product, index) => ({
    id: 370_001 + index,
    userId: 200101,
    productId: product.id,
    productPhoto: index % 3 === 2 ? '' : withNewLook(product),
    ingredientPhoto: index % 3 === 1 ? '' : `${contentsOf(product)}, Rosemary Extract`,
  }))

  const reportedIssues: ReportedIssue[] = everyNth(13).map((product, index) => ({
    id: 380_001 + index,
    userId: 200103,
    productId: product.id,
    issues: issues.slice(index % 3).map(({ value }) => value),
    comment: index % 2 ? 'The recipe on my package is a new one.' : '',
    productPhoto: index % 4 === 2 ? withNewLook(product) : '',
    ingredientPhoto: index % 2 ? `${contentsOf(product)}, Rosemary Extract` : '',
  }))

  return { productRequests, imageProposals, reportedIssues }
}
