/*
 * Turns host records and weekday numbers into the id and label pairs that the filter shows and
 * compares. The conversions keep no state, so fresh lists and a stored filter get the same labels.
 */
import type { HostLocation, Tag, Teacher } from '@/api/records/hosts'
import { getDaysOfWeekLetters } from '@/bookings/eventCard/getDaysOfWeekLetters'
import { formatFullName } from '@/components/formatting/formatFullName'

import type { FilterItem } from './sessionFilter'

/**
 * Equal name and badge label appear once: "New" stays "New", while "🌙" with "Yin" gives "🌙 Yin".
 */
export const getFilterItemFromTag = ({ id, name, badgeLabel }: Tag): FilterItem => ({
  id,
  label: name === badgeLabel ? name : `${badgeLabel ?? ''} ${name}`,
})

export const getFilterItemFromTeacher = ({ id, firstName, lastName, picture }: Teacher): FilterItem => ({
  id,
  label: formatFullName({ firstName, lastName }),
  image: picture,
})

export const getFilterItemFromLocation = ({ id, location }: HostLocation): FilterItem => ({
  id,
  label: location,
})

/** Nothing for a number that is no weekday. */
export const getFilterItemFromDayOfWeek = (dayOfWeek: number): FilterItem | undefined => {
  const known = getDaysOfWeekLetters().find(({ day }) => day === dayOfWeek)
  return known && { id: dayOfWeek, label: known.letter }
}
