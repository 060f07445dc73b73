import { replaceEqualDeep } from '@tanstack/react-query'

type Identified = { id: number }

/** What is loaded of a list that may become very long: its items from the newest on, without a gap. */
export type LongList<Item, Page> = {
  items: Item[]
  /** Tells how the list goes on behind them. */
  lastPage: Page
  /** Items have gone since that page was read: what follows may have moved into its place. */
  hasShrunk?: boolean
  /** The next reading takes the place of all that is loaded. */
  isOutdated?: boolean
}

export type LongListRules<Item, Page, PageParam> = {
  getItems: (page: Page) => Item[]
  /** Gives the next page's parameter, or nothing when the list is complete. */
  getNextPageParam: (list: LongList<Item, Page>) => PageParam | null | undefined
  /**
   * Items only ever come, and some of them otherwise than by a read: one that is newer than all that a read
   * brings stays.
   */
  isGrowingLive?: boolean
}

/** Adds the page behind the loaded ones. One that shares items with them, because new ones came, adds the rest. */
export const addPage = <Item extends Identified, Page>(
  list: LongList<Item, Page>,
  page: Page,
  getItems: (page: Page) => Item[],
): LongList<Item, Page> => {
  const known = new Set(list.items.map(({ id }) => id))
  return {
    ...list,
    items: [...list.items, ...getItems(page).filter(({ id }) => !known.has(id))],
    lastPage: page,
    hasShrunk: false,
  }
}

/**
 * Puts what was just read in front of what was loaded before; nothing when there may be a gap between them.
 * A shared item alone doesn't close it: a live one may have come in front of others that were missed.
 */
export const joinLists = <Item extends Identified, Page>(
  newest: LongList<Item, Page>,
  loaded: LongList<Item, Page>,
  isGrowingLive = false,
): LongList<Item, Page> | undefined => {
  if (isGrowingLive && newest.items.length === 0) return loaded

  const loadedById = new Map(loaded.items.map(item => [item.id, item]))
  const newestIds = new Set(newest.items.map(({ id }) => id))
  const areShared = loaded.items.map(({ id }) => newestIds.has(id))
  const firstShared = areShared.indexOf(true)
  const lastShared = areShared.lastIndexOf(true)
  const rest = loaded.items.slice(lastShared + 1)
  const lastRead = newest.items.at(-1)
  if (firstShared < 0 || (rest.length > 0 && lastRead && !loadedById.has(lastRead.id))) return undefined

  const live = isGrowingLive ? loaded.items.slice(0, firstShared) : []
  const hasShrunk = areShared.slice(live.length, lastShared).includes(false)
  return {
    items: [
      ...live,
      // What hasn't changed stays the same object, so that its row isn't rendered again.
      ...newest.items.map(item => replaceEqualDeep(loadedById.get(item.id), item)),
      ...rest,
    ],
    ...(rest.length > 0
      ? { lastPage: loaded.lastPage, hasShrunk: loaded.hasShrunk || hasShrunk }
      : { lastPage: newest.lastPage }),
  }
}

export const changeItem = <Item extends Identified, Page>(
  list: LongList<Item, Page>,
  id: number,
  change: (item: Item) => Item,
): LongList<Item, Page> => ({
  ...list,
  items: list.items.map(item => (item.id === id ? change(item) : item)),
})

export const removeItem = <Item extends Identified, Page>(
  list: LongList<Item, Page>,
  id: number,
): LongList<Item, Page> => {
  const items = list.items.filter(item => item.id !== id)
  return items.length < list.items.length ? { ...list, items, hasShrunk: true } : list
}
