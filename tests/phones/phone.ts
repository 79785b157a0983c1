/** Makes a phone of this process, before the app loads. */
import './expoModules'
import './reactNativeModules'
import { format } from 'node:util'
import { ScrollView, Text, View } from 'react-native'
import { faults } from './faults'
import './worklets'

Object.assign(globalThis, {
  // Else React waits for the test to ask for each update.
  IS_REACT_ACT_ENVIRONMENT: false,
  requestIdleCallback: (done: () => void) => setTimeout(done),
})

const { toSorted } = Array.prototype
Object.defineProperty(Array.prototype, 'toSorted', {
  get: () => {
    // The backend runs on a computer.
    if (/[\\/]backend[\\/]/.test(new Error().stack?.split('\n')[2] ?? '')) return toSorted
    faults.add('phones have no toSorted')
  },
})

/** Of an error the line that threw it, not the whole stack. */
const shorten = (part: unknown) => (part instanceof Error ? part.stack?.split('\n', 2).join('') : part)

console.error = (...parts) => {
  const [what, where = ''] = format(...parts.map(shorten)).split('\n\n')
  faults.add(`${what} ${where}`)
}

// These packages bring a stand-in for their native side.
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
)
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default)
jest.mock('react-native-worklets', () => require('react-native-worklets/lib/module/mock'))
require('react-native-gesture-handler/jestSetup')

/** Of every component. Many draw nothing before they are told theirs. */
const place = { x: 0, y: 0, width: 393, height: 852 }

for (const { prototype } of [ScrollView, Text, View])
  prototype.componentDidMount = function () {
    setImmediate(() => this.props.onLayout?.({ persist() {}, nativeEvent: { layout: place } } as never))
  }

const measuring = '@shopify/flash-list/dist/recyclerview/utils/measureLayout'
jest.doMock(measuring, () => ({
  ...jest.requireActual(measuring),
  measureParentSize: () => place,
  measureFirstChildLayout: () => place,
  measureItemLayout: () => ({ ...place, height: 100 }),
}))
