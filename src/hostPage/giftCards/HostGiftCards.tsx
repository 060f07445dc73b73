/*
 * Lists what a member can buy as a gift card and sends the choice to the checkout. Two settings of
 * the host work independently: one shows a fetched list of set values, the other a single row for
 * a value of the member's own. Both kinds of row go through the same function, which differs only
 * in whether it is given a value. The list reports its scrolling through the host's tab list hook.
 */
import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { EntityType } from '@/api/enumerations/entities'
import { getGiftCardChoices } from '@/api/operations/giftCards'
import { QUERY_HOST_GIFT_CARDS_CHOICES } from '@/api/queries/queryKeys'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import { CollapsibleListPaddingHeader } from '@/components/lists/CollapsibleListPaddingHeader'
import { Loaded } from '@/components/states/Loaded'
import { useHostContext } from '@/host/context/HostContext'
import { useHost } from '@/host/context/useHost'
import { useHostCurrencyFormat } from '@/host/currency/useHostCurrencyFormat'
import { useHostTabList } from '@/host/tabs/useHostTabList'
import { Screens } from '@/navigation/screens'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { ScrolledScreenContent } from '@ui/layout/ScrolledScreenContent'
import { VStack } from '@ui/primitives/Stack'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { TableViewItem, type TableViewItemProps } from '@ui/tables/TableViewItem'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

/** The gift cards that the host sells: of set values, or of one that the member chooses. */
export function HostGiftCards() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { bottom } = useSafeAreaInsets()
  const { host } = useHost()
  const { ref, onScroll } = useHostTabList()
  const { formatHostCurrencyValue } = useHostCurrencyFormat()
  // Until the host has loaded, or if it has no such settings, both flags are false and just the
  // heading shows.
  const { enableChoice = false, enableCustomPrice = false } = host?.giftCardsCheckoutSettings ?? {}
  // The hook has to run on every render, so the setting is passed in as `enabled` instead of
  // deciding whether to call it. No values are requested for a host that doesn't offer them.
  const choices = useGiftCardChoices({ enabled: enableChoice })

  // A set value travels along as a number: a choice of '50' opens the checkout with 50. The custom
  // row passes nothing, so `giftCardValue` is undefined there and the checkout can tell the two
  // apart.
  const openCheckout = (giftCardValue?: number) =>
    navigation.navigate(Screens.HOST_CHECKOUT, { entityType: EntityType.GIFT_CARD, giftCardValue })

  // The bottom inset is added as a margin, so the last row can scroll clear of the system's own
  // area. An empty list of values draws nothing, and the custom row is its own top and bottom
  // because it stands apart from that list.
  return (
    <ScrolledScreenContent ref={ref} onScroll={onScroll}>
      <CollapsibleListPaddingHeader>
        <VStack gap={SPACES[16]} padding={SPACES[24]} paddingTop={SPACES[16]} marginBottom={bottom}>
          <Text variant="headline" role="heading">
            {t('Select a gift card')}
          </Text>
          {enableChoice && (
            <Loaded
              query={choices}
              skeleton={<Skeleton height="200px" borderRadius={RADIUS_PX.xl} />}
              empty={null}
            >
              {values => (
                <VStack gap={SPACES[1]}>
                  {values.map(({ id, value }, index) => (
                    <HostGiftCardItem
                      key={id}
                      isTop={index === 0}
                      isBottom={index === values.length - 1}
                      text={formatHostCurrencyValue(Number(value))}
                      onPress={() => openCheckout(Number(value))}
                    />
                  ))}
                </VStack>
              )}
            </Loaded>
          )}
          {enableCustomPrice && (
            <HostGiftCardItem isTop isBottom text={t('Custom value')} onPress={() => openCheckout()} />
          )}
        </VStack>
      </CollapsibleListPaddingHeader>
    </ScrolledScreenContent>
  )
}

/**
 * The host id is part of the query key, which keeps the values of one host from being shown for
 * another.
 */
const useGiftCardChoices = (options: { enabled: boolean }) => {
  const { hostId } = useHostContext()
  return usePlavernQuery([QUERY_HOST_GIFT_CARDS_CHOICES, hostId], getGiftCardChoices({ hostId }), options)
}

/**
 * `rightElement` comes after the spread, so the chevron wins over one passed in by a caller.
 */
function HostGiftCardItem(row: TableViewItemProps) {
  return (
    <TableViewItem
      {...row}
      rightElement={<Icon name={PlavernIcon.ChevronRightOutline_20} color={COLORS.gray[500]} />}
    />
  )
}
