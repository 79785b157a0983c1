/** The browser keeps every text under its own name. */
export const storage = {
  get: async (key: string): Promise<string | null> => localStorage.getItem(key),
  set: async (key: string, value: string): Promise<void> => localStorage.setItem(key, value),
  remove: async (...keys: string[]): Promise<void> => {
    for (const key of keys) localStorage.removeItem(key)
  },
}
