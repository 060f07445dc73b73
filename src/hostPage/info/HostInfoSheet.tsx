/*
 * Shows the member's visits and credit balances at the current host in an action sheet, with the
 * actions from HostInfoActions below. Two independent queries feed it, one through useHostVisits
 * and one through the local useHostAccountCredits, so each can load or fail without holding up the
 * other. A failed query takes its own rows away, and a single LoadFailed then stands in for either
 * or both. Its retry reloads both queries, also the one that had succeeded. Standing draws one row
 * and swaps it for a placeholder while its query is pending.
 */
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'

import { MembershipTypes } from '@/api/enumerations/wire'
import { getAccountCredits } from '@/api/operations/credits'
import { QUERY_MEMBER_HOST_ACCOUNT_CREDITS } from '@/api/queries/queryKeys'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import { ActionSheet } from '@/components/sheets/ActionSheet'
import { closeSheet } from '@/components/sheets/closeSheet'
import { LoadFailed } from '@/components/states/LoadFailed'
import { useHost } from '@/host/context/useHost'
import { useHostCurrencyFormat } from '@/host/currency/useHostCurrencyFormat'
import { HostAvatar } from '@/host/selector/HostAvatar'
import type { SheetViewProps } from '@/navigation/sheetViews'
import { Icon, type IconName } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { HStack, VStack } from '@ui/primitives/Stack'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import { HostInfoActions } from './HostInfoActions'
import { useHostVisits } from './useHostVisits'

/** The member's standing at the current host, and what else can be done there. */
export function HostInfoSheet({ sheetId }: SheetViewProps) {
  const { t } = useTranslation()
  const { host, hostId } = useHost()
  const { formatHostMembershipValue } = useHostCurrencyFormat()
  // The visits go into the translation twice: as the value to print, and as count, by which
  // i18next picks the singular or plural form.
  const { totalCount: visits, isLoadingVisits, haveVisitsFailed, reloadVisits } = useHostVisits()
  const { accountCredits, isLoadingAccountCredits, haveAccountCreditsFailed, reloadAccountCredits } =
    useHostAccountCredits({ hostId })
  // These zeros also stand in while nothing has loaded, but they aren't seen then: Standing shows
  // a skeleton while loading, and both credit rows are left out after a failure. Rendering the
  // amounts without those two checks would tell the member that they have no credits.
  const moneyCredits = accountCredits?.totalAccountMoneyCreditsInCurrency ?? 0
  const eventCredits = accountCredits?.totalAccountEventCreditsInCurrency ?? 0

  return (
    <ActionSheet id={sheetId} withCross>
      <VStack padding={SPACES[24]} gap={SPACES[24]}>
        <HStack gap={SPACES[16]} alignItems="center">
          <HostAvatar size="3xl" />
          <VStack flex={1} gap={SPACES[4]}>
            <Text variant="title3" role="heading">
              {host?.name}
            </Text>
            {!haveVisitsFailed && (
              <Standing icon={PlavernIcon.Studio_2Outline_20} isLoading={isLoadingVisits}>
                {t('host.info.visits', { visits, count: visits })}
              </Standing>
            )}
            {!haveAccountCreditsFailed && (
              <>
                <Standing icon={PlavernIcon.MoneyCreditsOutline_20} isLoading={isLoadingAccountCredits}>
                  {formatHostMembershipValue(moneyCredits, MembershipTypes.PACKAGE_MONEY)}
                </Standing>
                <Standing icon={PlavernIcon.EventCreditsOutline_20} isLoading={isLoadingAccountCredits}>
                  {formatHostMembershipValue(eventCredits, MembershipTypes.PACKAGE_EVENTS)}
                </Standing>
              </>
            )}
          </VStack>
        </HStack>
        {(haveVisitsFailed || haveAccountCreditsFailed) && (
          <LoadFailed onRetry={() => void Promise.all([reloadVisits(), reloadAccountCredits()])} />
        )}
        <HostInfoActions hideSheet={() => closeSheet(sheetId)} />
      </VStack>
    </ActionSheet>
  )
}

interface StandingProps {
  icon: IconName
  isLoading: boolean
  children: ReactNode
}

function Standing({ icon, isLoading, children }: StandingProps) {
  // The skeleton replaces the icon as well as the text. The parent has already formatted the
  // children by this point, so they must be computable without data.
  if (isLoading) return <Skeleton width={120} height={SPACES[20]} borderRadius={RADIUS_PX.full} />
  return (
    <HStack gap={SPACES[8]} alignItems="center">
      <Icon name={icon} color={COLORS.blacks[100]} />
      <Text variant="footnote" color={COLORS.blacks[100]}>
        {children}
      </Text>
    </HStack>
  )
}

/**
 * The host's id is part of the query key, so each host has its own entry and switching hosts can't
 * show the credits of the previous one.
 */
const useHostAccountCredits = ({ hostId }: { hostId: number }) => {
  const { data, isPending, isLoadingError, refetch } = usePlavernQuery(
    [QUERY_MEMBER_HOST_ACCOUNT_CREDITS, hostId],
    getAccountCredits({ hostId }),
  )
  return {
    accountCredits: data,
    isLoadingAccountCredits: isPending,
    haveAccountCreditsFailed: isLoadingError,
    reloadAccountCredits: refetch,
  }
}
