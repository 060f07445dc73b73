import type { SheetProviderContexts } from './sheets'

/**
 * The sheet library opens a sheet in every host of the same context, and its promise stays open when
 * the host goes. So each mounted host gets a library context of its own, and this list knows which is on top.
 */
type SheetHostEntry = {
  context: SheetProviderContexts
  libraryContext: string
  whenGone: Set<() => void>
}

const mountedHosts: SheetHostEntry[] = []
let lastHostNumber = 0

export const nextLibraryContext = (context: SheetProviderContexts) => `${context}#${++lastHostNumber}`

export const addSheetHost = (context: SheetProviderContexts, libraryContext: string) => {
  const entry: SheetHostEntry = { context, libraryContext, whenGone: new Set() }
  mountedHosts.push(entry)

  return () => {
    mountedHosts.splice(mountedHosts.indexOf(entry), 1)
    entry.whenGone.forEach(notify => notify())
  }
}

export const findTopSheetHost = (context: SheetProviderContexts) =>
  mountedHosts.filter(host => host.context === context).at(-1)

export const isAnySheetOpen = () => mountedHosts.some(host => host.whenGone.size > 0)
