/**
 * What no start needs. In the browser this is a bundle of its own, loaded once the first screen stands. There is
 * one only: whatever two of them had in common would load with the start again.
 */
export { LoginStackNavigator } from '#/features/account/signin/LoginStackNavigator'
export { FavoritesDetailsScreen } from '#/features/lists/details/FavoritesDetailsScreen'
export { Favorites } from '#/features/lists/mylists/Favorites'
export { IngredientsList } from '#/features/product/guide/IngredientsList'
export { IngredientsNavStack } from '#/features/product/IngredientsNavStack'
export { ProductIssuesScreen } from '#/features/product/issue/ProductIssuesScreen'
export { ProductDetailsScreen } from '#/features/product/page/ProductDetailsScreen'
export { ScanHistoryScreen } from '#/features/scan/history/ScanHistoryScreen'
export { ScanNavStack } from '#/features/scan/ScanNavStack'
export { ScanScreen } from '#/features/scan/scanner/ScanScreen'
export { SearchNavStack } from '#/features/search/SearchNavStack'
export { MoreNavStack } from './MoreNavStack'
