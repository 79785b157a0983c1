import type { Http2Bindings, HttpBindings } from '@hono/node-server'
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response'
import { createBackend } from './app'
import type { Mail } from './mails'
import { ConnectionDropped } from './routes/testControls'

/** Sent before a connection breaks: a browser repeats a request that got no answer at all. */
const NONSENSE = 'connection lost'

const printMail = ({ to, subject, code }: Mail) =>
  console.log(`Mail to ${to}: ${subject}. Your code is ${code}.`)

/** A backend behind a real connection, which tests can break. */
export const createListener = (pageFolder?: string) => {
  const backend = createBackend({ pageFolder, onMail: printMail })

  return async (request: Request, bindings: HttpBindings | Http2Bindings) => {
    try {
      return await backend.fetch(request, bindings)
    } catch (error) {
      if (!(error instanceof ConnectionDropped)) throw error
      bindings.incoming.socket.end(NONSENSE)
      return RESPONSE_ALREADY_SENT
    }
  }
}
