import { createContext } from 'react'

/** Closes the sheet around; nothing outside a sheet, or where the member must answer. */
export const LeaveSheetContext = createContext<(() => void) | undefined>(undefined)
