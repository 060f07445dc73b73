import { useEffect, useState } from 'react'
import type { FieldValues, UseFormReturn } from 'react-hook-form'

import { useCheckout } from '@/checkout/core/useCheckout'

/** Holds back one report at a time; a later one takes the earlier one's place. */
const createLateReport = () => {
  let timer: ReturnType<typeof setTimeout> | undefined
  let waiting: (() => void) | undefined

  const flush = () => {
    clearTimeout(timer)
    const report = waiting
    waiting = undefined
    report?.()
  }
  const schedule = (report: () => void, delay: number) => {
    clearTimeout(timer)
    waiting = report
    timer = setTimeout(flush, delay)
  }
  return { flush, schedule }
}

/**
 * Reports a value once it has stayed unchanged for a while. Pressing pay, or leaving the page, doesn't wait:
 * what was typed last always counts.
 */
export const useLateInput = <Value>(report: (value: Value) => void, delay: number) => {
  const registerLateInput = useCheckout(checkout => checkout.registerLateInput)
  const [lateReport] = useState(createLateReport)

  useEffect(() => {
    const leave = registerLateInput(lateReport.flush)
    return () => {
      leave()
      lateReport.flush()
    }
  }, [registerLateInput, lateReport])

  return (value: Value) => lateReport.schedule(() => report(value), delay)
}

/** Pressing pay also shows what a section's own form lacks; the page then goes to the section. */
export const useMessagesAtPay = <Values extends FieldValues>({ handleSubmit }: UseFormReturn<Values>) => {
  const registerLateInput = useCheckout(checkout => checkout.registerLateInput)
  useEffect(
    () => registerLateInput(() => void handleSubmit(() => undefined)()),
    [registerLateInput, handleSubmit],
  )
}
