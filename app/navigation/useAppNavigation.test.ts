import type { RoutesFrom, ScreenName } from './routes'
import type { AppNavigation } from './useAppNavigation'

const from = <Name extends ScreenName>() =>
  ({ navigate: () => undefined }) as unknown as AppNavigation<RoutesFrom<Name>>

test('only what a screen can reach compiles, wherever it stands', () => {
  from<'ProductDetails'>().navigate('SeeAll', { type: 'Store', id: '1' })
  from<'ProductDetails'>().navigate('More', { screen: 'Favorites' })
  // @ts-expect-error: two of its tabs have no lists
  from<'ProductDetails'>().navigate('Favorites')
  // @ts-expect-error: a parameter is missing
  from<'ProductDetails'>().navigate('BrandDetails')
  // @ts-expect-error: the sign-in has no tabs
  from<'LoginScreen' | 'ProductDetails'>().navigate('More')
})
