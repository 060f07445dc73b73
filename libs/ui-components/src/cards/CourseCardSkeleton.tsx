/*
 * Draws the placeholder of a course card: a picture of 140 by 110 pixels with two blocks beside it
 * that take the remaining width. The card is transparent and unpadded, because the row brings its
 * own side padding.
 */
import { HStack, VStack } from '@ui/primitives/Stack'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import { Card } from './Card'

export function CourseCardSkeleton() {
  return (
    <Card backgroundColor="transparent" withInnerPadding={false}>
      <HStack gap={SPACES[8]} paddingH={SPACES[24]}>
        <Skeleton width="140px" height="110px" borderRadius={RADIUS_PX.xl} />
        <VStack flex={1} gap={SPACES[8]} justifyContent="center">
          <Skeleton height={SPACES[24]} borderRadius={RADIUS_PX.xl} />
          <Skeleton height={SPACES[44]} borderRadius={RADIUS_PX.xl} />
        </VStack>
      </HStack>
    </Card>
  )
}
