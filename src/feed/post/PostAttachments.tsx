/*
 * Lays out a post's files as square tiles and opens each in the viewer for its type; video and
 * audio share one player.
 */
import { useNavigation } from '@react-navigation/native'

import type { FeedAttachment, FeedPost } from '@/api/records/feed'
import { Screens } from '@/navigation/screens'
import { Pressable } from '@ui/buttons/Pressable'
import { MediaItemPreview } from '@ui/media/MediaItemPreview'
import { Box } from '@ui/primitives/Box'
import { HStack } from '@ui/primitives/Stack'

const TILE_MARGIN = 4

/** The files of a post, two in a row. */
export function PostAttachments({ post: { attachments } }: { post: FeedPost }) {
  const navigation = useNavigation()
  // Filtering keeps the same objects, which is what lets indexOf find the tapped one below.
  const pictures = attachments.filter(({ type }) => type === 'image')

  const open = (attachment: FeedAttachment) => {
    const { type, source: url } = attachment
    switch (type) {
      case 'pdf':
        return navigation.navigate(Screens.PDF_VIEWER, { url })
      case 'video':
      case 'audio':
        return navigation.navigate(Screens.VIDEO_PLAYER, { url })
      // The viewer pages through the images only, so the index counts within them: in a pdf
      // followed by two images, the last tile opens at index 1, not 2.
      case 'image':
        return navigation.navigate(Screens.IMAGE_VIEWER, {
          imageUrls: pictures.map(({ source }) => source),
          initialIndex: pictures.indexOf(attachment),
        })
    }
  }

  if (attachments.length === 0) return null
  // The negative margin cancels the tiles' outer padding, so they line up with the content around
  // them while 8 points remain between neighbours.
  return (
    <HStack flexWrap="wrap" margin={-TILE_MARGIN}>
      {attachments.map(attachment => (
        <Box key={attachment.id} width="50%" padding={TILE_MARGIN}>
          <Pressable aria-label={attachment.title} onPress={() => open(attachment)}>
            <MediaItemPreview
              type={attachment.type}
              title={attachment.title}
              imageSrc={attachment.type === 'image' ? attachment.source : undefined}
              aspectRatio={1}
            />
          </Pressable>
        </Box>
      ))}
    </HStack>
  )
}
