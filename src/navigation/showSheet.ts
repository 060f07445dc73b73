import { SheetManager } from 'react-native-actions-sheet'

import { isModalPageOpen } from './modalPages'
import { navigationRef } from './navigationRef'
import { Screens } from './screens'
import { findAppSheetHost, findTopSheetHost } from './sheetHosts'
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

type ShowSheetOptions<Name extends Sheets> = (undefined extends SheetPayload<Name>
  ? { payload?: SheetPayload<Name> }
  : { payload: SheetPayload<Name> }) & {
  context?: SheetProviderContexts
  onClose?: (result: SheetResult<Name> | undefined) => void
}

/** A sheet that needs a payload can't be opened without one. */
type OptionsOf<Name extends Sheets> =
  undefined extends SheetPayload<Name>
    ? [options?: ShowSheetOptions<Name>]
    : [options: ShowSheetOptions<Name>]

/** From the call that opens a sheet until it has closed, its loading included. */
const openSheets = new Map<Sheets, Promise<unknown>>()

export const isAnySheetOpen = () => openSheets.size > 0

/**
 * Opens a sheet and answers, once it has closed, with the value it closed with. Without a value it was
 * closed by a tap outside it, by the back button, or with the screen that held it.
 */
export const showSheet = <Name extends Sheets>(name: Name, ...[options]: OptionsOf<Name>) => {
  // The second tap of a quick double tap. The answer is for the first alone: it must not be acted on twice.
  if (openSheets.has(name)) return Promise.resolve(undefined)

  const closed = openSheet(name, options)
  const forget = () => openSheets.delete(name)
  openSheets.set(name, closed)
  closed.then(forget, forget)
  return closed
}

/** A sheet waits until nothing is in its way and no other is open. A sign-out meanwhile leaves nobody to show it to. */
const showOnceFree =
  (isInTheWay: () => boolean): typeof showSheet =>
  async (name, ...options) => {
    const appHost = findAppSheetHost()
    while (isInTheWay() || openSheets.size > 0) {
      await (isInTheWay() ? nextMove() : Promise.allSettled(openSheets.values()))
    }
    return findAppSheetHost() === appHost ? showSheet(name, ...options) : undefined
  }

const isAboveTabs = () => {
  const [bottom, ...above] = navigationRef.getRootState()?.routes ?? []
  return bottom?.name === Screens.HOME_ROOT && above.length > 0
}

/** Opens a sheet that the member asked for from outside the app. */
export const showSheetInTurn = showOnceFree(isModalPageOpen)

/** Opens a sheet that the member didn't ask for: what they do above the tabs comes first. */
export const showPrompt = showOnceFree(isAboveTabs)

/** Until a screen that closes has also left the view. */
const CLOSING_TIME_MS = 500

const nextMove = () =>
  new Promise<void>(resolve => {
    const stop = navigationRef.addListener('state', () => {
      stop()
      setTimeout(resolve, CLOSING_TIME_MS)
    })
  })

const openSheet = async <Name extends Sheets>(
  name: Name,
  options?: ShowSheetOptions<Name>,
): Promise<SheetResult<Name> | undefined> => {
  const { payload, context = sheetContexts[name][0], onClose } = options ?? {}
  await loadSheetView(name)

  const host = findTopSheetHost(context)
  if (!host) return undefined

  const closed = SheetManager.show(name, { payload, context: host.libraryContext })
  const result = (await Promise.race([closed, host.gone])) as SheetResult<Name> | undefined
  onClose?.(result)
  return result
}
