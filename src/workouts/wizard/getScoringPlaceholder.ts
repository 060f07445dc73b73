/*
 * Supplies an example value for each scoring unit, written for the reader's language.
 */
import type { WorkoutScoringUnit } from '@/api/enumerations/generated'

/**
 * Fractions are numbers, so that 5.6 becomes '5,6' in German; strings are shown as they stand.
 */
const examples: Record<WorkoutScoringUnit, string | number> = {
  days: '1',
  hours: '2',
  minutes: '2',
  seconds: '45',
  percentage: '45',
  kilometres: 5.6,
  miles: 5.6,
  metres: '200',
  feet: '200',
  repetitions: '15',
  rounds_repetitions: '3+5',
  rounds: '3',
  kilos: '33',
  pounds: '33',
  kilocalories: '528',
  kilojoules: '2200',
  scale: '10',
}

/** Stands where nothing is typed yet. */
export const getScoringPlaceholder = (unit: WorkoutScoringUnit | null, language: string) => {
  // No unit, or one that isn't in the table, gives an empty string.
  const example = unit ? (examples[unit] as string | number | undefined) : undefined
  return typeof example === 'number' ? new Intl.NumberFormat(language).format(example) : (example ?? '')
}
