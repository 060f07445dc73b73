/*
 * Builds the short line that tells what kind of session this is and how one attends it, the second
 * part only if it is known.
 */
import { SessionType } from '@/api/enumerations/wire'
import type { BasicSession } from '@/api/records/sessions'
import type { HostWord } from '@/i18n/hostWording'
import type { useHostTranslation } from '@/host/wording/useHostTranslation'

type Translate = ReturnType<typeof useHostTranslation>['t']

/**
 * Types without an entry use the word 'session'.
 */
const WORDS: Partial<Record<SessionType, HostWord>> = {
  [SessionType.COURSE]: 'course',
  [SessionType.SEMESTER]: 'semester',
}

const getAttendance = (session: BasicSession, isHybridPair: boolean, t: Translate) => {
  // Has to come first: a half of a hybrid class would otherwise be named by its own inPerson flag
  // or link.
  if (isHybridPair || session.inPersonSessionId) return t('Hybrid')
  if (session.inPerson) return t('In-person')
  // Without a link nothing is claimed, and the caller's filter drops the part along with its
  // separator.
  return session.zoomLink ? t('Online') : undefined
}

/** "Class | In-person". */
export const getSessionDescriptor = (session: BasicSession, isHybridPair: boolean, t: Translate) =>
  [t('Session', { wording: [WORDS[session.type] ?? 'session'] }), getAttendance(session, isHybridPair, t)]
    .filter(Boolean)
    .join(' | ')
