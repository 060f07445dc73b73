import { useRef } from 'react'
import SheetContainer, { type ActionSheetProps } from 'react-native-actions-sheet'

import { errorReporting } from '@/platform/error-reporting/errorReporting'

/** While a sheet rises, what lies behind it still gets the second tap of a quick double tap. */
const RISING_MS = 500

/** The library keeps its own name for this way of closing to itself. */
const TAP_OUTSIDE = 2

/** The frame of every bottom sheet. `id` is the `sheetId` that the sheet's view receives. */
export function ActionSheet(props: ActionSheetProps) {
  const openedAt = useRef(Infinity)

  const handleOpen = () => {
    openedAt.current = Date.now()
    errorReporting.addBreadcrumb({ category: 'action-sheet', message: `Action sheet opened ${props.id}` })
  }
  const mayClose = (way: number) => way !== TAP_OUTSIDE || Date.now() - openedAt.current > RISING_MS

  return <SheetContainer {...props} onOpen={handleOpen} onRequestClose={mayClose} />
}
