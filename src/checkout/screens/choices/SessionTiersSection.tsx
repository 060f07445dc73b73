/*
 * Shows the selected tier of a session and, when the tier is full, a warning beneath it. The
 * selection comes from sessionTiersState, which SessionTierSelection writes to, while the fullness
 * and the default tier's name come from the session in the cart.
 */
import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import { EntityType } from '@/api/enumerations/entities'
import { useCheckout } from '@/checkout/core/useCheckout'
import { Screens } from '@/navigation/screens'
import { VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { ChoiceRow } from './ChoiceRow'

/** The tier of a session that is sold in several, such as a front row. */
export function SessionTiersSection() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  // This row waits for the tiers' own fetch, not for the entity's.
  const { selectedSessionTier, isSessionTiersFetching } = useCheckout(state => state.sessionTiersState)
  const entity = useCheckout(({ cart }) => cart.entity)
  const isWaitlistJoin = useCheckout(({ derivedData }) => derivedData.isWaitlistJoin)
  // Narrowing by type gives access to the session's fields. For any other entity it stays
  // undefined, so no warning is shown and the placeholder is the translated one, as it also is
  // when the default tier's name is empty.
  const session = entity?.type === EntityType.SESSION ? entity.data : undefined

  return (
    <VStack gap={SPACES[8]}>
      <ChoiceRow
        text={t('host.checkout.sessionTiers.selectRow.title')}
        chosen={selectedSessionTier?.name}
        placeholder={session?.defaultTierName || t('host.checkout.sessionTier.selectRow.placeholder')}
        isLoading={isSessionTiersFetching}
        onPress={() => navigation.navigate(Screens.HOST_CHECKOUT_SESSION_TIER_SELECT)}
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
