import {
  findFocusedRoute,
  type getPathFromState,
  getStateFromPath,
  type LinkingOptions,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native'
import type { RootRoutes } from '#/app/navigation/routes'
import { settings } from '#/app/platform/settings'
import { deobfuscateId } from '#/app/sharedLinkId'

type State = PartialState<NavigationState> | NavigationState

const idOf = (state: State) => (findFocusedRoute(state)?.params as { id?: string } | undefined)?.id

/** An id from outside goes into the path of a request: anything but digits could reach another endpoint. */
const hasSafeId = (state: State) => {
  const id = idOf(state)
  return id === undefined || /^\d+$/.test(id)
}

/** The screen that a link names. A link that can't be read, or names no proper id, opens nothing. */
const readLink: typeof getStateFromPath = (path, options) => {
  try {
    const state = getStateFromPath(path, options)
    return state && hasSafeId(state) ? state : undefined
  } catch {
    return undefined
  }
}

/**
 * Keeps the path of a link in the address bar, so that a reload opens its page again. Any other page shows
 * "/", even a linked product page that has moved on to another product.
 */
const writeLink: typeof getPathFromState = (state, options) => {
  const path = findFocusedRoute(state)?.path
  const linked = path && readLink(path, options)
  return linked && idOf(linked) === idOf(state) ? path : '/'
}

export const LINKING_CONFIG: LinkingOptions<RootRoutes> = {
  /** The app's own links begin with the API's address. */
  prefixes: [settings.WEB_ORIGIN_TEST, settings.WEB_ORIGIN_PROD, 'dudovadizivad://', settings.API_URL],
  config: {
    screens: {
      SplashScreen: 'splash',
      App: {
        screens: {
          Explore: {
            initialRouteName: 'ExploreHome',
            screens: {
              ProductDetails: { path: 'product/:id', parse: { id: deobfuscateId } },
              FavoritesDetails: {
                path: 'list/:isShared/:id/:name',
                /** A linked list counts as somebody else's until it is found among the user's own. */
                parse: { isShared: () => 1, id: deobfuscateId },
              },
            },
          },
        },
      },
    },
  },
  getStateFromPath: readLink,
  getPathFromState: writeLink,
}
