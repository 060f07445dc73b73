import { useIsFocused } from '@react-navigation/native'

import type { Course } from '@/api/records/ondemand'
import { useNowByMinute } from '@/bookings/calendar/useNowByMinute'
import { useCourseRentals, useCourseViews } from '@/ondemand/courseReads'

import type { CoursePlanItem } from './coursePlan'
import { isItemUnlocked } from './itemLock'

const MINUTE_MS = 60_000

/** Tells which items of the course the member may open. */
export const useItemLock = (course: Course, items: CoursePlanItem[]) => {
  const minute = useNowByMinute()
  // Who comes back from a player may have opened the next item: both are read again then.
  const enabled = useIsFocused()
  const rentals = useCourseRentals({ enabled })
  const views = useCourseViews(course.id, { enabled })

  const progress = {
    course,
    items,
    rentals: rentals.data ?? (rentals.isError ? [] : undefined),
    views: views.data ?? [],
    // What opens in this minute is open: a course that was bought just now, above all.
    now: minute + MINUTE_MS,
  }
  return (item: CoursePlanItem) => isItemUnlocked(item, progress)
}
