/*
 * Reads one store entry per key in an effect, parses it and keeps the result beside its key.
 */
import { useEffect, useEffectEvent, useState } from 'react'

import { storage } from '@/storage/storage'
import type { StoredValues } from '@/storage/storageKeys'

type Loaded<Item> = { key: string; item: Item }

/** Reads an entry of the device's store once. An entry that can't be read counts as absent. */
export const useLoadStorageItem = <Key extends keyof StoredValues, Item>(
  key: Key,
  parse: (stored: StoredValues[Key] | undefined) => Item,
) => {
  const [loaded, setLoaded] = useState<Loaded<Item>>()

  // An effect event sees the latest parse without being a dependency, so an inline parse starts no
  // second read.
  const handleRead = useEffectEvent((stored: StoredValues[Key] | undefined) =>
    setLoaded({ key, item: parse(stored) }),
  )
  useEffect(() => {
    let isOver = false
    const finish = (stored?: StoredValues[Key]) => {
      if (!isOver) handleRead(stored)
    }
    storage.read(key).then(finish, () => finish())
    return () => {
      isOver = true
    }
  }, [key])

  // After a change of key the old item no longer matches and counts as loading. Since undefined
  // means loading, parse has to return something else even for an absent entry.
  const loadedItem = loaded?.key === key ? loaded.item : undefined
  return { loadedItem, isLoading: loadedItem === undefined }
}
