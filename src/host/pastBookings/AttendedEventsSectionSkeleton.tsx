/*
 * Holds the place of the past bookings while they load: a title bar above a card with a shadow,
 * which ends in a bar for the button.
 */
import { Card, RADIUS_PX, Skeleton, SPACES, VStack } from '@ui'

import { VisitCounterSkeleton } from './VisitCounter'

/**
 * Gives both the number of placeholder rows and their React keys.
 */
const ROWS = [0, 1, 2, 3]

export function AttendedEventsSectionSkeleton() {
  return (
    <VStack gap={SPACES[12]}>
      <Skeleton width="45%" height={SPACES[22]} borderRadius={RADIUS_PX.lg} />
      <Card withShadow gap={SPACES[12]}>
        <VisitCounterSkeleton />
        {ROWS.map(row => (
          <Skeleton key={row} height={SPACES[36]} borderRadius={RADIUS_PX.lg} />
        ))}
        <Skeleton height={SPACES[44]} borderRadius={RADIUS_PX.xl} />
      </Card>
    </VStack>
  )
}
