/*
 * Shows how many visits the member has made, with a label that suits their kind. useHostVisits
 * supplies the counts and the loading flag; during loading, bars replace the number and the label
 * within the same box.
 */
import { useHostVisits } from '@/host/info/useHostVisits'
import { useHostTranslation } from '@/i18n/useHostTranslation'
import { COLORS, RADIUS_PX, Skeleton, SPACES, Text, VStack } from '@ui'

/** How often the member has been here, and for what. */
export function VisitCounter() {
  const { t } = useHostTranslation()
  const { totalCount, appointmentsCount, sessionsCount, isLoadingVisits } = useHostVisits()

  // No visits or a mix of both kinds gets the general label. With 3 appointments and no sessions
  // it is 'Appointments attended', with the total as its count. A total above zero with neither
  // kind counted gives no label.
  const getLabel = () => {
    const count = { count: totalCount }
    if (totalCount === 0 || (appointmentsCount && sessionsCount)) return t('Visits', count)
    if (appointmentsCount) return t('Appointments attended', count)
    return sessionsCount ? t('Sessions attended', { ...count, wording: ['session'] }) : undefined
  }

  return (
    <VStack
      alignItems="center"
      gap={SPACES[4]}
      padding={SPACES[16]}
      borderRadius={RADIUS_PX.xl}
      backgroundColor={COLORS.neutralAlpha[500]}
    >
      {isLoadingVisits ? (
        <VisitCounterBars />
      ) : (
        <>
          <Text variant="largeTitle">{totalCount}</Text>
          <Text variant="footnote" color={COLORS.blacks[100]}>
            {getLabel()}
          </Text>
        </>
      )}
    </VStack>
  )
}

/**
 * Returns a fragment, so the bars take their gap and centring from the box around them.
 */
export function VisitCounterBars() {
  return (
    <>
      <Skeleton width={SPACES[64]} height={SPACES[40]} borderRadius={RADIUS_PX.lg} />
      <Skeleton width="40%" height={SPACES[18]} borderRadius={RADIUS_PX.lg} />
    </>
  )
}
