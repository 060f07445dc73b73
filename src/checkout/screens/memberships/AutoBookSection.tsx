/*
 * Shows the switch for booking together with the membership, and under it a sentence and a card
 * for what will be booked. The choice and the entity to book both live in the cart. The sentence
 * is a component of its own that reads the cart itself, so it can be placed in other texts without
 * props.
 */
import { useTranslation } from 'react-i18next'

import { EntityType } from '@/api/enumerations/entities'
import { MembershipTypes } from '@/api/enumerations/wire'
import { EventCard } from '@/bookings/eventCard/EventCard'
import type { AutoBookEntity, CheckoutEntity } from '@/checkout/core/cart/cartTypes'
import { useCheckout } from '@/checkout/core/useCheckout'
import { useHostContext } from '@/host/context/HostContext'
import { useHost } from '@/host/context/useHost'
import { VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { SPACES } from '@ui/theme/spaces'

import { CheckoutSwitchRow } from '../CheckoutSwitchRow'
import { mapAppointmentToEventCard, mapSessionToEventCard } from '../page/entity/toEventCard'

/** Whether the membership books at once what it was bought for. */
export function AutoBookSection() {
  const { t } = useTranslation()
  const isSelected = useCheckout(({ cart }) => cart.isAutoBookingSelected)
  const autoBookEntity = useCheckout(({ cart }) => cart.autoBookEntity)
  const setAutoBooking = useCheckout(checkout => checkout.setAutoBooking)

  return (
    <VStack gap={SPACES[12]}>
      <CheckoutSwitchRow
        asHeader
        text={t('host.checkout.autoBookGroup.title')}
        value={isSelected}
        onValueChange={setAutoBooking}
      />
      {isSelected && autoBookEntity && (
        <>
          <Text variant="footnote">
            <AutoBookSentence />
          </Text>
          <AutoBookCard autoBookEntity={autoBookEntity} />
        </>
      )}
    </VStack>
  )
}

/** Stands within a text. */
export function AutoBookSentence() {
  const { t } = useTranslation()
  const { entity, autoBookEntity } = useCheckout(({ cart }) => cart)
  // Without something to book this is undefined and nothing is rendered.
  return autoBookEntity && getSentence(autoBookEntity, getMembershipWord(entity, t), t)
}

type T = ReturnType<typeof useTranslation>['t']

/**
 * The word is put into the sentence as membershipType. Both kinds of package share one word, and
 * membership types not named here fall back to the general one. Anything but a membership gives an
 * empty word.
 */
const getMembershipWord = (entity: CheckoutEntity | undefined, t: T) => {
  if (entity?.type !== EntityType.MEMBERSHIP) return ''
  switch (entity.data.type) {
    case MembershipTypes.PACKAGE_EVENTS:
    case MembershipTypes.PACKAGE_MONEY:
      return t('pack')
    case MembershipTypes.SUBSCRIPTION:
      return t('subscription')
    default:
      return t('membership')
  }
}

/**
 * Type and data are taken apart in the parameter list, which lets TypeScript narrow data once type
 * has been checked. An appointment's name sits in its service, a session's in the data itself.
 */
const getSentence = ({ type, data }: AutoBookEntity, membershipType: string, t: T) => {
  if (type === EntityType.APPOINTMENT) {
    return t('host.checkout.autoBookSection.autoBookSwitch.label', {
      membershipType,
      eventName: data.appointmentService.name,
    })
  }
  const names = { membershipType, eventName: data.sessionName }
  // A subscription bought to join a waitlist gets the waitlist sentence with the word for
  // subscription; a session with a free place shares its sentence with appointments.
  return data.isWaitlistJoin
    ? t('host.checkout.autoBookSection.autoBookWaitlistSwitch.label', names)
    : t('host.checkout.autoBookSection.autoBookSwitch.label', names)
}

/**
 * The host and the time zone serve only the appointment card, but hooks can't be called in a
 * branch, so they are read for sessions too.
 */
function AutoBookCard({ autoBookEntity: { type, data } }: { autoBookEntity: AutoBookEntity }) {
  const { host } = useHost()
  const { timezone } = useHostContext()

  // For an appointment, the host's image and the time zone come after the spread data and win over
  // fields of the same name.
  return type === EntityType.SESSION ? (
    <EventCard withShadow width="100%" {...mapSessionToEventCard(data)} />
  ) : (
    <EventCard
      withShadow
      width="100%"
      {...mapAppointmentToEventCard({ ...data, hostProfileImage: host?.profileImage, timezone })}
    />
  )
}
