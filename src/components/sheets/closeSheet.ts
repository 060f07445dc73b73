import { SheetManager } from 'react-native-actions-sheet'

/**
 * Closes an open sheet; `showSheet` answers with `result`. The library by itself finds a sheet only in
 * its "global" context, which is none of ours.
 */
export const closeSheet = async (sheetId: string, result?: unknown) => {
  const sheet = SheetManager.getActiveSheets(sheetId)
    .filter(({ id }) => id === sheetId)
    .at(-1)
  if (sheet) await SheetManager.hide(sheetId, { context: sheet.context, payload: result })
}
