import type { ComponentType } from 'react'

import { loadCode } from '@shared/loadCode'

import type { Sheets } from './sheets'
import type { SheetPayload } from './sheetTypes'

export interface SheetViewProps<Payload = unknown> {
  sheetId: string
  payload?: Payload
}
type SheetView = ComponentType<SheetViewProps>

// The app's start-up joins names to views; until a sheet is first shown its code isn't loaded.
const loaders = new Map<string, () => Promise<unknown>>()
const views = new Map<string, SheetView>()

export const registerSheetView = <Name extends Sheets>(
  name: Name,
  load: () => Promise<ComponentType<SheetViewProps<SheetPayload<Name>>>>,
) => loaders.set(name, load)

export const loadSheetView = async (name: Sheets) => {
  if (views.has(name)) return
  const load = loaders.get(name)
  if (!load) throw new Error(`The sheet "${name}" has no view`)
  // `showSheet` has checked the payload against the sheet's name.
  views.set(name, (await loadCode(load)) as SheetView)
}

export const getSheetView = (name: string) => views.get(name)
