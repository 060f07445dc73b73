/*
 * Shows the chosen tier in a row and offers all tiers on a screen of their own. Both sides use
 * `sessionTiersState`, so a choice made on the screen turns up in the row. Choosing is optional:
 * without a choice the row falls back on the session's default tier name, then on a general
 * placeholder. `TierFacts` draws the content of each choice.
 */
import { useTranslation } from 'react-i18next'

import { EntityType } from '@/api/enumerations/entities'
import { MemberSessionsTierDtoAttendanceType } from '@/api/enumerations/generated'
import type { SessionTier } from '@/api/records/sessions'
import { useCheckout } from '@/checkout/core/useCheckout'
import { useHostCurrencyFormat } from '@/host/currency/useHostCurrencyFormat'
import { Screens } from '@/navigation/screens'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { HStack, VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { ChoiceRow } from '../ChoiceRow'
import { ChoiceScreen } from '../ChoiceScreen'

/** The tier of a session that is sold in several, such as a front row. */
export function SessionTiersSection() {
  const { t } = useTranslation()
  const selectedSessionTier = useCheckout(state => state.sessionTiersState.selectedSessionTier)
  const entity = useCheckout(({ cart }) => cart.entity)
  // Changes only the wording of the note on a full tier, not whether it shows; that depends on
  // `tierFull`.
  const isWaitlistJoin = useCheckout(({ derivedData }) => derivedData.isWaitlistJoin)
  // The cart can hold other kinds of entity. For those `session` is undefined, so the default name
  // and the note on a full tier both drop out.
  const session = entity?.type === EntityType.SESSION ? entity.data : undefined

  return (
    <VStack gap={SPACES[8]}>
      <ChoiceRow
        text={t('host.checkout.sessionTiers.selectRow.title')}
        chosen={selectedSessionTier?.name}
        placeholder={session?.defaultTierName || t('host.checkout.sessionTier.selectRow.placeholder')}
        screen={Screens.HOST_CHECKOUT_SESSION_TIER_SELECT}
      />
      {session?.tierFull && (
        <Text variant="caption1" color={COLORS.warning[500]}>
          {isWaitlistJoin
            ? t('host.checkout.sessionTier.selectRow.tierFullJoinWaitlist')
            : t('host.checkout.sessionTier.selectRow.tierFull')}
        </Text>
      )}
    </VStack>
  )
}

export function SessionTierSelection() {
  const { t } = useTranslation()
  const { sessionTiers, selectedSessionTier, selectSessionTier } = useCheckout(
    state => state.sessionTiersState,
  )

  // With tier 2 chosen, a tap on tier 2 passes `undefined` and clears the choice, while a tap on
  // tier 3 replaces it. `isOptional` goes with this, since ending up without a tier is a valid
  // outcome here.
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
 * A component rather than a helper called in the `map`: it uses hooks, and their number would
 * otherwise change with the number of tiers.
 */
function TierFacts({ tier }: { tier: SessionTier }) {
  const { t } = useTranslation()
  const { formatHostCurrencyValue } = useHostCurrencyFormat()
  // Converted once for both the comparison and the format. A price of 0 isn't shown, and neither
  // is one that can't be read as a number, because `NaN > 0` is false.
  const price = Number(tier.price)
  // Any other attendance type is drawn as online, with the livestream icon and a fixed label in
  // place of `location`.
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
