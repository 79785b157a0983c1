import type { NavigatorScreenParams } from '@react-navigation/native'
import type {
  ForceUpdateRoutes,
  LoginRoutes,
  ProfileRoutes,
  UpdatedPolicyRoutes,
  WelcomeRoutes,
} from '#/features/account/routes'
import type { BrowsingRoutes, CatalogueRoutes, ExploreRoutes } from '#/features/explore/routes'
import type { ListsRoutes } from '#/features/lists/routes'
import type { IngredientsRoutes, ProductRoutes } from '#/features/product/routes'
import type { ScanRoutes, SubmissionRoutes } from '#/features/scan/routes'
import type { SearchRoutes } from '#/features/search/routes'
import type { AdminRoutes } from '#/staff/admin/routes'
import type { CurationRoutes } from '#/staff/curation/routes'
import type { DataEntryRoutes } from '#/staff/dataentry/routes'
import type { ReviewRoutes } from '#/staff/review/routes'

/** Screens that open within the current tab. `sharedScreens` draws them. */
export type SharedRoutes = ProductRoutes & CatalogueRoutes

export type ExploreStackRoutes = ExploreRoutes &
  Pick<IngredientsRoutes, 'IngredientsList'> &
  BrowsingRoutes &
  SharedRoutes &
  ListsRoutes &
  ScanRoutes
export type SearchStackRoutes = SearchRoutes & BrowsingRoutes & SharedRoutes
export type ScanStackRoutes = ScanRoutes & SubmissionRoutes & SharedRoutes
export type MoreStackRoutes = ProfileRoutes &
  Pick<IngredientsRoutes, 'MyAllergensScreen'> &
  SharedRoutes &
  ListsRoutes &
  ScanRoutes &
  ReviewRoutes &
  DataEntryRoutes &
  CurationRoutes &
  AdminRoutes

/** The screens of the profile tab that open without parameters. */
export type MoreScreenName = {
  [Name in keyof MoreStackRoutes]: undefined extends MoreStackRoutes[Name] ? Name : never
}[keyof MoreStackRoutes]

interface TabStacks {
  Explore: ExploreStackRoutes
  Search: SearchStackRoutes
  Scan: ScanStackRoutes
  Ingredients: IngredientsRoutes
  More: MoreStackRoutes
}

interface RootStacks {
  Auth: WelcomeRoutes
  App: TabRoutes
  Login: LoginRoutes
  ForceUpdate: ForceUpdateRoutes
  UpdatedPolicy: UpdatedPolicyRoutes
}

/** A stack opens at its first screen, or at the one that is named. */
type Opened<Stacks extends object> = {
  [Name in keyof Stacks]: NavigatorScreenParams<Stacks[Name] & {}> | undefined
}

export type TabRoutes = Opened<TabStacks>
export type RootRoutes = { SplashScreen: undefined } & Opened<RootStacks>

/** What can be opened from within each stack: its own screens and the routes around it. */
type Surroundings = RootRoutes & (RootStacks[keyof RootStacks] | (TabRoutes & TabStacks[keyof TabStacks]))

type NamesOf<Stack> = Stack extends unknown ? keyof Stack : never
type StackWith<Name, Stack> = Stack extends unknown ? (Name extends keyof Stack ? Stack : never) : never

export type ScreenName = NamesOf<Surroundings>

/** The routes that every stack with this screen can open. For several screens, those they have in common. */
export type RoutesFrom<Name extends ScreenName, Stack = StackWith<Name, Surroundings>> = Pick<
  Stack,
  keyof Stack
>

declare global {
  namespace ReactNavigation {
    interface RootParamList extends RootRoutes {}
  }
}
