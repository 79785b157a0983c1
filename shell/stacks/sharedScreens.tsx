import { noBackOption } from '#/app/navigation/handle'
import type { SharedRoutes } from '#/app/navigation/routes'
import type { Screens } from '#/app/navigation/screens'
import type { BrowsingRoutes } from '#/features/explore/routes'
import { FavoritesHeader } from '#/features/lists/mylists/FavoritesHeader'
import type { ListsRoutes } from '#/features/lists/routes'
import { RemoveScanHistory } from '#/features/scan/history/RemoveScanHistory'
import type { ScanRoutes } from '#/features/scan/routes'
import { titled } from '#/ui/titled'
import { later } from './later'

/** Screens in the tabs Explore, Search, Scan and More. */
export const sharedScreens: Screens<SharedRoutes> = {
  ProductDetails: { getComponent: () => later('ProductDetailsScreen') },
  ProductIssuesScreen: { getComponent: () => later('ProductIssuesScreen') },
  TALists: { getComponent: () => later('TAListsScreen'), options: titled('Tovin’s Shopping Lists') },
  TAListDetails: { getComponent: () => later('TADetailsScreen') },
  BrandDetails: { getComponent: () => later('BrandDetailsScreen') },
  SeeAll: {
    getComponent: () => later('SeeAllPage'),
    options: ({ route }) => titled(route.params.name || 'Store Products'),
  },
}

/** Screens in the tabs Explore and Search. */
export const browsingScreens: Screens<BrowsingRoutes> = {
  CategoryDetails: { getComponent: () => later('CategoryDetailsPage') },
  StoreDetails: { getComponent: () => later('StoreDetailsPage') },
}

/** Screens in the tabs Explore and More. */
export const listsScreens: Screens<ListsRoutes> = {
  Favorites: {
    getComponent: () => later('Favorites'),
    options: { headerShown: true, header: () => <FavoritesHeader /> },
  },
  FavoritesDetails: { getComponent: () => later('FavoritesDetailsScreen') },
}

/** Screens in the tabs Scan, Explore and More. */
export const scanScreens: Screens<ScanRoutes> = {
  ScanScreen: { getComponent: () => later('ScanScreen'), options: noBackOption },
  ScanHistory: {
    getComponent: () => later('ScanHistoryScreen'),
    options: titled('Scan History', <RemoveScanHistory />),
  },
}
