/**
 * The navigators that no start needs. In the browser they are a bundle of their own, loaded once the first screen
 * stands. A second such bundle would bring what both need back into the start.
 */
export { LoginStackNavigator } from '#/features/account/signin/LoginStackNavigator'
export { IngredientsNavStack } from '#/features/product/IngredientsNavStack'
export { ScanNavStack } from '#/features/scan/ScanNavStack'
export { SearchNavStack } from '#/features/search/SearchNavStack'
export { MoreNavStack } from './MoreNavStack'
