/*
 * Checks that focus decides between two mounted hosts of one context, and mounting order only when
 * none is focused.
 */
import { addSheetHost, findTopSheetHost } from './sheetHosts'

it('opens a sheet of the host on the screen that is shown, not on the one opened last', () => {
  // `isFocused` reads this at call time, so assigning it moves the focus.
  let shown = 'harbour'
  const open = (host: string) =>
    addSheetHost({ context: 'host', libraryContext: host, isFocused: () => shown === host })
  open('harbour')
  const closeIronline = open('ironline')
  expect(findTopSheetHost('host')?.libraryContext).toBe('harbour')

  shown = 'ironline'
  expect(findTopSheetHost('host')?.libraryContext).toBe('ironline')
  // `shown` still names the closed host, so the next lookup falls back to the last one left.
  closeIronline()
  expect(findTopSheetHost('host')?.libraryContext).toBe('harbour')
})
