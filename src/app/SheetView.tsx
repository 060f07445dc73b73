import { createElement } from 'react'

import { getSheetView, type SheetViewProps } from '@/navigation/sheetViews'

/** The sheet library wants every view at the start: this one stands in until the real one is loaded. */
export function SheetView(props: SheetViewProps) {
  const view = getSheetView(props.sheetId)
  return view ? createElement(view, props) : null
}
