/*
 * Draws a post's thumbnail with a fixed shape that the skeleton shares, and nothing at all for a
 * post without one.
 */
import type { FeedPost } from '@/api/records/feed'
import { Image } from '@ui/images/Image'
import { RADIUS_PX } from '@ui/theme/radii'

export const POST_IMAGE_RATIO = 4 / 3

export function PostImage({ post: { imageThumbnail } }: { post: FeedPost }) {
  return imageThumbnail ? (
    <Image
      source={imageThumbnail}
      aspectRatio={POST_IMAGE_RATIO}
      borderRadius={RADIUS_PX['2xl']}
      hideImageOnError
    />
  ) : null
}
