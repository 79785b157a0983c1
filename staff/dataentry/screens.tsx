import type { Screens } from '#/app/navigation/screens'
import { titled } from '#/ui/titled'
import { AmazonProductScreen } from './amazon/AmazonProductScreen'
import { AmazonSellableProducts } from './amazon/AmazonSellableProducts'
import { CompleteItemsScreen } from './completed/CompleteItemsScreen'
import { CompleteProductScreen } from './completed/CompleteProductScreen'
import { DataEntryScreen } from './DataEntryScreen'
import { EditItemsDataEntryScreen, EditItemsScreen } from './editItems/EditItemsScreen'
import { EditProductScreen } from './editItems/EditProductScreen'
import { ImageProposalListScreen } from './queues/ImageProposalListScreen'
import { ImageProposalScreen } from './queues/ImageProposalScreen'
import { NotTaItemsWithOneIngredient, PendingCustomerProducts } from './queues/scanQueueScreens'
import { CreateProductScreen } from './requests/CreateProductScreen'
import { CustomersPhotosScreen } from './requests/CustomersPhotosScreen'
import type { DataEntryRoutes } from './routes'

/** Screens for the stack of the profile tab. */
export const dataEntryScreens: Screens<DataEntryRoutes> = {
  DataEntry: { getComponent: () => DataEntryScreen, options: titled('Data Entry') },
  EditItems: { getComponent: () => EditItemsScreen },
  EditItemsDataEntry: { getComponent: () => EditItemsDataEntryScreen },
  EditProduct: { getComponent: () => EditProductScreen },
  CompleteProducts: { getComponent: () => CompleteItemsScreen },
  CompleteProduct: { getComponent: () => CompleteProductScreen },
  CustomersPhotos: { getComponent: () => CustomersPhotosScreen },
  CreateProduct: { getComponent: () => CreateProductScreen },
  ImageProposalListDataEntry: {
    getComponent: () => ImageProposalListScreen,
    options: titled('Image Proposals'),
  },
  ImageProposalDetailsDataEntry: { getComponent: () => ImageProposalScreen },
  PendingCustomerProductsDataEntry: {
    getComponent: () => PendingCustomerProducts,
    options: ({ route }) => titled(route.params?.title),
  },
  NotTaItemsWithOneIngredient: {
    getComponent: () => NotTaItemsWithOneIngredient,
    options: titled('Not TA items with one ingredient'),
  },
  AmazonSellableProducts: { getComponent: () => AmazonSellableProducts },
  AmazonProduct: { getComponent: () => AmazonProductScreen },
}
