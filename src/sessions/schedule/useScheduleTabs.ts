/*
 * Decides which tabs stand above the host's sessions and which session type each one shows. The
 * counts from useHostSessionsCount choose the tabs, and the key of a tab leads through
 * sessionTypesByTab to its type. A new special kind therefore needs an entry in both tables.
 */
import { SessionType } from '@/api/enumerations/wire'
import type { HostSessionsCount } from '@/api/records/sessions'
import type { HostWord } from '@/i18n/hostWording'
import { useHostTranslation } from '@/host/wording/useHostTranslation'
import { HostSessionsTabs } from '@/navigation/hostTabs'
import type { SpecialSessionType } from '@/sessions/filter/filterParams'
import type { TabRoute } from '@ui/tabs/tabRoute'

import { useHostSessionsCount } from './useHostSessionsCount'

type SpecialTab = {
  key: HostSessionsTabs
  /** A translation key. */
  title: string
  word?: HostWord
  countedAs: keyof HostSessionsCount
}

/**
 * The tabs come out in this order. Retreats are counted under trainingsCount.
 */
const specialTabs: SpecialTab[] = [
  { key: HostSessionsTabs.SEMESTERS, title: 'Semesters', word: 'semester', countedAs: 'semestersCount' },
  { key: HostSessionsTabs.COURSES, title: 'Courses', word: 'course', countedAs: 'coursesCount' },
  { key: HostSessionsTabs.WORKSHOPS, title: 'Workshops', countedAs: 'workshopsCount' },
  { key: HostSessionsTabs.RETREATS, title: 'Retreats', word: 'retreat', countedAs: 'trainingsCount' },
]

/** What each tab shows; the schedule shows every kind, day by day. */
export const sessionTypesByTab: Record<HostSessionsTabs, SpecialSessionType> = {
  schedule: null,
  semesters: SessionType.SEMESTER,
  courses: SessionType.COURSE,
  workshops: SessionType.SPECIAL_EVENT_NEW,
  retreats: SessionType.RETREAT,
}

/** The schedule, and a tab for each special kind of session that the host offers. */
export const useScheduleTabs = (): TabRoute[] => {
  const { t } = useHostTranslation()
  const { data: counts } = useHostSessionsCount()

  const offered = specialTabs.flatMap(({ key, title, word, countedAs }): TabRoute[] => {
    // A count of 0 and counts that are not there yet both leave the tab out: with 3 semesters and
    // 0 of the rest the host gets Schedule and Semesters, and before the answer Schedule alone.
    const count = counts?.[countedAs]
    return count ? [{ key, title: t(title, { wording: word && [word] }), count }] : []
  })
  return [{ key: HostSessionsTabs.SCHEDULE, title: t('Schedule') }, ...offered]
}
