import { useEffect, useState } from 'react'

/** Follows a value once it has rested for a while. */
export const useDebouncedValue = <Value>(value: Value, restMs: number) => {
  const [settled, setSettled] = useState(value)

  useEffect(() => {
    const timer = setTimeout(() => setSettled(value), restMs)
    return () => clearTimeout(timer)
  }, [value, restMs])

  return settled
}
