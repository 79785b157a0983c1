/*
 * Answers lookups of videos by id in the shape of the YouTube API, if the key matches the
 * settings, and sends watch links to a page of the app.
 */
import { pictureOf } from '#/backend/descriptions'
import type { ApiRoutes } from '#/backend/replies'
import { settingsFor } from '#/backend/settings'
import type { State } from '#/backend/state'

/** Stands in for the platform that shows the reviewer's videos. */
export const videoRoutes = (api: ApiRoutes, state: State) => {
  // Returns a list so that flatMap leaves out unknown ids.
  const findVideo = (wantedId: string) => state.records.videos.filter(({ id }) => id === wantedId)

  api.get('/video-platform/youtube/v3/videos', context => {
    if (context.req.query('key') !== settingsFor(context.req.url).VIDEO_API_KEY)
      return context.json({ error: { code: 403, message: 'The API key is missing' } }, 403)
    // The id may be repeated in the query. Without any, the answer is an empty list, not an error.
    const items = (context.req.queries('id') ?? []).flatMap(findVideo).map(({ id, title }) => ({
      id,
      snippet: { title, thumbnails: { high: { url: pictureOf(context, 'videos', id) } } },
    }))
    return context.json({ items })
  })

  api.get('/v/:id', context => context.redirect('/pages/video'))
}
