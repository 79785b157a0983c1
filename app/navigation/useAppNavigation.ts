import { type ParamListBase, useNavigation } from '@react-navigation/native'
import type { NativeStackNavigationProp } from '@react-navigation/native-stack'
import type { RootRoutes, RoutesFrom, ScreenName } from './routes'

/** For a wrong name, the library's own types only say that no overload matches; these list the right ones. */
type Open<Routes, Option extends string = never> = <Name extends keyof Routes>(
  name: Name,
  ...rest: undefined extends Routes[Name]
    ? [params?: Routes[Name], options?: { [Key in Option]?: boolean }]
    : [params: Routes[Name], options?: { [Key in Option]?: boolean }]
) => void

interface Openers<Routes> {
  navigate: Open<Routes, 'pop' | 'merge'>
  popTo: Open<Routes, 'merge'>
  push: Open<Routes>
  replace: Open<Routes>
}

export type AppNavigation<Routes = RootRoutes> = Omit<
  NativeStackNavigationProp<ParamListBase>,
  keyof Openers<Routes>
> &
  Openers<Routes>

/**
 * Navigation from the named screen: `useAppNavigation<'ProductDetails'>()` can open whatever every stack with
 * that screen can reach. A component of several screens names them all. Without a name, only the root routes
 * are left.
 */
export const useAppNavigation = <Name extends ScreenName = keyof RootRoutes>() =>
  useNavigation<AppNavigation<RoutesFrom<Name>>>()
