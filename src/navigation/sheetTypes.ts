/**
 * What a sheet is opened with and what it answers when it closes. A sheet closed by a tap outside it
 * or by the back button answers nothing, so every answer may be absent.
 *
 * A feature adds its sheets in one file, `<feature>Sheets.ts`, where it also registers their views:
 * `declare module '@/navigation/sheetTypes' { interface SheetTypes { … } }`.
 */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type -- filled by the features
export interface SheetTypes {}

type UntypedSheet = { payload: undefined; result: undefined }

export type SheetPayload<Name extends string> = Name extends keyof SheetTypes
  ? SheetTypes[Name]['payload']
  : UntypedSheet['payload']

export type SheetResult<Name extends string> = Name extends keyof SheetTypes
  ? SheetTypes[Name]['result']
  : UntypedSheet['result']
