import { t } from 'i18next'

import { MemberEventStateType, SessionType } from '@/api/enumerations/wire'

type ButtonLabelInput = {
  state?: MemberEventStateType
  sessionType?: SessionType
  /** One of the member's accounts has a booking, and another one can be made. */
  isAlreadyBooked?: boolean
}

export const getEventButtonLabel = ({ state, sessionType, isAlreadyBooked }: ButtonLabelInput) => {
  switch (state) {
    case MemberEventStateType.AVAILABLE:
      if (isAlreadyBooked) return t('Book again')
      if (sessionType === SessionType.COURSE) return t('Book course')
      if (sessionType === SessionType.SEMESTER) return t('Book semester')
      return t('Book now')
    case MemberEventStateType.WAITLIST_AVAILABLE:
      return t('Join waitlist')
    case MemberEventStateType.BOOKED:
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

const OPEN_STATES: readonly MemberEventStateType[] = [
  MemberEventStateType.AVAILABLE,
  MemberEventStateType.WAITLIST_AVAILABLE,
  MemberEventStateType.WAITLIST_BOOKED,
]

export const getIsEventButtonDisabled = (state: MemberEventStateType | undefined, isCancellable: boolean) => {
  if (!state) return undefined
  return state === MemberEventStateType.BOOKED ? !isCancellable : !OPEN_STATES.includes(state)
}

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
