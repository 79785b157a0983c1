import type { CatalogProduct } from '#/features/product/catalogProduct'
import type { EmployeeProduct } from '#/staff/kit/employeeProduct'

/** The product as its list or its page has it, and where it was opened. */
export type ItemToEdit = EmployeeProduct & {
  /** Opened from the list of plain data entry. */
  fromDataEntry?: boolean
  fromProduct?: boolean
  /** Merges fields into the product that its page shows. */
  forceModifyProduct?: (fields: Partial<CatalogProduct>) => void
}

/** An opened record is passed whole, as the parameters. */
export type DataEntryRoutes = {
  DataEntry: undefined
  EditItems: undefined
  EditItemsDataEntry: undefined
  EditProduct: ItemToEdit
  CompleteProducts: undefined
  CompleteProduct: EmployeeProduct
  CustomersPhotos: { popular?: boolean } | undefined
  /** A shopper's request, and the brand that staff have last chosen. */
  CreateProduct: EmployeeProduct
  ImageProposalListDataEntry: undefined
  /** Opened from the queue of proposals, or from that of products in doubt. */
  ImageProposalDetailsDataEntry: EmployeeProduct & { questionable?: boolean }
  PendingCustomerProductsDataEntry: { title?: string } | undefined
  NotTaItemsWithOneIngredient: undefined
  AmazonSellableProducts: undefined
  AmazonProduct: EmployeeProduct & { isFromAmazonSellable: boolean }
}
