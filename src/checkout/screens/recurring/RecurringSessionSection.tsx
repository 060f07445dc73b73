/*
 * Offers to book the later sessions of a series as well and explains how they will be paid for.
 * The switch, its availability and the reason why a membership doesn't fit come from the checkout
 * state; only the visibility of the hint is kept here. The host's session settings choose the
 * sentences of the hint, which are translated one by one and joined. The incompatibility note
 * depends on neither the switch nor the hint.
 */
import { useState } from 'react'

import { MemberBoughtMembershipSeriesCompatibilityDtoIncompatibility as Incompatibility } from '@/api/enumerations/generated'
import type { HostSettings } from '@/api/records/hosts'
import { useCheckout } from '@/checkout/core/useCheckout'
import { RowSkeleton } from '@/components/checkout-row/RowSkeleton'
import { useHost } from '@/host/context/useHost'
import { useHostTranslation } from '@/host/wording/useHostTranslation'
import { Pressable } from '@ui/buttons/Pressable'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { InfoBox } from '@ui/notes/InfoBox'
import { HStack, VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import { CheckoutSwitchRow } from '../CheckoutSwitchRow'

/**
 * The text ids are put together from this, so searching the code for a complete id won't find
 * where it is used.
 */
const PREFIX = 'host.checkout.recurringSession'

/**
 * Two reasons share the notUsable text. The Record type demands an entry for each incompatibility,
 * so a new one has to be given a text here.
 */
const incompatibilityTexts: Record<Incompatibility, string> = {
  [Incompatibility.NotUsableForThisSession]: `${PREFIX}.incompatibility.notUsable`,
  [Incompatibility.MissingUsageLimitInterval]: `${PREFIX}.incompatibility.notUsable`,
  [Incompatibility.UsageLimitsAreTooLow]: `${PREFIX}.incompatibility.usageLimitsTooLow`,
  [Incompatibility.RenewingSubscriptionRequired]: `${PREFIX}.incompatibility.renewingSubscriptionRequired`,
}

/** How the later sessions of the series are paid for: the ids of one or two sentences. */
const getRecurringHintIds = (settings: HostSettings['sessionSettings']) => {
  // Comes first because it outranks settlement: with subscription-based booking on, the other
  // settings aren't looked at.
  if (settings?.enableSubscriptionBasedRecurringBookings) return [`${PREFIX}.subscriptionBasedHint.text`]
  // Hosts without any session settings end up here too.
  if (!settings?.settleUnpaidBookingsBeforeStart) return [`${PREFIX}.noSettleMessage.text`]
  // With saved payment methods and cancellation both on, the result is settleWithSavedMessage
  // followed by settlementFailsMessage; without cancellation the first stands alone.
  return [
    settings.enableSettlementWithSavedPaymentMethod
      ? `${PREFIX}.settleWithSavedMessage.text`
      : `${PREFIX}.settleMessage.text`,
    ...(settings.cancelUnsettledBookings ? [`${PREFIX}.settlementFailsMessage.text`] : []),
  ]
}

/** Books this session and all later ones of its series. */
export function RecurringSessionSection() {
  const { t } = useHostTranslation()
  const { host } = useHost()
  const state = useCheckout(checkout => checkout.recurringSessionBookingState)
  const boughtMemberships = useCheckout(({ membershipState }) => membershipState.boughtMemberships)
  // Starts as true, so a booking that is already switched on shows its hint at once.
  const [isHintShown, setIsHintShown] = useState(true)

  // Stands after all hooks, since leaving earlier would change how many of them run between
  // renders.
  if (state.isRecurringSessionBookingLoading) return <RowSkeleton />

  const { isRecurringSessionBooking: isOn, recurringSessionBookingIncompatibility: incompatibility } = state
  // Only the first bought membership lends its name; with none, a general word takes its place. It
  // fills gaps in both the incompatibility note and the hint.
  const subscriptionName = boughtMemberships[0]?.name ?? t(`${PREFIX}.subscription`)
  const handleChange = (isWanted: boolean) => {
    state.setRecurringSessionBooking(isWanted)
    // Switching on again brings back a hint that was closed before.
    setIsHintShown(isWanted)
  }

  return (
    <VStack gap={SPACES[12]}>
      <CheckoutSwitchRow
        asHeader
        text={t(`${PREFIX}.autoBookSwitch.label`, { wording: ['session'] })}
        value={isOn}
        disabled={!state.isRecurringSessionBookingEnabled}
        onValueChange={handleChange}
      />
      {incompatibility && (
        <InfoBox variant="error">{t(incompatibilityTexts[incompatibility], { subscriptionName })}</InfoBox>
      )}
      {isOn && isHintShown && (
        <VStack
          gap={SPACES[4]}
          padding={SPACES[12]}
          backgroundColor={COLORS.gray[100]}
          borderRadius={RADIUS_PX.xl}
        >
          <HStack justifyContent="space-between" alignItems="center">
            <Text variant="subhead">{t(`${PREFIX}.hint.title`)}</Text>
            <Pressable aria-label={t('Close')} onPress={() => setIsHintShown(false)}>
              <Icon name={PlavernIcon.CrossOutline_20} color={COLORS.secondary[500]} />
            </Pressable>
          </HStack>
          <Text variant="caption1">
            {getRecurringHintIds(host?.sessionSettings)
              .map(id => t(id, { subscriptionName, wording: ['session'] }))
              .join(' ')}
          </Text>
        </VStack>
      )}
    </VStack>
  )
}
