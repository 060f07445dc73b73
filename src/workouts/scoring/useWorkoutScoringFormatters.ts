/*
 * Makes the texts for scores, scoring types and units in the current language. The hook takes the
 * translator and the language from i18next and builds the formatters from them. A whole row is put
 * together from the formatted values and their short units.
 */
import type { TFunction } from 'i18next'
import { useTranslation } from 'react-i18next'

import { WorkoutScoringType, WorkoutScoringUnit } from '@/api/enumerations/generated'

import { getDecimalSeparator } from './scoreValue'

type Unit = WorkoutScoringUnit | null | undefined

type ScoredValues = {
  primaryValue?: string | number | null
  secondaryValue?: string | null
  tertiaryValue?: string | null
  primaryScoringUnit?: Unit
  secondaryScoringUnit?: Unit
  tertiaryScoringUnit?: Unit
}

/**
 * Widened to plain strings, so that includes can be asked about any value. What the enumeration
 * doesn't know is shown as it came, not as a raw translation key.
 */
const types: readonly string[] = Object.values(WorkoutScoringType)
const units: readonly string[] = Object.values(WorkoutScoringUnit)

const makeFormatters = (t: TFunction, language: string) => {
  const decimalSeparator = getDecimalSeparator(language)
  /** Earlier scores may have a comma in any language. */
  const formatScore = (value: string | number) => String(value).replaceAll(/[.,]/g, decimalSeparator)

  const formatShortScoringUnit = (unit?: Unit) => {
    // Rounds and repetitions read as such: "3+5".
    if (!unit || unit === WorkoutScoringUnit.ROUNDS_REPETITIONS) return ''
    return units.includes(unit) ? t(`scoring-unit.short.${unit}`) : unit
  }

  return {
    formatScore,
    formatScoringType: (type: WorkoutScoringType) =>
      types.includes(type) ? t(`scoring-type.${type}`) : type,
    // Without a unit this gives back the null or undefined it was given, unlike the short form,
    // which gives an empty string.
    formatScoringUnit: (unit: Unit) => (unit && units.includes(unit) ? t(`scoring-unit.${unit}`) : unit),
    formatShortScoringUnit,
    /** "12kg / 5reps" */
    formatScoringRow: (score: ScoredValues) =>
      (['primary', 'secondary', 'tertiary'] as const)
        .flatMap(place => {
          // A missing or empty value drops out together with its unit, so no stray slash remains.
          // In German, "12.5" with the unit kg starts the row as "12,5", followed by the short
          // unit.
          const value = score[`${place}Value`]
          return value ? [`${formatScore(value)}${formatShortScoringUnit(score[`${place}ScoringUnit`])}`] : []
        })
        .join(' / '),
  }
}

/** The words for what is scored in a workout. */
export const useWorkoutScoringFormatters = () => {
  const { t, i18n } = useTranslation()
  // Builds new functions at every render, so they are no stable dependencies for effects or memos.
  return makeFormatters(t, i18n.language)
}
