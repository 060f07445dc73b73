import { SessionType } from '@/api/enumerations/wire'

import { convertToPersistedFilter, FilterItemType, type SessionFilter } from './sessionFilter'

/** A special kind's month page, or null for the day-by-day schedule. */
export type SpecialSessionType = SessionType | null

/** What a filter adds to the request of a session list. An empty list is left out, never sent. */
type HostSessionFilterParams = {
  locationIds?: number[]
  teacherIds?: number[]
  tagIds?: number[]
  daysOfWeek?: number[]
}

/** Weekdays say something only about what comes every week. */
export const isFilterItemTypeApplicable = (filterItemType: FilterItemType, sessionType: SpecialSessionType) =>
  filterItemType !== FilterItemType.DaysOfWeek || sessionType === SessionType.SEMESTER

export const isFilterItemTypeApplied = (
  filter: SessionFilter,
  filterItemType: FilterItemType,
  sessionType: SpecialSessionType,
) => isFilterItemTypeApplicable(filterItemType, sessionType) && filter[filterItemType].length > 0

/** Locations of the filter take the place of the home locations chosen for the host. */
export const getHostSessionFilterParams = (
  filter: SessionFilter,
  hostSelectedLocationIds: number[],
  specialSessionType: SpecialSessionType,
): HostSessionFilterParams => {
  const { locations, teachers, tags, daysOfWeek } = convertToPersistedFilter(filter)
  const locationIds = locations.length > 0 ? locations : hostSelectedLocationIds

  return {
    ...(locationIds.length > 0 && { locationIds }),
    ...(teachers.length > 0 && { teacherIds: teachers }),
    ...(tags.length > 0 && { tagIds: tags }),
    ...(isFilterItemTypeApplied(filter, FilterItemType.DaysOfWeek, specialSessionType) && { daysOfWeek }),
  }
}
