import { EVENT_WHITE_LIST } from '#/app/constants'
import { createReadMemory, readPipeline, type ScannerState } from './readPipeline'

const [YOGURT, MILK] = ['9521000001374', '0012345000058']
const WATCHED = 'watched@home.example'
EVENT_WHITE_LIST.push(WATCHED)

type Step = string | number | Partial<ScannerState>

const online = { type: 'wifi', isConnected: true, isInternetReachable: true, details: null }
const offline = { type: 'none', isConnected: false, isInternetReachable: false, details: null }
const networkOf = (report: object) => ({ network: report as ScannerState['network'] })
const shopper = { id: 7, email: 'shopper@home.example', isEmployee: false }

/** Plays reads of codes, pauses in milliseconds, and changes of the scanner's state, one after another. */
const play = (steps: Step[], format = 'ean-13') => {
  jest.useFakeTimers({ now: 1_000_000 })
  globalThis.dudovadizivadEvents = []
  const memory = createReadMemory()
  let scanner: ScannerState = {
    barcode: '',
    isCameraActive: true,
    isScanEnabled: true,
    isFetching: false,
    isNotFoundModalVisible: false,
    isProductPreviewVisible: false,
    ...networkOf(online),
    user: shopper,
  }
  const lookedUp: string[] = []
  const stages: string[] = []
  const closeSheet = jest.fn()
  const actions = {
    closeSheet,
    lookUp: (code: string) => {
      lookedUp.push(code)
      scanner = { ...scanner, barcode: code }
    },
    showDiagnostic: ({ stage, eventNumber }: { stage: string; eventNumber: number }) =>
      stages.push(`${eventNumber} ${stage}`),
  }
  for (const step of steps)
    if (typeof step === 'number') jest.advanceTimersByTime(step)
    else if (typeof step === 'object') scanner = { ...scanner, ...step }
    else readPipeline(memory, scanner, actions).onBarCodeRead(step, format)

  const type = (text: string) => readPipeline(memory, scanner, actions).onDebugBarCodeRead(text)
  const events = globalThis.dudovadizivadEvents
  return { lookedUp, stages, closeSheet, type, events, names: events.map(({ name }) => name) }
}

afterEach(() => jest.useRealTimers())

const now = { timestamp: expect.stringMatching(/^\w{3} \w{3} \d{2} \d{4} .*GMT/) }
const device = {
  platform: 'android',
  appVersion: '1.0.0',
  deviceModel: expect.any(String),
  userId: 7,
  ...now,
}

test('two reads that agree look a product up', () => {
  expect(play([YOGURT]).lookedUp).toEqual([])

  const { lookedUp, events } = play([YOGURT, 250, YOGURT, 250, YOGURT])
  expect(lookedUp).toEqual([YOGURT])
  expect(events).toEqual([
    {
      name: 'barcode_read_confirmed',
      params: { upc: YOGURT, format: 'ean-13', attempts: 2, confirmMs: 250, ...device },
    },
    { name: 'lookup', params: { id: YOGURT, userId: 7, ...now } },
  ])
})

test.each([
  [
    'another code at once: one of the two was wrong',
    [YOGURT, 500, MILK, 250, MILK],
    [MILK],
    ['barcode_read_disagreed', { upc: MILK, previousUpc: YOGURT, format: 'ean-13', sinceFirstMs: 500 }],
  ],
  [
    'another code later: the first was given up',
    [YOGURT, 2001, MILK, 250, MILK],
    [MILK],
    ['barcode_read_abandoned', { format: 'ean-13', waitedMs: 2001 }],
  ],
  [
    'the same code after a long pause counts from one again',
    [YOGURT, 11_000, YOGURT],
    [],
    ['barcode_read_abandoned', { format: 'ean-13', waitedMs: 11_000 }],
  ],
])('%s', (_what, steps, codes, [name, fields]) => {
  const { lookedUp, events } = play(steps)
  expect(lookedUp).toEqual(codes)
  expect(events[0]).toEqual({ name, params: { ...(fields as object), ...device } })
})

test('a code that no product carries is reported once in 12 seconds', () => {
  const wrong = '9521000001375'
  const { lookedUp, events } = play([wrong, 250, wrong, 11_749, wrong, 1, wrong])
  expect(lookedUp).toEqual([])
  const reports = [
    {
      name: 'barcode_read_ignored',
      params: { reason: 'bad_check_digit', isPreviewOpen: false, userId: 7, ...now },
    },
    {
      name: 'barcode_read_rejected',
      params: { codeLength: 13, format: 'ean-13', reason: 'bad_check_digit', ...device },
    },
  ]
  expect(events).toEqual([...reports, ...reports])
})

test.each([
  [{ isFetching: true, isScanEnabled: false }, 'is_fetching'],
  [{ isScanEnabled: false, isNotFoundModalVisible: true }, 'scan_disabled'],
  [{ isNotFoundModalVisible: true }, 'not_found_modal_open'],
])('%j holds reads back, and tells of new codes alone', (state, reason) => {
  const { lookedUp, events } = play([
    { barcode: YOGURT, ...state },
    YOGURT,
    250,
    YOGURT,
    250,
    MILK,
    250,
    MILK,
  ])
  expect(lookedUp).toEqual([])
  expect(events.map(({ params }) => params?.reason)).toEqual([reason])
})

