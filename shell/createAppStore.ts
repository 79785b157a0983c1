import { configureStore } from '@reduxjs/toolkit'
import { enableMapSet } from 'immer'
import { persistReducer, persistStore } from 'redux-persist'
import createSagaMiddleware from 'redux-saga'
import { connectApiClient } from '#/app/api/apiClient'
import { settings } from '#/app/platform/settings'
import { connectSession } from '#/app/session/firstLoads'
import { forceUpdate } from '#/app/session/forceUpdate'
import { logout } from '#/app/session/logout'
import { firstLoads } from './firstLoads'
import { inspection } from './inspection'
import { persistConfig } from './persistence'
import { rootReducer } from './rootReducer'
import { root } from './rootWorkers'

export const createAppStore = () => {
  enableMapSet()
  const requestWorkers = createSagaMiddleware()
  const store = configureStore({
    reducer: persistReducer(persistConfig, rootReducer),
    middleware: defaults =>
      defaults({ immutableCheck: false, serializableCheck: false }).concat(requestWorkers),
    devTools: settings.DEBUG_BUILD === 'true' && inspection,
  })
  connectApiClient({ store, logout, forceUpdate })
  connectSession(firstLoads)
  const persistor = persistStore(store)
  requestWorkers.run(root)
  return { store, persistor }
}

export type AppDispatch = ReturnType<typeof createAppStore>['store']['dispatch']
