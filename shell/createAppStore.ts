import { configureStore, type Reducer } from '@reduxjs/toolkit'
import { enableMapSet } from 'immer'
import { persistReducer, persistStore } from 'redux-persist'
import createSagaMiddleware, { type Saga } from 'redux-saga'
import { connectApiClient } from '#/app/api/apiClient'
import { settings } from '#/app/platform/settings'
import { forceUpdate } from '#/app/session/forceUpdate'
import { logout } from '#/app/session/logout'
import { inspection } from './inspection'
import { persistConfig } from './persistence'
import { type RootState, rootReducer } from './rootReducer'
import { root } from './rootWorkers'

export const configureAppStore = (reducer: Reducer<RootState>, rootWorkers: Saga) => {
  enableMapSet()
  const requestWorkers = createSagaMiddleware()
  const store = configureStore({
    reducer: persistReducer(persistConfig, reducer),
    middleware: defaults =>
      defaults({ immutableCheck: false, serializableCheck: false }).concat(requestWorkers),
    devTools: settings.DEBUG_BUILD === 'true' && inspection,
  })
  connectApiClient({ store, logout, forceUpdate })
  const persistor = persistStore(store)
  const running = requestWorkers.run(rootWorkers)
  return { store, persistor, running, requestWorkers }
}

export const createAppStore = () => {
  const { store, persistor } = configureAppStore(rootReducer, root)
  return { store, persistor }
}

export type AppDispatch = ReturnType<typeof createAppStore>['store']['dispatch']
