import { MemberEventStateType, SessionType } from '@/api/enumerations/wire'
import type { useHostTranslation } from '@/host/wording/useHostTranslation'
import type { ColorSchema } from '@ui/theme/colors'

export type SessionCallToAction = {
  text: string
  schema: ColorSchema
  /** Without one the button only says how things stand. */
  action?: 'book' | 'review'
}

type CallToActionInput = {
  state: MemberEventStateType
  sessionType: SessionType
  isInPast: boolean
  hasExistingReview: boolean
  /** Any of the member's accounts, not only the own one. */
  isBookedIntoSession: boolean
  isBookedIntoWaitlist: boolean
}

type Translate = ReturnType<typeof useHostTranslation>['t']

/** The one next step that the session's page offers; nothing when there is none. */
export const getSessionCallToAction = (
  input: CallToActionInput,
  t: Translate,
): SessionCallToAction | undefined => {
  switch (input.state) {
    case MemberEventStateType.AVAILABLE:
      return { text: getBookText(input, t), schema: 'primary', action: 'book' }
    case MemberEventStateType.WAITLIST_AVAILABLE:
      return { text: t('Join waitlist'), schema: 'primary', action: 'book' }
    case MemberEventStateType.FULL:
      return { text: t('Full'), schema: 'secondary' }
    case MemberEventStateType.CANCELED:
      return { text: t('Canceled'), schema: 'danger' }
    case MemberEventStateType.CLOSED:
      if (!input.isBookedIntoSession) return { text: t('Finished'), schema: 'secondary' }
      // Booking closes before the end: there is nothing to review yet.
      if (!input.isInPast) return undefined
      return {
        text: input.hasExistingReview ? t('Edit review') : t('Add review'),
        schema: 'primary',
        action: 'review',
      }
    default:
      return undefined
  }
}

const getBookText = (input: CallToActionInput, t: Translate) => {
  if (input.isBookedIntoSession || input.isBookedIntoWaitlist) return t('Book again')
  if (input.sessionType === SessionType.COURSE) return t('Book course', { wording: ['course'] })
  if (input.sessionType === SessionType.SEMESTER) return t('Book semester', { wording: ['semester'] })
  return t('Book now')
}
