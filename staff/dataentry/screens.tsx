import type { Screens } from '#/app/navigation/createStack'
import { unbuilt } from '#/app/navigation/UnbuiltScreen'
import { titled } from '#/ui/titled'
import { DataEntryScreen } from './DataEntryScreen'
import { CreateProductScreen } from './requests/CreateProductScreen'
import { CustomersPhotosScreen } from './requests/CustomersPhotosScreen'
import type { DataEntryRoutes } from './routes'

/** For the stack of the profile tab. */
export const dataEntryScreens: Screens<DataEntryRoutes> = {
  DataEntry: { getComponent: () => DataEntryScreen, options: titled('Data Entry') },
  EditItems: unbuilt,
  EditItemsDataEntry: unbuilt,
  EditProduct: unbuilt,
  CompleteProducts: unbuilt,
  CompleteProduct: unbuilt,
  CustomersPhotos: { getComponent: () => CustomersPhotosScreen },
  CreateProduct: { getComponent: () => CreateProductScreen },
  ImageProposalListDataEntry: { ...unbuilt, options: titled('Image Proposals') },
  ImageProposalDetailsDataEntry: unbuilt,
  PendingCustomerProductsDataEntry: { ...unbuilt, options: ({ route }) => titled(route.params?.title) },
  NotTaItemsWithOneIngredient: { ...unbuilt, options: titled('Not TA items with one ingredient') },
  AmazonSellableProducts: unbuilt,
  AmazonProduct: unbuilt,
}
