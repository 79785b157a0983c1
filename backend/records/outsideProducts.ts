/*
 * Traces each new big pack back to its smaller original by name, and reports the original's brand
 * and contents under the new pack's barcode.
 */
import { contentsOf } from '#/backend/products'
import { NEW_PACK } from './newProducts'
import type { Brand, OutsideProduct, Product } from './types'

/** What another company's database says of new products. It lacks every fourth. */
export const createOutsideProducts = (
  products: Product[],
  newProducts: Product[],
  brands: Brand[],
): OutsideProduct[] =>
  newProducts.flatMap(({ upc, name }, index) => {
    const smaller = products.find(product => product.name + NEW_PACK === name)
    if (index % 4 === 3 || !smaller) return []
    // The brand comes from the smaller pack, because a new product's own brandId may be blank.
    const brandName = brands.find(({ id }) => id === smaller.brandId)?.name ?? ''
    return { upc, name, brandName, ingredients: contentsOf(smaller), lookupDate: null }
  })
