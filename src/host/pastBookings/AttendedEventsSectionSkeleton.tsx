import { Card, COLORS, RADIUS_PX, Skeleton, SPACES, VStack } from '@ui'

import { VisitCounterBars } from './VisitCounter'

const ROWS = [0, 1, 2, 3]

export function AttendedEventsSectionSkeleton() {
  return (
    <VStack gap={SPACES[12]}>
      <Skeleton width="45%" height={SPACES[22]} borderRadius={RADIUS_PX.lg} />
      <Card withShadow gap={SPACES[12]}>
        <VStack
          alignItems="center"
          gap={SPACES[4]}
          padding={SPACES[16]}
          borderRadius={RADIUS_PX.xl}
          backgroundColor={COLORS.neutralAlpha[500]}
        >
          <VisitCounterBars />
        </VStack>
        {ROWS.map(row => (
          <Skeleton key={row} height={SPACES[36]} borderRadius={RADIUS_PX.lg} />
        ))}
        <Skeleton height={SPACES[44]} borderRadius={RADIUS_PX.xl} />
      </Card>
    </VStack>
  )
}
