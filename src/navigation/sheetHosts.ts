import type { SheetProviderContexts } from './sheets'

/**
 * The sheet library opens a sheet in every host of the same context, and its promise stays open when
 * the host goes. So each mounted host gets a library context of its own, and this list knows which one the
 * member has before them.
 */
type SheetHostEntry = {
  context: SheetProviderContexts
  libraryContext: string
  /** The screen around it is the one shown. */
  isFocused: () => boolean
  gone: Promise<undefined>
}

const mountedHosts: SheetHostEntry[] = []
let lastHostNumber = 0

export const nextLibraryContext = (context: SheetProviderContexts) => `${context}#${++lastHostNumber}`

export const addSheetHost = (host: Omit<SheetHostEntry, 'gone'>) => {
  let announceGone = (_nothing: undefined) => {}
  const gone = new Promise<undefined>(resolve => {
    announceGone = resolve
  })
  const entry = { ...host, gone }
  mountedHosts.push(entry)

  return () => {
    mountedHosts.splice(mountedHosts.indexOf(entry), 1)
    announceGone(undefined)
  }
}

/** A screen that was opened earlier can come to the front again: the latest host isn't always the one. */
export const findTopSheetHost = (context: SheetProviderContexts) => {
  const hosts = mountedHosts.filter(host => host.context === context)
  return hosts.filter(({ isFocused }) => isFocused()).at(-1) ?? hosts.at(-1)
}

/** The one below all others. Each state of the app, such as signed in or signed out, brings its own. */
export const findAppSheetHost = () => mountedHosts[0]
