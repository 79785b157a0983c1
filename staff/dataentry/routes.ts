import type { EmployeeProduct } from '#/staff/kit/employeeProduct'

/** An opened record travels whole as the parameters: its type comes with the screen that reads it. */
export type DataEntryRoutes = {
  DataEntry: undefined
  EditItems: undefined
  EditItemsDataEntry: undefined
  EditProduct: object
  CompleteProducts: undefined
  CompleteProduct: object
  CustomersPhotos: { popular?: boolean } | undefined
  /** A shopper's request, and the brand that staff have last chosen. */
  CreateProduct: EmployeeProduct
  ImageProposalListDataEntry: undefined
  ImageProposalDetailsDataEntry: object
  PendingCustomerProductsDataEntry: { title?: string } | undefined
  NotTaItemsWithOneIngredient: undefined
  AmazonSellableProducts: undefined
  AmazonProduct: object
}
