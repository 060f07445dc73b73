import type { ContentDrip, Course, CourseRental, CourseView } from '@/api/records/ondemand'

import type { CoursePlanItem } from './coursePlan'

const MINUTE_MS = 60_000

export type CourseProgress = {
  course: Pick<Course, 'id' | 'auth' | 'chapters' | 'host'> & ContentDrip
  /** All items of the course, in the order of its plan. */
  items: CoursePlanItem[]
  /** Nothing while they load for the first time. */
  rentals?: CourseRental[]
  /** What the member has watched and heard of the course. */
  views: CourseView[]
  now: number
}

type LockedItem = Pick<CoursePlanItem, 'kind' | 'id'>

const isSame = (item: LockedItem) => (other: LockedItem) => other.kind === item.kind && other.id === item.id

const getItemBefore = (item: LockedItem, items: CoursePlanItem[]) => items[items.findIndex(isSame(item)) - 1]

const hasDrip = ({ contentDripSpaceMinutes, contentDripAfterMinutes }: ContentDrip) =>
  [contentDripSpaceMinutes, contentDripAfterMinutes].some(minutes => typeof minutes === 'number')

const isViewed = ({ kind, id }: LockedItem, views: CourseView[]) =>
  views.some(
    ({ courseVideoId, courseAudioId }) =>
      (kind === 'video' && courseVideoId === id) || (kind === 'audio' && courseAudioId === id),
  )

/** When the member's time in the course began. */
const getStart = ({ course: { id, auth }, rentals = [] }: CourseProgress) =>
  rentals.find(({ course }) => course?.id === id)?.rentedAt ?? auth?.initialBoughtMembership?.startDate

/**
 * Whether the member may open an item yet: items open some time after the member's start, or once the
 * video or audio before them has been played.
 */
export const isItemUnlocked = (item: CoursePlanItem, progress: CourseProgress): boolean => {
  const { course, items, rentals, views, now } = progress
  const start = getStart(progress)
  if (!course.auth?.isAuthorized && !start) return false
  if (course.host.ondemandSettings?.disableCourseDripping || isViewed(item, views)) return true

  const chapter = course.chapters.find(({ id }) => id === item.chapterId)
  if (hasDrip(course) || (chapter && hasDrip(chapter))) {
    if (item.kind === 'quiz') {
      const itemBefore = getItemBefore(item, items)
      return !itemBefore || isItemUnlocked(itemBefore, progress)
    }
    // A rental that hasn't arrived yet may have begun later than the membership.
    if (!rentals) return false
    const startMs = start ? Date.parse(start) : 0
    return startMs + (item.contentDripMinutes ?? 0) * MINUTE_MS < now
  }

  const neighbours = items.filter(({ chapterId }) => chapterId === item.chapterId)
  const itemBefore = getItemBefore(item, neighbours)
  const isPlayable = itemBefore?.kind === 'video' || itemBefore?.kind === 'audio'
  return !isPlayable || isViewed(itemBefore, views)
}
