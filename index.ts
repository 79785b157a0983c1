import 'react-native-reanimated'
import './app/platform/prepare'
import { registerRootComponent } from 'expo'
import { createElement } from 'react'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { App } from './shell/App'

const filling = { flex: 1 }

registerRootComponent(() => createElement(GestureHandlerRootView, { style: filling }, createElement(App)))
