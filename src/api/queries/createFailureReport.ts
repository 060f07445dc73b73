const FAILURE_FIELDS = new Set<string | symbol>(['isError', 'isLoadingError', 'error'])

type TakeBack = () => void

/** What one screen's read keeps about its failures: a member hears of each one once, and not longer than it lasts. */
export const createFailureReport = () => {
  let doesScreenAsk = false
  let takeBack: TakeBack | undefined

  return {
    /** A screen that asks whether its read failed says so in place of the content. */
    noteField: (field: string | symbol) => {
      if (FAILURE_FIELDS.has(field)) doesScreenAsk = true
    },
    tell: (isWithoutContent: boolean, showToast: () => TakeBack | undefined) => {
      if (!(doesScreenAsk && isWithoutContent)) takeBack = showToast()
    },
    withdraw: () => takeBack?.(),
  }
}
