/*
 * Chooses the counting phrase for a kind of session and passes along the word that the host may
 * have its own wording for.
 */
import { SessionType } from '@/api/enumerations/wire'
import { useHostTranslation } from '@/host/wording/useHostTranslation'
import type { SpecialSessionType } from '@/sessions/filter/filterParams'

/** "4 classes": how many sessions there are, by the host's word for their kind. */
export const useEventsCountTextForSessionType = (type: SpecialSessionType, eventsCount: number) => {
  const { t } = useHostTranslation()
  // The same number goes in twice; i18next picks the plural form by the one named count.
  const counted = { eventsCount, count: eventsCount }

  switch (type) {
    case SessionType.SEMESTER:
      return t('host.sessions.filterBar.semesterCount', { ...counted, wording: ['semester'] })
    case SessionType.COURSE:
      return t('host.sessions.filterBar.courseCount', { ...counted, wording: ['course'] })
    case SessionType.SPECIAL_EVENT_NEW:
      return t('host.sessions.filterBar.workshopCount', counted)
    case SessionType.RETREAT:
      return t('host.sessions.filterBar.retreatCount', { ...counted, wording: ['retreat'] })
    // null, the type of the schedule by day, ends up here and gets the general word.
    default:
      return t('host.sessions.filterBar.sessionCount', { ...counted, wording: ['session'] })
  }
}
