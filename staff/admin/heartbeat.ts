import { delay, put } from 'typed-redux-saga'
import { apiClient } from '#/app/api/apiClient'
import { endpointSchema, queryOf } from '#/app/api/endpointSchema'
import { TIME_OFFSET } from '#/app/constants'
import { LOGOUT, START_TRACKING } from '#/app/store/actionTypes'
import { watch } from '#/app/store/watch'

const TRACK = 'TRACK'
const MINUTE = 60_000
/** The loop stops after this many successful probes if reports still fail. */
const PROBES = 10

const atRest = () => ({
  isRunning: false,
  isHalted: false,
  /** Reports that have not reached the server, including those that are being sent again. */
  failed: 0,
  resending: 0,
  probesLeft: PROBES,
})

/** State of the current session. Late answers of an earlier session only change that session's state. */
let loop = atRest()

const report = () => {
  const endpoint = endpointSchema.employee.track.withParams(queryOf({ offset: TIME_OFFSET }))
  return apiClient.call(endpoint, { omitsContentType: true })
}

const probe = () =>
  apiClient.call(endpointSchema.catalog['navigation/brands/spotlight'], { omitsContentType: true })

const resendFailed = (session: typeof loop) => {
  const due = session.failed - session.resending
  session.resending += due
  for (let sent = 0; sent < due; sent += 1)
    report()
      .then(
        () => {
          session.failed -= 1
        },
        () => {},
      )
      .then(() => {
        session.resending -= 1
      })
}

function* startTracking() {
  if (loop.isRunning) return
  loop.isRunning = true
  loop.isHalted = false
  // The loop gets a worker of its own, because another start would cancel it in this one.
  yield* put({ type: TRACK })
}

/** Tells the server once a minute that somebody of data entry is online. Nothing here waits for an answer. */
function* track() {
  if (loop.isHalted) return
  const session = loop

  report().catch(() => {
    session.failed += 1
  })
  if (session.failed > 0)
    probe().then(
      () => {
        session.probesLeft -= 1
        resendFailed(session)
      },
      () => {},
    )
  else session.probesLeft = PROBES

  // The server answers but takes no reports.
  if (session.probesLeft <= 0)
    Object.assign(session, { probesLeft: PROBES, isRunning: false, isHalted: true })

  yield* delay(MINUTE)
  yield* put({ type: TRACK })
}

/** Only resets the state: the sign-out itself cancels the tick that waits. */
function* stopTracking() {
  loop = atRest()
}

export const heartbeatWatchers = [
  watch(START_TRACKING, startTracking),
  watch(TRACK, track),
  watch(LOGOUT, stopTracking),
]
