/*
 * Lists the member's saved payment methods, grouped by type, with a button for adding a card. The
 * host ids come first, since the payment methods are read for them and every row needs its host's
 * details. Loading and failure return early, so the grouping below runs on settled data. The empty
 * message depends on the groups that remain, not on the raw list.
 */
import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import { usePaymentMethods } from '@/account/accountReads'
import { PaymentMethodTypes } from '@/api/enumerations/entities'
import { LoadFailed } from '@/components/states/LoadFailed'
import { useMemberHosts } from '@/host/memberHosts/MemberHostsContext'
import { Screens } from '@/navigation/screens'
import { Button } from '@ui/buttons/Button'
import { SectionHeader } from '@ui/cards/SectionHeader'
import { Separator } from '@ui/cards/Separator'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { ScrolledScreenContent } from '@ui/layout/ScrolledScreenContent'
import { ListEmptyComponent } from '@ui/lists/ListEmptyComponent'
import { Box } from '@ui/primitives/Box'
import { VStack } from '@ui/primitives/Stack'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import { PaymentMethodItem } from './PaymentMethodItem'

/** The payment methods that the member has saved, each at its host. */
export function PaymentMethods() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { hostIds, hostsMap, isHostLoading, isHostFailed, retryHosts } = useMemberHosts()
  const hasHosts = hostIds.length > 0
  // Called before the early returns, also with an empty id list, because hooks must run in the
  // same order on every render.
  const { data: cards, isFetching, isError, refetch } = usePaymentMethods(hostIds)

  // A refetch shows the skeleton too, not just the first load. The loading of hosts counts just as
  // long as no host is known; once there is one, the page goes by the payment methods.
  if (isFetching || (!hasHosts && isHostLoading)) return <PaymentMethodsSkeleton />
  // Cards that are already there outweigh an error and stay visible. Without them, the cause
  // decides what is retried: with hosts known, the payment methods are fetched again; with none,
  // the hosts are.
  if (!cards && (hasHosts ? isError : isHostFailed)) {
    return (
      <Box flex={1} backgroundColor={COLORS.gray[100]}>
        <LoadFailed onRetry={hasHosts ? () => void refetch() : retryHosts} />
      </Box>
    )
  }

  // The order here is the order on screen. Two cards and one BECS entry give two groups of two and
  // one items, and the ACH group is filtered out. An entry of a type not listed here appears
  // nowhere.
  const groups = [
    { title: t('Cards on file'), type: PaymentMethodTypes.CARD },
    { title: t('BECS on file'), type: PaymentMethodTypes.BECS },
    { title: t('ACH accounts on file'), type: PaymentMethodTypes.ACH_DIRECT_DEBIT },
  ]
    .map(({ title, type }) => ({
      title,
      items: (cards ?? []).flatMap(card => {
        // The map may lack the host, and a row can't be drawn without it, so such an entry is left
        // out. If that empties every group, the empty message appears.
        const host = hostsMap[card.host.id]
        return host && card.paymentMethodType === type
          ? [<PaymentMethodItem key={card.id} card={card} host={host} />]
          : []
      }),
    }))
    .filter(({ items }) => items.length > 0)

  return (
    <ScrolledScreenContent backgroundColor={COLORS.gray[100]} paddingH={SPACES[24]}>
      <VStack gap={SPACES[16]} paddingTop={SPACES[16]}>
        {groups.length === 0 && (
          <ListEmptyComponent
            icon={PlavernIcon.CardOutline_20}
            title={t('You have no saved payment methods')}
            description={
              hasHosts ? t('Please add a payment method by pressing the button below.') : undefined
            }
          />
        )}
        {groups.map(({ title, items }) => (
          <VStack key={title} gap={SPACES[4]}>
            <SectionHeader title={title} />
            <VStack gap={SPACES[16]}>{items}</VStack>
          </VStack>
        ))}
        {/* A card is saved with hosts. */}
        {hasHosts && (
          <VStack gap={SPACES[16]} paddingTop={SPACES[16]} paddingBottom={SPACES[24]}>
            <Separator color={COLORS.gray[400]} />
            <Button
              leadingIcon={PlavernIcon.CardOutline_20}
              onPress={() => navigation.navigate(Screens.UPDATE_MEMBER_CARDS)}
            >
              {t('Add new card')}
            </Button>
          </VStack>
        )}
      </VStack>
    </ScrolledScreenContent>
  )
}

/**
 * Takes the place of the whole page, so it brings its own background and the padding that the
 * scrolled content would give.
 */
function PaymentMethodsSkeleton() {
  return (
    <VStack
      flex={1}
      gap={SPACES[16]}
      paddingH={SPACES[24]}
      paddingV={SPACES[16]}
      backgroundColor={COLORS.gray[100]}
    >
      <Skeleton width="40%" height={24} borderRadius={RADIUS_PX.full} />
      <Skeleton height={66} borderRadius={10} />
      <Skeleton height={66} borderRadius={10} />
      <Skeleton height={66} borderRadius={10} />
      <Separator />
      <Skeleton height={44} borderRadius={12} />
    </VStack>
  )
}
