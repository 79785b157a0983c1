import { getAuthActions } from '#/app/session/auth'
import { LoginType } from '#/app/session/loginType'
import { SAMPLE_PASSWORD } from '#/backend/accounts'
import { createBackend } from '#/backend/app'
import type { Fault, LoggedRequest } from '#/backend/routes/testControls'
import { createAppStore } from '#/shell/createAppStore'
import type { RootState } from '#/shell/rootReducer'

/** Waits for something that workers bring about. */
export const until = async (isSo: () => unknown, milliseconds = 2000) => {
  const end = Date.now() + milliseconds
  while (!(await isSo())) {
    if (Date.now() > end) throw new Error(`Waited in vain for ${isSo}`)
    await new Promise(resolve => setTimeout(resolve, 5))
  }
}

/** The real store on a local backend of its own, both in this process. */
export const startApp = () => {
  localStorage.clear()
  const backend = createBackend()
  globalThis.fetch = (url, init) => backend.request(url as string, init)
  const { store } = createAppStore()

  const control = (path: string, body: object = {}) =>
    backend.request(`/__test/${path}`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(body),
    })
  const select = <Value>(read: (state: RootState) => Value) => read(store.getState())

  return {
    store,
    backend,
    select,
    fault: (fault: Partial<Fault> & { path: string }) => control('faults', { method: '*', ...fault }),
    release: () => control('release'),
    expire: (tokens: { access?: boolean; refresh?: boolean }) => control('expire', tokens),
    requests: async (path: string): Promise<LoggedRequest[]> => {
      const sent: LoggedRequest[] = await (await backend.request('/__test/requests')).json()
      return sent.filter(request => request.path === path)
    },
    signIn: async (email: string, password = SAMPLE_PASSWORD) => {
      store.dispatch(getAuthActions.request(LoginType.email, { username: email, password }))
      await until(() => select(state => state.profile.profileId))
    },
  }
}
