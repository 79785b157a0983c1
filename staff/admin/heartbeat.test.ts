import { TIME_OFFSET } from '#/app/constants'
import { LOGOUT, START_TRACKING } from '#/app/store/actionTypes'
import { startApp, until } from '#/tests/realApp'
import { getEmployeePerformanceAction } from './statistics/employeePerformance'

const REPORT = '/employee/track'
const PROBE = '/catalog/navigation/brands/spotlight'

const { setTimeout: wait } = globalThis
const answers = () => new Promise(resolve => wait(resolve, 10))

// Fakes only the timers, which drive the loop: requests still take real time.
beforeEach(() =>
  jest.useFakeTimers({
    advanceTimers: true,
    doNotFake: ['Date', 'nextTick', 'queueMicrotask'],
  }),
)
afterEach(() => jest.useRealTimers())

const start = async () => {
  const app = startApp()
  await app.signIn('dataentry@work.example')
  const count = async (path: string) => (await app.requests(path)).length
  await until(async () => (await count(REPORT)) === 1)
  const probes = await count(PROBE)

  return {
    ...app,
    reports: () => count(REPORT),
    probes: async () => (await count(PROBE)) - probes,
    pass: async (minutes: number) => {
      for (let minute = 0; minute < minutes; minute += 1) {
        await jest.advanceTimersByTimeAsync(60_000)
        await answers()
      }
    },
  }
}

type App = ReturnType<typeof startApp>

/** The minutes that a manager sees for the employee's day. */
const readMinutes = async (app: App) => {
  await app.signIn('manager@work.example')
  const today = Date.now()
  app.store.dispatch(getEmployeePerformanceAction.request({ start: today, end: today }))
  await until(() => !app.select(state => state.employeePerformance.isFetching))
  const { trackingInfo } = app.select(state => state.employeePerformance)
  return trackingInfo.find(({ email }) => email === 'dataentry@work.example')?.totalMinutesOnlineCount ?? 0
}

const signOut = (app: App) => app.store.dispatch({ type: LOGOUT })

test('an hour of presence is counted to the minute, though the connection was gone for a while', async () => {
  const app = await start()
  await app.pass(20)
  app.store.dispatch({ type: START_TRACKING })
  expect([await app.reports(), await app.probes()]).toEqual([21, 0])
  expect((await app.requests(REPORT))[0]?.query).toEqual({ offset: String(TIME_OFFSET) })

  await app.fault({ path: `${REPORT}*`, times: 15, drop: true })
  await app.fault({ path: PROBE, times: 14, drop: true })
  await app.pass(40)
  expect([await app.reports(), await app.probes()]).toEqual([61 + 15, 15])

  signOut(app)
  await app.pass(2)
  expect(await app.reports()).toBe(76)
  expect((await readMinutes(app)) - (await readMinutes(startApp()))).toBe(61)
})

test('it gives up when the server is there but takes no reports, until the next start', async () => {
  const app = await start()
  await app.fault({ path: `${REPORT}*`, times: 10_000, status: 500, json: {} })
  await app.pass(30)
  const probes = await app.probes()
  const reports = await app.reports()
  expect(probes).toBe(11)
  await app.pass(5)
  expect(await app.reports()).toBe(reports)

  app.store.dispatch({ type: START_TRACKING })
  await app.pass(1)
  expect(await app.reports()).toBeGreaterThan(reports)
  signOut(app)
})
