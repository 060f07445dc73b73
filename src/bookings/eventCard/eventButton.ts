/*
 * Turns a member's booking state into the three things an event's button needs: its label, whether
 * it is disabled and its colour scheme. The functions are independent of each other, and each
 * returns undefined when there is no state.
 */
import { t } from 'i18next'

import { MemberEventStateType, SessionType } from '@/api/enumerations/wire'
import { getWordingContext, type HostWording } from '@/i18n/hostWording'

type ButtonLabelInput = {
  state?: MemberEventStateType
  sessionType?: SessionType
  /** One of the member's accounts has a booking, and another one can be made. */
  isAlreadyBooked?: boolean
  /** Calls its courses and semesters by words of its own. */
  host?: HostWording
}

export const getEventButtonLabel = ({ state, sessionType, isAlreadyBooked, host }: ButtonLabelInput) => {
  switch (state) {
    case MemberEventStateType.AVAILABLE:
      // Comes before the session types, so a further booking of a course reads "Book again" and
      // not "Book course".
      if (isAlreadyBooked) return t('Book again')
      // The host's own wording goes in as the translation's context, which picks a variant of the
      // same key.
      if (sessionType === SessionType.COURSE)
        return t('Book course', { context: getWordingContext(['course'], host) })
      if (sessionType === SessionType.SEMESTER) {
        return t('Book semester', { context: getWordingContext(['semester'], host) })
      }
      return t('Book now')
    case MemberEventStateType.WAITLIST_AVAILABLE:
      return t('Join waitlist')
    case MemberEventStateType.BOOKED:
      // The context keeps this "Cancel" apart from the plain one, so that it can be translated
      // differently.
      return t('Cancel', { context: 'booking' })
    case MemberEventStateType.WAITLIST_BOOKED:
      return t('Leave waitlist')
    case MemberEventStateType.CLOSED:
      return t('Finished')
    case MemberEventStateType.FULL:
      return t('Full')
    case MemberEventStateType.CANCELED:
      return t('Canceled')
    case MemberEventStateType.LATE_CANCELED:
      return t('Late canceled')
    case undefined:
      return undefined
  }
}

/**
 * States in which a press does something. BOOKED isn't among them because it depends on whether
 * the booking can still be cancelled.
 */
const OPEN_STATES: readonly MemberEventStateType[] = [
  MemberEventStateType.AVAILABLE,
  MemberEventStateType.WAITLIST_AVAILABLE,
  MemberEventStateType.WAITLIST_BOOKED,
]

export const getIsEventButtonDisabled = (state: MemberEventStateType | undefined, isCancellable: boolean) => {
  if (!state) return undefined
  // isCancellable counts for BOOKED alone: BOOKED with false is disabled, while FULL is disabled
  // whatever it says.
  return state === MemberEventStateType.BOOKED ? !isCancellable : !OPEN_STATES.includes(state)
}

/**
 * A new state without an entry here fails to compile, and the const assertion keeps the values as
 * literal scheme names.
 */
const COLOR_SCHEMES = {
  available: 'primary',
  'waitlist-available': 'primary',
  booked: 'danger',
  'waitlist-booked': 'danger',
  closed: 'secondary',
  full: 'secondary',
  canceled: 'danger',
  'late-canceled': 'secondary',
} as const satisfies Record<MemberEventStateType, string>

export const getEventButtonColorScheme = (state: MemberEventStateType | undefined) =>
  state && COLOR_SCHEMES[state]
