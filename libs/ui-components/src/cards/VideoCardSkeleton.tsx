/*
 * Draws the placeholder of a video card in one of two shapes: the picture beside two blocks, or
 * above a single one. Beside the picture the blocks take the remaining width; below it the column
 * is held to 240 pixels, the picture's own width. The card adds neither colour nor padding.
 */
import { HStack, VStack } from '@ui/primitives/Stack'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import { Card } from './Card'

export function VideoCardSkeleton({ horizontal }: { horizontal?: boolean }) {
  return (
    <Card backgroundColor="transparent" withInnerPadding={false}>
      {horizontal ? (
        <HStack alignItems="center" gap={SPACES[16]}>
          <Skeleton width="160px" height="90px" borderRadius={RADIUS_PX.xl} />
          <VStack flex={1} gap={SPACES[8]}>
            <Skeleton height={SPACES[24]} borderRadius={RADIUS_PX.xl} />
            <Skeleton height={SPACES[44]} borderRadius={RADIUS_PX.xl} />
          </VStack>
        </HStack>
      ) : (
        <VStack gap={SPACES[8]} maxWidth="240px">
          <Skeleton width="240px" height="130px" borderRadius={RADIUS_PX.xl} />
          <Skeleton height="52px" borderRadius={RADIUS_PX.xl} />
        </VStack>
      )}
    </Card>
  )
}
