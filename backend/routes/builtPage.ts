/*
 * Answers the app's own addresses with the built `index.html`, after writing the page settings
 * into it as an inline script, and leaves other requests to the static file handler. The app paths
 * are registered first, so `/` reaches `openApp` and not the plain index file.
 */
import { readFile } from 'node:fs/promises'
import { join } from 'node:path'
import { serveStatic } from '@hono/node-server/serve-static'
import type { Context } from 'hono'
import type { Settings } from '#/app/platform/settingValues'
import type { ApiRoutes } from '#/backend/replies'
import { settingsFor } from '#/backend/settings'
import type { State } from '#/backend/state'

/** Addresses that open the app. */
const appPaths = ['/', '/splash', '/product/*', '/list/*']

const withSettings = (html: string, settings: Settings) => {
  const values = JSON.stringify(settings).replaceAll('<', '\\u003c')
  // The replacement is a function because `replace` would interpret sequences such as `$&` in a
  // plain string.
  return html.replace('<head>', () => `<head><script>globalThis.dudovadizivadSettings = ${values}</script>`)
}

/** Serves the built page, with settings that tell it where everything else is. */
export const builtPageRoutes = (api: ApiRoutes, state: State, folder: string) => {
  const openApp = async (context: Context) => {
    const html = await readFile(join(folder, 'index.html'), 'utf8').catch(() => undefined)
    if (!html) return context.text('The page has not been built yet.', 503)
    // `state.pageSettings` is spread last, so its values win over those derived from the request's
    // address.
    return context.html(withSettings(html, { ...settingsFor(context.req.url), ...state.pageSettings }))
  }
  for (const path of appPaths) api.get(path, openApp)
  api.use(serveStatic({ root: folder }))
}
