/*
 * Lists a session's tiers and lets the member pick one or none. The tiers, the selection and its
 * setter come from one slice of the checkout state, so a press updates the mark on this screen
 * through that slice. TierFacts draws what stands in each choice.
 */
import { useTranslation } from 'react-i18next'

import { MemberSessionsTierDtoAttendanceType } from '@/api/enumerations/generated'
import type { SessionTier } from '@/api/records/sessions'
import { useCheckout } from '@/checkout/core/useCheckout'
import { useHostCurrencyFormat } from '@/host/currency/useHostCurrencyFormat'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { HStack, VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { ChoiceScreen } from './ChoiceScreen'

/**
 * With tier 7 selected, pressing 7 passes undefined and clears the selection, while pressing 8
 * replaces it with tier 8.
 */
export function SessionTierSelection() {
  const { t } = useTranslation()
  const { sessionTiers, selectedSessionTier, selectSessionTier } = useCheckout(
    state => state.sessionTiersState,
  )

  return (
    <ChoiceScreen
      isOptional
      title={t('host.checkout.sessionTiers.selection.title')}
      chosenId={selectedSessionTier?.id}
      choices={sessionTiers.map(tier => ({
        id: tier.id,
        centerElement: <TierFacts tier={tier} />,
        // A second tap takes the choice back.
        onChoose: () => selectSessionTier(tier.id === selectedSessionTier?.id ? undefined : tier),
      }))}
    />
  )
}

/**
 * Shows the name, then the price and the place on one line below it.
 */
function TierFacts({ tier }: { tier: SessionTier }) {
  const { t } = useTranslation()
  const { formatHostCurrencyValue } = useHostCurrencyFormat()
  // A price of "12.50" becomes 12.5 and is shown. Zero, or a value that isn't a number, fails the
  // comparison with 0 below, so no price appears.
  const price = Number(tier.price)
  // Whatever isn't in person is labelled online, with the livestream icon in place of the
  // location.
  const isInPerson = tier.attendanceType === MemberSessionsTierDtoAttendanceType.IN_PERSON

  return (
    <VStack gap={SPACES[4]}>
      <Text>{tier.name}</Text>
      <HStack gap={SPACES[8]} alignItems="center">
        {price > 0 && <Text variant="caption1">{formatHostCurrencyValue(price)}</Text>}
        <HStack gap={SPACES[4]} alignItems="center">
          <Icon
            name={isInPerson ? PlavernIcon.LocationOutline_20 : PlavernIcon.LivestremOutline_20}
            size="xs"
            color={COLORS.secondary[500]}
          />
          <Text variant="caption1" color={COLORS.secondary[500]}>
            {isInPerson ? tier.location : t('host.checkout.sessionTiers.selection.online')}
          </Text>
        </HStack>
      </HStack>
    </VStack>
  )
}
