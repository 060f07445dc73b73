import { keyValueStore } from '@/platform/key-value-store/keyValueStore'

import { STORED_FORMS, type StoredValues } from './storageKeys'

type Key = keyof StoredValues

const lastSteps = new Map<Key, Promise<unknown>>()

// The steps on one key run one after the other, so that two changes never start from the same old value.
const inTurn = <Result>(key: Key, step: () => Promise<Result>): Promise<Result> => {
  const result = (lastSteps.get(key) ?? Promise.resolve()).then(step)
  lastSteps.set(
    key,
    result.catch(() => undefined),
  )
  return result
}

const readNow = async <K extends Key>(key: K): Promise<StoredValues[K] | undefined> => {
  const text = await keyValueStore.getItem(key)
  if (text === null) return undefined
  try {
    const value = JSON.parse(text)
    if (value !== null && (STORED_FORMS[key]?.(value) ?? true)) return value
  } catch {
    // No JSON.
  }
  // Unreadable counts as absent: every reader has an answer to that.
  return undefined
}

const writeNow = <K extends Key>(key: K, value: StoredValues[K]) =>
  keyValueStore.setItem(key, JSON.stringify(value))

/** What the app keeps on the device between launches, tokens apart. */
export const storage = {
  read: <K extends Key>(key: K) => inTurn(key, () => readNow(key)),
  write: <K extends Key>(key: K, value: StoredValues[K]) => inTurn(key, () => writeNow(key, value)),
  remove: (key: Key) => inTurn(key, () => keyValueStore.removeItem(key)),
  /** Replaces the value by what `change` makes of it. */
  update: <K extends Key>(key: K, change: (stored: StoredValues[K] | undefined) => StoredValues[K]) =>
    inTurn(key, async () => writeNow(key, change(await readNow(key)))),
}
