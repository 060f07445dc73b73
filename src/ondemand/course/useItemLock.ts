import { useIsFocused } from '@react-navigation/native'
import { useEffect, useState } from 'react'

import { getCourseRentals, getCourseViews } from '@/api/operations/courses'
import { QUERY_MEMBER_COURSE_RENTALS, QUERY_MEMBER_COURSE_VIEWS } from '@/api/queries/queryKeys'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import type { Course } from '@/api/records/ondemand'
import { useHostContext } from '@/host/context/HostContext'

import type { CoursePlanItem } from './coursePlan'
import { isItemUnlocked } from './itemLock'

const CLOCK_MS = 60_000

const useNow = () => {
  const [now, setNow] = useState(Date.now)

  useEffect(() => {
    const timer = setInterval(() => setNow(Date.now()), CLOCK_MS)
    return () => clearInterval(timer)
  }, [])

  return now
}

/** Tells which items of the course the member may open. */
export const useItemLock = (course: Course, items: CoursePlanItem[]) => {
  const { hostId } = useHostContext()
  const now = useNow()
  // Who comes back from a player may have opened the next item: both are read again then.
  const isFocused = useIsFocused()
  const rentals = usePlavernQuery([QUERY_MEMBER_COURSE_RENTALS, {}], getCourseRentals(), {
    enabled: isFocused,
  })
  const views = usePlavernQuery(
    [QUERY_MEMBER_COURSE_VIEWS, { hostId, courseId: course.id }],
    getCourseViews({ hostId, courseId: course.id }),
    { enabled: isFocused },
  )

  const progress = {
    course,
    items,
    rentals: rentals.data ?? (rentals.isError ? [] : undefined),
    views: views.data ?? [],
    now,
  }
  return (item: CoursePlanItem) => isItemUnlocked(item, progress)
}
