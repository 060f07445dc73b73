/*
 * Shows one post on a screen of its own, picked by the route's parameters. The read has three
 * outcomes that the rendering tells apart: a post, null when the server answers 404, and undefined
 * while nothing has arrived. What is read also goes into the cached feeds, so that list and screen
 * agree. Reactions made further down change the same cache entry, which brings the new state back
 * here.
 */
import { useQueryClient } from '@tanstack/react-query'
import { useTranslation } from 'react-i18next'

import { ContentType } from '@/api/enumerations/wire'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import { HtmlText } from '@/components/html/HtmlText'
import { LoadFailed } from '@/components/states/LoadFailed'
import { useHostContentMenu } from '@/host/useHostContentMenu'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'
import { FeedIcon } from '@ui/icons/semanticIcons'
import { ScreenContent } from '@ui/layout/ScreenContent'
import { ScrolledScreenContent } from '@ui/layout/ScrolledScreenContent'
import { ListEmptyComponent } from '@ui/lists/ListEmptyComponent'
import { VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { updatePostInFeeds } from './cachedPosts'
import { PostActions } from './PostActions'
import { PostAttachments } from './PostAttachments'
import { PostDate } from './PostDate'
import { PostImage } from './PostImage'
import { PostPolls } from './PostPolls'
import { postRead } from './postRead'
import { PostSkeleton } from './PostSkeleton'

/** One post of a host, whole. */
export function PostDetail() {
  const { hostId, postId } = useScreenParams(Screens.POST_DETAIL)
  const { t } = useTranslation()
  const queryClient = useQueryClient()
  // The re-read after a reaction takes its key from postRead as well. With a different key here,
  // changes made to the cached post would no longer reach this screen.
  const { key, fetcher } = postRead(postId)
  const {
    data: post,
    isError,
    refetch,
  } = usePlavernQuery(key, fetcher, {
    // A null result counts as a success, too: it takes the post out of the cached feeds.
    onSuccess: read => updatePostInFeeds(queryClient, postId, read),
  })
  useHostContentMenu({ hostId, contentType: ContentType.POST })

  const renderPost = () => {
    // This has to come before the check for a missing value below, which null would also meet: a
    // deleted post would then show the skeleton for good.
    if (post === null) {
      return (
        <ListEmptyComponent
          icon={FeedIcon}
          title={t('This post is no longer available.')}
          margin={SPACES[24]}
        />
      )
    }
    // The error matters only while there is no post. When a later read fails, the post that is
    // already shown stays.
    if (!post) return isError ? <LoadFailed onRetry={() => void refetch()} /> : <PostSkeleton />
    return (
      <ScrolledScreenContent paddingH={SPACES[24]}>
        <VStack gap={SPACES[12]} paddingBottom={SPACES[24]}>
          <PostImage post={post} />
          <PostDate post={post} />
          <Text variant="title2" role="heading">
            {post.postTitle}
          </Text>
          <PostActions post={post} />
          <VStack>
            <HtmlText html={post.postBody ?? ''} />
          </VStack>
          <PostPolls post={post} />
          <PostAttachments post={post} />
        </VStack>
      </ScrolledScreenContent>
    )
  }

  return <ScreenContent backgroundColor={COLORS.white}>{renderPost()}</ScreenContent>
}
