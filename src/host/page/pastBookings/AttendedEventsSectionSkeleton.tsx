/*
 * Holds the place of the past bookings section while it loads: a bar for the title, then a card
 * with the counter's skeleton, four bars for bookings and one for the button. It should follow the
 * section's layout, or the content jumps when it arrives.
 */
import { Card } from '@ui/cards/Card'
import { VStack } from '@ui/primitives/Stack'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'
import { repeat } from '@ui/lists/repeat'

import { VisitCounterSkeleton } from './VisitCounter'

export function AttendedEventsSectionSkeleton() {
  return (
    <VStack gap={SPACES[12]}>
      <Skeleton width="45%" height={SPACES[22]} borderRadius={RADIUS_PX.lg} />
      <Card gap={SPACES[12]}>
        <VisitCounterSkeleton />
        {repeat(<Skeleton height={SPACES[36]} borderRadius={RADIUS_PX.lg} />, 4)}
        <Skeleton height={SPACES[44]} borderRadius={RADIUS_PX.xl} />
      </Card>
    </VStack>
  )
}
