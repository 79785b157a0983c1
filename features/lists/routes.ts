import type { Id } from '#/app/ids'

export type ListsRoutes = {
  Favorites: undefined
  /** `isShared` is 1 for a list opened from a link. A push message brings only the id. */
  FavoritesDetails: { id?: Id; name?: string; isShared?: number }
}
