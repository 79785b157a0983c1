interface Target {
  screen?: string
  params?: object
  initial?: false
}

const isId = (text: string) => /^\d+$/.test(text)

/** The rest of the path, as parameters of the navigator before it. */
const openWithin = ([screen, ...rest]: string[], id?: string): Target | { id: string } | undefined => {
  if (screen === undefined) return id ? { id } : undefined
  const params = openWithin(rest, id)
  // `initial: false` puts the first screen of the tab beneath, also when the tab is new.
  return { screen: screen || 'ExploreHome', ...(params && { params }), initial: false }
}

/**
 * Where a push message leads: "App.Explore.ProductDetails" with an id names a screen within the tab
 * "Explore". Nothing for a message without a path, or with an invalid id.
 */
export const pushRoute = ({ screen, entityId }: Record<string, string | undefined>) => {
  if (!screen || (entityId && !isId(entityId))) return undefined
  const [route = '', ...path] = screen.split('.')
  return { route, params: openWithin(path, entityId) }
}
