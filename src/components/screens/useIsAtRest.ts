import { useDebouncedValue } from '@/components/lists/useDebouncedValue'

const DOUBLE_TAP_MS = 300

/** False for a moment after each step: the second half of a double tap would choose something in the new one. */
export const useIsAtRest = (step: string | number) => useDebouncedValue(step, DOUBLE_TAP_MS) === step
