import dayjs from 'dayjs'

import { EntityType } from '@/api/enumerations/entities'
import type { useHostTranslation } from '@/host/wording/useHostTranslation'

export type AgeRestriction = {
  /** When the age counts: at a session's start, or when a membership begins. */
  startsAt: Date
  minAge?: number | null
  maxAge?: number | null
  /** What the member can't have otherwise. */
  entityType: EntityType
}

/** By calendar days: who has the birthday on that day is a year older, whatever the hour. */
const getAgeAt = (dateOfBirth: Date, day: Date) =>
  dayjs(day).startOf('day').diff(dayjs(dateOfBirth).startOf('day'), 'year')

type HostT = ReturnType<typeof useHostTranslation>['t']
type ValidatorArgs = { ageRestrictions: readonly AgeRestriction[]; t: HostT }

/** Gives a field's check: the message of the first restriction that a date of birth fails. */
export const createValidateAgeRestrictionsOnDateOfBirthField =
  ({ ageRestrictions, t }: ValidatorArgs) =>
  (dateOfBirth?: Date | null) => {
    if (!dateOfBirth) return undefined

    for (const { startsAt, minAge, maxAge, entityType } of ageRestrictions) {
      const age = getAgeAt(dateOfBirth, startsAt)
      const reason =
        (minAge != null && age < minAge && t('the minimum age is {{minAge}}', { minAge })) ||
        (maxAge != null && age > maxAge && t('the maximum age is {{maxAge}}', { maxAge }))

      if (reason) {
        return entityType === EntityType.SESSION
          ? t('You cannot book this session because it is age restricted - {{reason}}', {
              reason,
              wording: ['session'],
            })
          : t('You cannot purchase this membership because it is age restricted - {{reason}}', { reason })
      }
    }
    return undefined
  }
