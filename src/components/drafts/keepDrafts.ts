import { useEffect, useId } from 'react'

const allDrafts: Map<string, unknown>[] = []

/** For what members have typed and not sent yet, by what it is about. An update that runs by itself waits for it. */
export const keepDrafts = <Draft>() => {
  const drafts = new Map<string, Draft>()
  allDrafts.push(drafts)
  return drafts
}

export const isAnyDraftKept = () => allDrafts.some(({ size }) => size > 0)

const changedForms = keepDrafts<true>()

/** Says the same of a form that stays open while the member looks at another tab. */
export const useFormDraft = (hasChanged: boolean) => {
  const form = useId()

  useEffect(() => {
    if (!hasChanged) return
    changedForms.set(form, true)
    return () => void changedForms.delete(form)
  }, [form, hasChanged])
}
