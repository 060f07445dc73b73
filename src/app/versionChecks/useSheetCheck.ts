import { useRef, useState } from 'react'

import { errorReporting } from '@/platform/error-reporting/errorReporting'

/** What the next check of a chain waits for: a decision, and no sheet on display. */
export type SheetCheck = { isLoading: boolean; isShowingSheet: boolean }

/** One check of a chain. It may decide more than once, but never opens its sheet twice at a time. */
export const useSheetCheck = () => {
  const [isLoading, setIsLoading] = useState(true)
  const [isShowingSheet, setIsShowingSheet] = useState(false)
  const isDeciding = useRef(false)

  /** `show` opens the sheet and answers when it has closed; without it there is nothing to show. */
  const decide = async (show?: () => Promise<unknown>) => {
    if (isDeciding.current) return
    isDeciding.current = true
    setIsShowingSheet(show !== undefined)
    // A sheet that can't be opened must not hold up the checks after it.
    await show?.().catch(errorReporting.captureException)
    isDeciding.current = false
    setIsShowingSheet(false)
    setIsLoading(false)
  }

  return { isLoading, isShowingSheet, decide }
}
