/*
 * Shows the host visit total in a tinted block, with a label that depends on what the visits were.
 * useHostVisits supplies the counts and the load state; loading gives the skeleton, a failure
 * gives a retry, and otherwise the number is shown.
 */
import type { ReactNode } from 'react'

import { LoadFailed } from '@/components/states/LoadFailed'
import { useHostVisits } from '@/hostPage/info/useHostVisits'
import { useHostTranslation } from '@/host/wording/useHostTranslation'
import { VStack } from '@ui/primitives/Stack'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

/** How often the member has been here, and for what. */
export function VisitCounter() {
  const { t } = useHostTranslation()
  const { totalCount, appointmentsCount, sessionsCount, isLoadingVisits, haveVisitsFailed, reloadVisits } =
    useHostVisits()

  const getLabel = () => {
    const count = { count: totalCount }
    // Zero visits and a mix of both kinds share the general label: 5 appointments and 3 sessions
    // are "Visits". Past this line at most one kind has a count, so the order of the checks
    // matters.
    if (totalCount === 0 || (appointmentsCount && sessionsCount)) return t('Visits', count)
    if (appointmentsCount) return t('Appointments attended', count)
    // A total that belongs to neither kind gets no label, just the number.
    return sessionsCount ? t('Sessions attended', { ...count, wording: ['session'] }) : undefined
  }

  if (isLoadingVisits) return <VisitCounterSkeleton />
  if (haveVisitsFailed) return <LoadFailed onRetry={() => void reloadVisits()} />
  return (
    <TintedBlock>
      <Text variant="largeTitle">{totalCount}</Text>
      <Text variant="footnote" color={COLORS.blacks[100]}>
        {getLabel()}
      </Text>
    </TintedBlock>
  )
}

/**
 * Uses the same TintedBlock as the loaded counter, so padding and colour stay put when the number
 * arrives.
 */
export function VisitCounterSkeleton() {
  return (
    <TintedBlock>
      <Skeleton width={SPACES[64]} height={SPACES[40]} borderRadius={RADIUS_PX.lg} />
      <Skeleton width="40%" height={SPACES[18]} borderRadius={RADIUS_PX.lg} />
    </TintedBlock>
  )
}

function TintedBlock({ children }: { children: ReactNode }) {
  return (
    <VStack
      alignItems="center"
      gap={SPACES[4]}
      padding={SPACES[16]}
      borderRadius={RADIUS_PX.xl}
      backgroundColor={COLORS.neutralAlpha[500]}
    >
      {children}
    </VStack>
  )
}
