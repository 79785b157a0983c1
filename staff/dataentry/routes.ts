import type { EmployeeProduct } from '#/staff/kit/employeeProduct'

/** An opened record travels whole as the parameters. */
export type DataEntryRoutes = {
  DataEntry: undefined
  EditItems: undefined
  EditItemsDataEntry: undefined
  EditProduct: object
  CompleteProducts: undefined
  CompleteProduct: EmployeeProduct
  CustomersPhotos: { popular?: boolean } | undefined
  CreateProduct: object
  ImageProposalListDataEntry: undefined
  /** Opened from the queue of proposals, or from that of products in doubt. */
  ImageProposalDetailsDataEntry: EmployeeProduct & { questionable?: boolean }
  PendingCustomerProductsDataEntry: { title?: string } | undefined
  NotTaItemsWithOneIngredient: undefined
  AmazonSellableProducts: undefined
  AmazonProduct: EmployeeProduct & { isFromAmazonSellable: boolean }
}
