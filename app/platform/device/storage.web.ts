import { holdUnwritten } from './unwritten'

/** The browser keeps every text under its own name. */
const { get, set, remove } = holdUnwritten({
  get: async key => localStorage.getItem(key),
  set: async (key, value) => localStorage.setItem(key, value),
  remove: async key => localStorage.removeItem(key),
})

export const storage = {
  get,
  set,
  remove: async (...keys: string[]) => {
    for (const key of keys) await remove(key)
  },
}
