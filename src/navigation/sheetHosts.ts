import type { SheetProviderContexts } from './sheets'

/**
 * The sheet library opens a sheet in every host of the same context, and its promise stays open when
 * the host goes. So each mounted host gets a library context of its own, and this list knows which is on top.
 */
type SheetHostEntry = {
  context: SheetProviderContexts
  libraryContext: string
  gone: Promise<undefined>
}

const mountedHosts: SheetHostEntry[] = []
let lastHostNumber = 0

export const nextLibraryContext = (context: SheetProviderContexts) => `${context}#${++lastHostNumber}`

export const addSheetHost = (context: SheetProviderContexts, libraryContext: string) => {
  let announceGone = (_nothing: undefined) => {}
  const gone = new Promise<undefined>(resolve => {
    announceGone = resolve
  })
  const entry: SheetHostEntry = { context, libraryContext, gone }
  mountedHosts.push(entry)

  return () => {
    mountedHosts.splice(mountedHosts.indexOf(entry), 1)
    announceGone(undefined)
  }
}

export const findTopSheetHost = (context: SheetProviderContexts) =>
  mountedHosts.filter(host => host.context === context).at(-1)

/** The one below all others. Each state of the app, such as signed in or signed out, brings its own. */
export const findAppSheetHost = () => mountedHosts[0]
