import { act, type ReactNode } from 'react'
import { createRoot } from 'react-dom/client'
import { Platform } from 'react-native'
import { Modal } from './Modal'

beforeAll(() => {
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true })
  Platform.OS = 'ios'
  jest.useFakeTimers()
})

const root = createRoot(document.createElement('div'))
let log: string[] = []

/** Draws modals, and gives them time: in steps, between which React draws too. */
const draw = async (modals: ReactNode, milliseconds = 500) => {
  await act(async () => root.render(modals))
  for (let time = 0; time < milliseconds; time += 50) await act(() => jest.advanceTimersByTimeAsync(50))
}

afterEach(async () => {
  await draw(null, 2000)
  log = []
})

const modal = (name: string, isVisible: boolean, children?: ReactNode) => (
  <Modal
    key={name}
    isVisible={isVisible}
    onWillShow={() => log.push(`${name} comes`)}
    onHide={() => log.push(`${name} has gone`)}
  >
    {children}
  </Modal>
)

test.each([
  { end: 'hidden', left: modal('first', false), within: 500, reports: ['first has gone'] },
  { end: 'taken away with its screen', left: null, within: 1500, reports: [] },
])('on iOS a modal waits until the one before is $end; a withdrawn one holds up nobody', async row => {
  await draw([modal('first', true), modal('withdrawn', true), modal('last', true)])
  await draw([modal('first', true), modal('withdrawn', false), modal('last', true)])
  expect(log).toEqual(['first comes'])
  await draw([row.left, modal('withdrawn', false), modal('last', true)], row.within)
  expect(log).toEqual(['first comes', ...row.reports, 'last comes'])
})

test('on iOS a modal inside another does not wait for that one', async () => {
  await draw(modal('outer', true, modal('inner', true)))
  expect(log).toEqual(['outer comes', 'inner comes'])
})
