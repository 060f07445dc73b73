/*
 * Shows the like and comment counts of a post as two buttons. Liking sends the opposite of the
 * current state through useReactToPost, which gets both the request and setLike, the rule for how
 * a like changes the post. The comments button only navigates.
 */
import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import { likePost } from '@/api/operations/feed'
import type { FeedPost } from '@/api/records/feed'
import { Screens } from '@/navigation/screens'
import { BounceInButton } from '@ui/buttons/BounceInButton'
import { tellChosen } from '@ui/buttons/tellChosen'
import { Icon, type IconName } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { HStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { useReactToPost } from './useReactToPost'

/**
 * Returns a new post and leaves the given one untouched. The count moves by the difference between
 * the new and the old state: 4 likes become 5 when a member who hasn't liked the post does so, and
 * 5 stay 5 if the same like is applied again. Taking it back gives 5 + 0 - 1 = 4.
 */
const setLike = (post: FeedPost, { like }: { like: boolean }): FeedPost => ({
  ...post,
  isLikedByMember: like,
  likesCount: post.likesCount + Number(like) - Number(post.isLikedByMember),
})

/** The likes and the comments of a post. */
export function PostActions({ post }: { post: FeedPost }) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { mutate } = useReactToPost(post, likePost, setLike)
  const { id: postId, isLikedByMember, likesCount, commentsCount } = post

  // The labels include the counts because an aria-label is read in place of the button's content.
  // The like reacts to the start of the touch, the comments button to a completed press.
  return (
    <HStack gap={SPACES[16]}>
      <BounceInButton
        aria-label={`${t('Like')}, ${likesCount}`}
        {...tellChosen(isLikedByMember)}
        onPressIn={() => mutate({ postId, like: !isLikedByMember })}
      >
        <Count
          icon={isLikedByMember ? PlavernIcon.HeartFilled_20 : PlavernIcon.HeartOutline_20}
          count={likesCount}
        />
      </BounceInButton>
      <BounceInButton
        aria-label={`${t('Comments')}, ${commentsCount}`}
        isBounceDisabled
        onPress={() => navigation.navigate(Screens.POST_COMMENTS, { postId })}
      >
        <Count icon={PlavernIcon.MessageOutline_20} count={commentsCount} />
      </BounceInButton>
    </HStack>
  )
}

function Count({ icon, count }: { icon: IconName; count: number }) {
  return (
    <HStack style={styles.count}>
      <Icon name={icon} size="sm" color={COLORS.blacks[500]} />
      <Text variant="footnote">{count}</Text>
    </HStack>
  )
}

/**
 * The minimum height keeps the touch area usable although the icon and the number are small.
 */
const styles = createStyles({ count: { alignItems: 'center', gap: SPACES[9], minHeight: SPACES[32] } })
