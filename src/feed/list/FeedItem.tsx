/*
 * Draws one post of the feed as a preview: host, picture, date, title and the beginning of the
 * body. The preview is one pressable, and the like and comment buttons stand below it as a
 * sibling, so pressing them doesn't also open the post.
 */
import type { FeedPost } from '@/api/records/feed'
import type { MemberHost } from '@/host/memberHosts/editionHosts'
import { HostLogo } from '@/host/selector/HostLogo'
import { Pressable } from '@ui/buttons/Pressable'
import { HStack, VStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { PostActions } from '../post/PostActions'
import { PostDate } from '../post/PostDate'
import { PostImage } from '../post/PostImage'
import { truncateHtml } from './truncateHtml'

/**
 * Counts the plain text without markup. A body of 251 characters shows its first 250 and three
 * dots, so the result has at most 253.
 */
const MOST_LETTERS = 250

interface FeedItemProps {
  post: FeedPost
  /**
   * Without a host the name stays blank and the post is still shown.
   */
  host?: MemberHost
  /**
   * Leaving it out disables the pressable, while the like and comment buttons keep working.
   */
  onPress?: () => void
}

export function FeedItem({ post, host, onPress }: FeedItemProps) {
  return (
    <VStack style={styles.item}>
      <Pressable namedByContent disabled={!onPress} onPress={onPress} style={styles.post}>
        <HStack alignItems="center" gap={SPACES[8]}>
          <HostLogo host={host} size="lg" />
          <Text variant="caption1" bold numberOfLines={1} style={styles.name}>
            {host?.name}
          </Text>
        </HStack>
        <PostImage post={post} />
        <PostDate post={post} />
        <Text variant="headline" color={COLORS.blacks[500]} numberOfLines={2}>
          {post.postTitle}
        </Text>
        <Text variant="footnote">{truncateHtml(post.postBody, MOST_LETTERS)}</Text>
      </Pressable>
      <PostActions post={post} />
    </VStack>
  )
}

const styles = createStyles({
  item: {
    gap: SPACES[12],
    paddingTop: SPACES[32],
    paddingBottom: SPACES[24],
    paddingHorizontal: SPACES[24],
    backgroundColor: COLORS.white,
  },
  post: { gap: SPACES[12] },
  name: { flex: 1 },
})
