import { serve } from '@hono/node-server'
import { createListener } from './listener'

const HOST = '127.0.0.1'
const listener = createListener(process.env.PAGE_FOLDER ?? 'dist')

/** Takes the next port if this one is in use. */
const start = (port: number) => {
  const server = serve({ fetch: listener, hostname: HOST, port }, address =>
    console.log(`http://${HOST}:${address.port}`),
  )
  server.once('error', (error: NodeJS.ErrnoException) => {
    if (error.code !== 'EADDRINUSE') throw error
    start(port + 1)
  })
}

start(Number(process.env.PORT ?? 4000))
