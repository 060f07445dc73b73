import { createContext, use, useEffect } from 'react'
import type { FieldValues, UseFormReturn } from 'react-hook-form'

/** Whether the member has tried to go on while something was missing. */
export const RefusedPressContext = createContext(false)

/** A section's own form then says what it lacks. */
export const useMessagesAfterRefusal = <Values extends FieldValues>({ trigger }: UseFormReturn<Values>) => {
  const wasRefused = use(RefusedPressContext)
  useEffect(() => {
    if (wasRefused) void trigger()
  }, [wasRefused, trigger])
}
