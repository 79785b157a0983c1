import 'react-native-reanimated'
import './app/platform/prepare'
import { registerRootComponent } from 'expo'
import { createElement } from 'react'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { App } from './shell/App'

const filling = { flex: 1 }

// Made before it is asked for, so that the store has read its stored copy by the first drawing. Within the callback, the
// module of the app would only load then.
const app = createElement(App)

registerRootComponent(() => createElement(GestureHandlerRootView, { style: filling }, app))
