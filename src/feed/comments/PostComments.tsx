/*
 * Lists a post's comments page by page over a form that writes either a new comment or a reply.
 * The reply target lives in the message draft, which the banner, the reply buttons and the form
 * share through one conversation key; the ids of expanded comments are local state. Submitting
 * waits for the mutation, then either ends the reply or scrolls to the new comment. The mutation
 * itself invalidates the queries, so nothing is added to the list by hand.
 */
import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Keyboard, type TextInput } from 'react-native'

import { useAuth } from '@/api/auth/AuthContext'
import { LARGE_PAGE_SIZE } from '@/api/core/paging'
import { CursorPaginationSort } from '@/api/enumerations/wire'
import { getPostComments, type PostCommentsPage } from '@/api/operations/feed'
import { nextCommentCursor } from '@/api/queries/nextPageRules'
import { QUERY_POST_COMMENTS } from '@/api/queries/queryKeys'
import { usePlavernInfiniteQuery } from '@/api/queries/usePlavernInfiniteQuery'
import type { PostComment } from '@/api/records/feed'
import { PagedList } from '@/components/lists/PagedList'
import { commentsOf, endReply, type MessageDraft, useMessageDraft } from '@/components/messages/messageDrafts'
import { MessageForm } from '@/components/messages/MessageForm'
import { MessageLayout } from '@/components/messages/MessageLayout'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'
import { useScreenTitle } from '@/navigation/useScreenTitle'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { ListEmptyComponent } from '@ui/lists/ListEmptyComponent'
import type { ListViewHandle } from '@ui/platform/scroll/listViewTypes'
import { HStack } from '@ui/primitives/Stack'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { createStyles } from '@ui/styles/createStyles'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'
import { BlurBanner } from '@ui/toast/BlurBanner'

import { formatCommentAuthorName } from './Comment'
import { PostCommentItem } from './PostCommentItem'
import { useSendComment } from './useSendComment'

/** What members and the host say about a post, the latest first. */
export function PostComments() {
  const { t } = useTranslation()
  const { postId } = useScreenParams(Screens.POST_COMMENTS)
  const input = useRef<TextInput>(null)
  const list = useRef<ListViewHandle>(null)
  const comments = useComments(postId)
  const { mutateAsync: sendComment } = useSendComment(postId)
  // The key is made of the member and the post, so drafts of different posts stay apart. The form
  // below must get the same key, or the banner would speak of another draft.
  const conversation = commentsOf(useAuth().user.memberId, postId)
  const { replyTo, change } = useMessageDraft(conversation)
  // Can be an empty string for an author without a name; the banner then falls back to the plain
  // reply label.
  const authorName = replyTo && formatCommentAuthorName(replyTo)
  const [expandedIds, setExpandedIds] = useState<number[]>([])

  useScreenTitle(t('Comments'))
  // The inner function is the cleanup, so the threads collapse when the screen loses focus, not
  // when it gains it. Without useCallback each render would pass a new effect, and its cleanup
  // would collapse the threads right after they were expanded.
  useFocusEffect(useCallback(() => () => setExpandedIds([]), []))

  // May add an id twice, for instance when Reply is pressed on an expanded comment. That does no
  // harm, since the list is only asked whether it includes an id.
  const expand = (id: number) => setExpandedIds(ids => [...ids, id])
  // Expanding the thread puts the earlier replies in view while the member writes, and the focus
  // opens the keyboard at once.
  const handleReplyPress = (comment: PostComment) => {
    change({ replyTo: comment })
    expand(comment.id)
    input.current?.focus()
  }

  // The form hands over the draft as it was submitted, so the answered comment comes from there
  // and not from the current render. If sending rejects, the lines after the await don't run: the
  // reply target stays and the keyboard isn't dismissed here.
  const handleSubmit = async ({ text, replyTo: answered }: MessageDraft) => {
    await sendComment({ text, commentId: answered?.id })
    // Comments are requested in descending order, so a new one belongs at the top and the list
    // scrolls there. A reply appears inside its thread, where the list should stay.
    if (answered) endReply(conversation, answered)
    else list.current?.scrollToOffset({ offset: 0 })
    Keyboard.dismiss()
  }

  return (
    <MessageLayout
      form={
        <MessageForm
          inputRef={input}
          conversation={conversation}
          onSubmit={handleSubmit}
          topContent={
            replyTo && (
              <BlurBanner onClose={() => change({ replyTo: undefined })}>
                {authorName ? t('Replying to {{-authorName}}', { authorName }) : t('Reply')}
              </BlurBanner>
            )
          }
        />
      }
    >
      <PagedList
        ref={list}
        query={comments}
        items={comments.data?.pages.flatMap(({ payload }) => payload.comments)}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item: comment }) => (
          <PostCommentItem
            postId={postId}
            comment={comment}
            isExpanded={expandedIds.includes(comment.id)}
            onExpand={() => expand(comment.id)}
            onReplyPress={() => handleReplyPress(comment)}
          />
        )}
        itemSpacing={16}
        extraBottomSpace={16}
        safeAreaBottom={false}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        loadingSkeleton={<CommentSkeletonItem />}
        loadingSkeletonCount={5}
        ListEmptyComponent={
          <ListEmptyComponent
            icon={PlavernIcon.MessageOutline_20}
            title={t('No comments yet')}
            description={t('Be the first one to comment')}
            marginH={SPACES[24]}
          />
        }
      />
    </MessageLayout>
  )
}

/**
 * The post id in the key gives each post its own cached pages, and useSendComment invalidates this
 * very key. Changing it here alone would leave a sent comment out of the list until some other
 * refetch.
 */
const useComments = (postId: number) =>
  usePlavernInfiniteQuery<PostCommentsPage, string | number>(
    [QUERY_POST_COMMENTS, postId],
    getPostComments({ postId, pageSize: LARGE_PAGE_SIZE, sort: CursorPaginationSort.DESC }),
    { getNextPageParam: nextCommentCursor },
  )

/**
 * The side margin equals that of PostCommentItem, so the content doesn't jump sideways when the
 * comments replace their placeholders.
 */
function CommentSkeletonItem() {
  return (
    <HStack alignItems="flex-end" gap={SPACES[8]} marginH={SPACES[24]} marginBottom={SPACES[16]}>
      <Skeleton width={24} height={24} borderRadius={RADIUS_PX.full} />
      <Skeleton height={60} flex={1} style={styles.skeletonBubble} />
    </HStack>
  )
}

const styles = createStyles({
  skeletonBubble: { borderRadius: RADIUS_PX['2xl'], borderBottomLeftRadius: RADIUS_PX.none },
})
