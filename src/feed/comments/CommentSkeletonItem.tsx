/*
 * Draws the placeholder of one comment while comments load: a 24-point circle for the avatar and a
 * 60-point block for the bubble.
 */
import { HStack } from '@ui/primitives/Stack'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { createStyles } from '@ui/styles/createStyles'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

export function CommentSkeletonItem() {
  return (
    <HStack alignItems="flex-end" gap={SPACES[8]} marginBottom={SPACES[16]}>
      <Skeleton width={24} height={24} borderRadius={RADIUS_PX.full} />
      <Skeleton height={60} flex={1} style={styles.bubble} />
    </HStack>
  )
}

/**
 * The square corner is the bottom left one, next to the avatar, so the block resembles a bubble
 * that points at its author.
 */
const styles = createStyles({
  bubble: { borderRadius: RADIUS_PX['2xl'], borderBottomLeftRadius: RADIUS_PX.none },
})
