/*
 * Draws four placeholder rows, each with two grey bars of different widths, while past events
 * load. Gap and side margin equal those of the list in PastEventsSection, so the content keeps its
 * place when the cards arrive.
 */
import { VStack } from '@ui/primitives/Stack'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

/**
 * The numbers serve only as keys; their count sets the number of rows.
 */
const ROWS = [0, 1, 2, 3]

export function PastEventsSectionSkeleton() {
  return (
    <VStack gap={SPACES[8]} marginH={SPACES[24]}>
      {ROWS.map(row => (
        <VStack
          key={row}
          gap={SPACES[4]}
          padding={SPACES[16]}
          borderRadius={RADIUS_PX.xl}
          backgroundColor={COLORS.white}
        >
          <Skeleton width="60%" height={SPACES[22]} borderRadius={RADIUS_PX.md} />
          <Skeleton width="45%" height={SPACES[16]} borderRadius={RADIUS_PX.md} />
        </VStack>
      ))}
    </VStack>
  )
}
