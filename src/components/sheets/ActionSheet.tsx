import SheetContainer, { type ActionSheetProps } from 'react-native-actions-sheet'

import { errorReporting } from '@/platform/error-reporting/errorReporting'

/** The frame of every bottom sheet. `id` is the `sheetId` that the sheet's view receives. */
export function ActionSheet(props: ActionSheetProps) {
  const handleOpen = () =>
    errorReporting.addBreadcrumb({ category: 'action-sheet', message: `Action sheet opened ${props.id}` })

  return <SheetContainer {...props} onOpen={handleOpen} />
}
