interface Texts {
  get: (key: string) => Promise<string | null>
  set: (key: string, value: string) => Promise<void>
  remove: (key: string) => Promise<void>
}

/**
 * A full device can't write. What it should have kept then holds until the app ends, so that people can sign in and out all
 * the same. No write fails.
 */
export const holdUnwritten = (device: Texts): Texts => {
  const held = new Map<string, string | null>()

  const write = async (key: string, value: string | null) => {
    held.set(key, value)
    try {
      await (value === null ? device.remove(key) : device.set(key, value))
      if (held.get(key) === value) held.delete(key)
    } catch {}
  }

  return {
    get: async key => (held.has(key) ? (held.get(key) ?? null) : device.get(key)),
    set: write,
    remove: key => write(key, null),
  }
}
