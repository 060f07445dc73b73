/*
 * Stands in for a titled section with an optional header bar above a row or column of equal
 * placeholder cards. The count and the card size become a list of records through `generateCards`,
 * and each record is drawn by `SkeletonRenderItem`. That component takes `item` and `index`, so it
 * also fits a list's `renderItem`.
 */
import { Box, type BoxProps } from '@ui/primitives/Box'
import { Stack, VStack } from '@ui/primitives/Stack'
import { Skeleton } from '@ui/skeleton/Skeleton'
import type { PxText } from '@ui/styles/px'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

interface SkeletonCard {
  cardWidth: BoxProps['width']
  cardHeight: BoxProps['height']
}

interface SectionSkeletonProps extends SkeletonCard {
  count?: number
  /**
   * Used twice: as the margin above the whole block and as the gap between header and cards.
   */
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
  // A column keeps a margin on both sides, while a row drops the right one so that its cards can
  // run on to the edge. The cards are not told `horizontal`, because the stack's left margin
  // already sets off the first one and a second margin would double it. Keys by index suffice,
  // since the cards are all alike.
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

/** Placeholders of `count` cards of one size. */
export const generateCards = (
  count: number,
  cardWidth: SkeletonCard['cardWidth'],
  cardHeight: SkeletonCard['cardHeight'],
): SkeletonCard[] => Array.from({ length: count }, () => ({ cardWidth, cardHeight }))

interface SkeletonRenderItemProps {
  item: SkeletonCard
  index: number
  /** In a row that has no margin of its own: the first card stands off the edge. */
  horizontal?: boolean
  borderRadius?: BoxProps['borderRadius']
}

/**
 * The default radius also applies when `SectionSkeleton` passes on an undefined
 * `itemBorderRadius`.
 */
export function SkeletonRenderItem({
  item,
  index,
  horizontal = false,
  borderRadius = RADIUS_PX['2xl'],
}: SkeletonRenderItemProps) {
  // `maxWidth` keeps a card with a larger fixed width from growing wider than its parent.
  return (
    <Skeleton
      width={item.cardWidth}
      height={item.cardHeight}
      maxWidth="100%"
      borderRadius={borderRadius}
      marginLeft={horizontal && index === 0 ? SPACES[24] : undefined}
    />
  )
}