const shown = { isProductPreviewVisible: true }
const closed = { barcode: '', isProductPreviewVisible: false, isNotFoundModalVisible: false }

const covered = { isScanEnabled: false }
const uncovered = { isScanEnabled: true }

/** The code is still in view while it is looked up. */
const answered = [{ isFetching: true }, 250, YOGURT, 250, { isFetching: false, ...shown }]

/** Holds a code before the camera for two seconds. */
const hold = (code: string) => Array(8).fill([code, 250]).flat()
/** The code beside shows for a good second, and is read each time after this many milliseconds. */
const beside = (pause: number) =>
  Array(Math.ceil(1000 / pause))
    .fill([pause, MILK])
    .flat()
const glimpses = [YOGURT, 250, MILK, 250, YOGURT, 1100, MILK, 250]

test('the next product can follow while one is shown; the same one only on another network', () => {
  const cellular = networkOf({ ...online, type: 'cellular' })
  const twice = (code: string) => [code, 250, code, 250]
  const scan = [...twice(YOGURT), shown, ...twice(YOGURT), ...hold(MILK), cellular, ...twice(MILK)]
  expect(play(scan).lookedUp).toEqual([YOGURT, MILK, MILK])
})

test.each([
  ['a closed product stays closed while its code is in view', [shown, ...hold(YOGURT), closed], 0],
  ['so does the note that it is missing', [{ isNotFoundModalVisible: true }, YOGURT, 250, closed], 0],
  ['a code that comes back into view is new', [shown, YOGURT, closed, 1001], 1],
  ['a product that another one replaced comes back', [shown, YOGURT, 250, ...hold(MILK)], 2],
  ['another code between reads of the shown one is a glimpse', [shown, ...glimpses, ...glimpses], 0],
  [
    'another code right after the shown one lies beside it',
    [shown, YOGURT, ...Array(3).fill([300, MILK]).flat()],
    0,
  ],
  ['so does one that shows for a second, at 3 pictures a second', [shown, YOGURT, ...beside(334)], 0],
  ['and at 30 pictures a second', [shown, YOGURT, ...beside(267)], 0],
  ['so does one right after the lookup', [...answered, MILK, 250, MILK, 250], 0],
  ['a sheet that is closed before the next read stays closed', [...answered, closed], 0],
  [
    'reads on both sides of a dialog are not in a row',
    [shown, 1001, MILK, covered, MILK, uncovered, MILK],
    0,
  ],
  [
    'one that was closed for want of a network comes back',
    [shown, YOGURT, networkOf(offline), ...hold(YOGURT), closed, networkOf(online)],
    1,
  ],
])('%s', (_what, steps, more) => {
  const { lookedUp } = play([YOGURT, YOGURT, ...steps, ...hold(YOGURT)])
  expect(lookedUp).toHaveLength(1 + more)
})

test.each([
  ['without a network', offline],
  ['as long as nobody knows of one', { ...online, isInternetReachable: null }],
])('%s, the sheet closes and the code can be read again', (_when, report) => {
  const twice = [YOGURT, 250, YOGURT, 250]
  const { lookedUp, closeSheet, names } = play([
    networkOf(report),
    ...twice,
    ...twice,
    networkOf(online),
    ...twice,
  ])
  expect(closeSheet).toHaveBeenCalledTimes(2)
  expect(lookedUp).toEqual([YOGURT])
  expect(names.filter(name => name !== 'barcode_read_confirmed')).toEqual(['barcode_read_ignored', 'lookup'])
})

test('staff see what became of each read', () => {
  const user = { ...shopper, isEmployee: true }
  const steps = ['12', YOGURT, YOGURT, YOGURT, { isFetching: true }, MILK, { isFetching: false }]
  expect(play([{ user }, ...steps, networkOf(offline), MILK, MILK]).stages).toEqual([
    '1 rejected: not_gtin',
    '2 waiting: 1/2',
    '3 confirmed: lookup',
    '4 ignored: same-barcode',
    '5 ignored: is_fetching',
    '6 waiting: 1/2',
    '7 confirmed: offline',
  ])
  expect(play([YOGURT]).stages).toEqual([])
})

test('a typed code is looked up at once, and the accounts under watch tell of the network', () => {
  const { type, lookedUp, events } = play([{ user: { ...shopper, email: WATCHED } }])
  type('  ')
  type(' anything ')
  expect(lookedUp).toEqual(['anything'])
  expect(events).toEqual([
    {
      name: 'scan_debug',
      params: { upc: 'anything', email: WATCHED, netInfo: JSON.stringify(online), ...now },
    },
    { name: 'lookup', params: { id: 'anything', userId: 7, ...now } },
  ])
})
