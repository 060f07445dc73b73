/*
 * Lets the member pick a gift card and sends them to the host's checkout with its value. The
 * host's checkout settings decide what appears: one switch loads and lists the set values, the
 * other adds a row for a custom value. Both kinds of row go through openCheckout, with or without
 * a value.
 */
import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { EntityType } from '@/api/enumerations/entities'
import { getGiftCardChoices } from '@/api/operations/giftCards'
import { QUERY_HOST_GIFT_CARDS_CHOICES } from '@/api/queries/queryKeys'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import { CollapsibleListPaddingHeader } from '@/components/lists/CollapsibleListPaddingHeader'
import { LoadFailed } from '@/components/states/LoadFailed'
import { useHostCurrencyFormat } from '@/host/currency/useHostCurrencyFormat'
import { useHost } from '@/host/context/useHost'
import { useHostTabList } from '@/host/tabs/useHostTabList'
import { Screens } from '@/navigation/screens'
import { ScrolledScreenContent } from '@ui/layout/ScrolledScreenContent'
import { VStack } from '@ui/primitives/Stack'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { Text } from '@ui/text/Text'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import { HostGiftCardItem } from './HostGiftCardItem'

/** The gift cards that the host sells: of set values, or of one that the member chooses. */
export function HostGiftCards() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { bottom } = useSafeAreaInsets()
  const { hostId, host } = useHost()
  const { ref, onScroll } = useHostTabList()
  const { formatHostCurrencyValue } = useHostCurrencyFormat()
  // Both switches count as off while the host or its settings are missing, so there is neither a
  // request nor a custom row until they arrive.
  const { enableChoice = false, enableCustomPrice = false } = host?.giftCardsCheckoutSettings ?? {}

  // The request waits for enableChoice. In TanStack Query, isLoading is false for a disabled query
  // without data, where isPending would stay true, so a host without set values shows no endless
  // skeleton.
  const {
    data: choices = [],
    isLoading,
    isLoadingError,
    refetch,
  } = usePlavernQuery([QUERY_HOST_GIFT_CARDS_CHOICES, hostId], getGiftCardChoices({ hostId }), {
    enabled: enableChoice,
  })

  // The custom row calls this without an argument, and the checkout then gets giftCardValue as
  // undefined. The set rows pass their value as a number.
  const openCheckout = (giftCardValue?: number) =>
    navigation.navigate(Screens.HOST_CHECKOUT, { entityType: EntityType.GIFT_CARD, giftCardValue })

  // The custom row doesn't depend on the query, so it can be used while the set values load or
  // after they failed. A single set value is both top and bottom of its group, as index 0 equals
  // length - 1.
  return (
    <ScrolledScreenContent ref={ref} onScroll={onScroll}>
      <CollapsibleListPaddingHeader>
        <VStack gap={SPACES[16]} padding={SPACES[24]} paddingTop={SPACES[16]} marginBottom={bottom}>
          <Text variant="headline" role="heading">
            {t('Select a gift card')}
          </Text>
          {isLoading && <Skeleton height="200px" borderRadius={RADIUS_PX.xl} />}
          {isLoadingError && <LoadFailed onRetry={() => void refetch()} />}
          {choices.length > 0 && (
            <VStack gap={SPACES[1]}>
              {choices.map(({ id, value }, index) => (
                <HostGiftCardItem
                  key={id}
                  isTop={index === 0}
                  isBottom={index === choices.length - 1}
                  text={formatHostCurrencyValue(Number(value))}
                  onPress={() => openCheckout(Number(value))}
                />
              ))}
            </VStack>
          )}
          {enableCustomPrice && (
            <HostGiftCardItem isTop isBottom text={t('Custom value')} onPress={() => openCheckout()} />
          )}
        </VStack>
      </CollapsibleListPaddingHeader>
    </ScrolledScreenContent>
  )
}
