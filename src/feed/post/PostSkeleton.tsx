/*
 * Holds the place of a post while it loads, with grey shapes for the image, the lines of text and
 * two buttons. The image's shape comes from PostImage, so a post with a picture takes up the same
 * height there once it arrives.
 */
import { HStack, VStack } from '@ui/primitives/Stack'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import { POST_IMAGE_RATIO } from './PostImage'

/**
 * The widths serve as React keys, too, so no two may be equal. A number is a fixed width, a
 * percentage follows the screen.
 */
const LINES = [62, '100%', '70%', '50%'] as const

/** As it stands in the feed, with its host, or on its own screen. */
export function PostSkeleton({ showHost = false }: { showHost?: boolean }) {
  return (
    <VStack
      gap={SPACES[12]}
      paddingH={SPACES[24]}
      paddingTop={showHost ? SPACES[32] : 0}
      paddingBottom={SPACES[24]}
    >
      {showHost && (
        <HStack alignItems="center" gap={SPACES[8]}>
          <Skeleton width={32} height={32} borderRadius={RADIUS_PX.full} />
          <Skeleton width="40%" height={12} />
        </HStack>
      )}
      <Skeleton
        width="100%"
        height={undefined}
        aspectRatio={POST_IMAGE_RATIO}
        borderRadius={RADIUS_PX['2xl']}
      />
      {LINES.map(width => (
        <Skeleton key={width} width={width} height={12} />
      ))}
      <HStack gap={SPACES[16]}>
        <Skeleton width={50} height={32} />
        <Skeleton width={50} height={32} />
      </HStack>
    </VStack>
  )
}
