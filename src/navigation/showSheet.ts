import { SheetManager } from 'react-native-actions-sheet'

import { findTopSheetHost } from './sheetHosts'
import type { SheetPayload, SheetResult } from './sheetTypes'
import type { SheetProviderContexts, Sheets } from './sheets'
import { sheetContexts } from './sheets'
import { loadSheetView } from './sheetViews'

declare module 'react-native-actions-sheet' {
  // The library's own list of sheets knows no types: `SheetTypes` does.
  interface Sheets {
    [name: string]: { payload?: unknown; returnValue?: unknown }
  }
}

type ShowSheetOptions<Name extends Sheets> = {
  payload?: SheetPayload<Name>
  context?: SheetProviderContexts
  onClose?: (result: SheetResult<Name> | undefined) => void
}

/** From the call that opens a sheet until it has closed, its loading included. */
const openSheets = new Set<Promise<unknown>>()

/**
 * Opens a sheet and answers, once it has closed, with the value it closed with. Without a value it was
 * closed by a tap outside it, by the back button, or with the screen that held it.
 */
export const showSheet = <Name extends Sheets>(name: Name, options: ShowSheetOptions<Name> = {}) => {
  const closed = openSheet(name, options)
  const forget = () => openSheets.delete(closed)
  openSheets.add(closed)
  closed.then(forget, forget)
  return closed
}

/** Opens a sheet that the member didn't ask for: it waits until no other is open. */
export const showPrompt: typeof showSheet = async (name, options) => {
  while (openSheets.size > 0) await Promise.allSettled(openSheets)
  return showSheet(name, options)
}

const openSheet = async <Name extends Sheets>(
  name: Name,
  { payload, context = sheetContexts[name][0], onClose }: ShowSheetOptions<Name>,
): Promise<SheetResult<Name> | undefined> => {
  await loadSheetView(name)

  const host = findTopSheetHost(context)
  if (!host) return undefined

  return new Promise(resolve => {
    const handleHostGone = () => resolve(undefined)
    host.whenGone.add(handleHostGone)

    void SheetManager.show(name, { payload, context: host.libraryContext }).then(answer => {
      const result = answer as SheetResult<Name> | undefined
      host.whenGone.delete(handleHostGone)
      onClose?.(result)
      resolve(result)
    })
  })
}
