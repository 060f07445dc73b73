/*
 * Builds placeholder cards in two steps: `generateCards` makes the size records, none for a count
 * of zero or less, and `SkeletonRenderItem` draws one record at a time.
 */
import type { BoxProps } from '@ui/primitives/Box'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

export interface SkeletonCard {
  cardWidth: BoxProps['width']
  cardHeight: BoxProps['height']
}

interface SkeletonRenderItemProps {
  item: SkeletonCard
  index: number
  /**
   * Gives the card at index 0 a left margin; the later cards get none, so the gaps between them
   * must come from the container.
   */
  horizontal?: boolean
  borderRadius?: BoxProps['borderRadius']
}

/** Placeholders of `count` cards of one size. */
export const generateCards = (
  count: number,
  cardWidth: SkeletonCard['cardWidth'],
  cardHeight: SkeletonCard['cardHeight'],
): SkeletonCard[] => Array.from({ length: Math.max(0, count) }, () => ({ cardWidth, cardHeight }))

export function SkeletonRenderItem({
  item,
  index,
  horizontal,
  borderRadius = RADIUS_PX['2xl'],
}: SkeletonRenderItemProps) {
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
