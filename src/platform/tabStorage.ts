type TabStorage = Pick<Storage, 'getItem' | 'setItem' | 'removeItem'>

const createMemoryStorage = (): TabStorage => {
  const entries = new Map<string, string>()
  return {
    getItem: key => entries.get(key) ?? null,
    setItem: (key, value) => void entries.set(key, value),
    removeItem: key => void entries.delete(key),
  }
}

const openTabStorage = (): TabStorage => {
  try {
    // A browser that blocks storage throws on the mere mention of it.
    return globalThis.sessionStorage ?? createMemoryStorage()
  } catch {
    return createMemoryStorage()
  }
}

/** Lives as long as the browser tab, or only as long as the page where the browser keeps nothing. */
export const tabStorage = openTabStorage()
