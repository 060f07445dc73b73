import { Box, type BoxProps } from '@ui/primitives/Box'
import { Stack, VStack } from '@ui/primitives/Stack'
import { Skeleton } from '@ui/skeleton/Skeleton'
import type { PxText } from '@ui/styles/px'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import { generateCards, SkeletonRenderItem, type SkeletonCard } from './SkeletonRenderItem'

interface SectionSkeletonProps extends SkeletonCard {
  count?: number
  headerSpacing?: PxText
  itemSpacing?: PxText
  horizontal?: boolean
  showHeader?: boolean
  padding?: BoxProps['padding']
  itemBorderRadius?: BoxProps['borderRadius']
}

export function SectionSkeleton({
  cardWidth,
  cardHeight,
  count = 2,
  headerSpacing,
  itemSpacing,
  horizontal = false,
  showHeader = true,
  padding,
  itemBorderRadius,
}: SectionSkeletonProps) {
  return (
    <VStack gap={headerSpacing} padding={padding} marginTop={headerSpacing}>
      {showHeader && (
        <Box width="100%" height={SPACES[24]} paddingH={SPACES[24]}>
          <Skeleton height="100%" borderRadius={RADIUS_PX.xl} />
        </Box>
      )}
      <Stack
        direction={horizontal ? 'row' : 'column'}
        gap={itemSpacing}
        marginLeft={SPACES[24]}
        marginRight={horizontal ? undefined : SPACES[24]}
      >
        {generateCards(count, cardWidth, cardHeight).map((card, index) => (
          <SkeletonRenderItem key={index} item={card} index={index} borderRadius={itemBorderRadius} />
        ))}
      </Stack>
    </VStack>
  )
}
