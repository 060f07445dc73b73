/*
 * Turns a restriction into the translated sentence shown to the member. A table gives each
 * restriction its translation key, and the hook fills in a noun for what is being booked or
 * bought, chosen by the entity's type.
 */
import { EntityType, RestrictionType } from '@/api/enumerations/entities'
import { useHostTranslation } from '@/host/wording/useHostTranslation'
import { lowerNoun } from '@/i18n/lowerNoun'

/**
 * Being a Record over the enum, the table fails to compile when a restriction has no text. The two
 * payment restrictions share a text, although getWayOut treats them differently.
 */
const messages: Record<RestrictionType, string> = {
  [RestrictionType.TAG_RESTRICTION]:
    'Unfortunately you do not have access to this {{itemLabel}}. Please contact the host for more information.',
  [RestrictionType.AGE_RESTRICTION]:
    'You are not eligible to book this {{itemLabel}} due to age restrictions.',
  [RestrictionType.REQUIRED_MEMBERSHIP_RESTRICTION]:
    'This {{itemLabel}} is only bookable using a membership and you do not have any applicable active membership.',
  [RestrictionType.GUEST_PASSES_REQUIRED_RESTRICTION]:
    'No subscriptions with guest passes are available for this booking',
  [RestrictionType.SESSION_DELETED]: 'Sorry, the session is not available anymore.',
  [RestrictionType.SESSION_CANCELLED]: 'The session has been cancelled.',
  [RestrictionType.SESSION_CLOSED]: 'The session is already closed for booking.',
  [RestrictionType.SESSION_FULL]: 'The session capacity is full.',
  [RestrictionType.SESSION_TUITION_EXCLUSIVE_GUEST_ONLY]:
    'The session is bookable only via a tuition. Booking the session for guests is not possible.',
  [RestrictionType.SESSION_TUITION_EXCLUSIVE_WAITLIST]:
    'The session is bookable only via a tuition. Joining the waitlist is not possible.',
  [RestrictionType.NO_AVAILABLE_PAYMENT_METHOD]: 'host.checkout.restrictions.noAvailablePaymentMethod.text',
  [RestrictionType.CARD_REQUIRED_BUT_NOT_AVAILABLE]:
    'host.checkout.restrictions.noAvailablePaymentMethod.text',
  [RestrictionType.OFFER_UNAVAILABLE]: 'host.checkout.restrictions.offerUnavailable.text',
}

/** Why the member may not book or buy it. */
export const useRestrictionMessage = (restriction?: RestrictionType, entityType?: EntityType) => {
  const { t, i18n } = useHostTranslation()
  // Lets a component call the hook before it knows of a restriction. It has to stay below
  // useHostTranslation, so that the number of hooks does not change between renders.
  if (!restriction) return undefined

  const toNoun = (word: string) => lowerNoun(word, i18n.language)
  // The noun lands in the middle of a sentence, so the capitalised words go through lowerNoun with
  // the current language; 'membership' is looked up in lower case already. An undefined entity
  // type falls through to the appointment's noun.
  const getItemLabel = () => {
    if (entityType === EntityType.SESSION) return toNoun(t('Session', { wording: ['session'] }))
    return entityType === EntityType.MEMBERSHIP ? t('membership') : toNoun(t('Appointment'))
  }
  // The noun is handed over for every restriction; texts without {{itemLabel}} simply do not use
  // it.
  return t(messages[restriction], { itemLabel: getItemLabel(), wording: ['session'] })
}
