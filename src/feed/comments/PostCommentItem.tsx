/*
 * Shows a comment, a reply button and either the latest reply or the loaded pages of replies. The
 * parent owns the expanded state; expanding enables the replies query, and its data then replaces
 * the single reply that came with the comment. One button serves to expand, to retry and to page
 * on.
 */
import { useTranslation } from 'react-i18next'

import { LARGE_PAGE_SIZE } from '@/api/core/paging'
import { CursorPaginationSort } from '@/api/enumerations/wire'
import { getPostCommentReplies, type PostCommentRepliesPage } from '@/api/operations/feed'
import { nextCommentCursor } from '@/api/queries/nextPageRules'
import { QUERY_POST_COMMENT_REPLIES } from '@/api/queries/queryKeys'
import { usePlavernInfiniteQuery } from '@/api/queries/usePlavernInfiniteQuery'
import type { PostComment } from '@/api/records/feed'
import { Button } from '@ui/buttons/Button'
import { ButtonSize, ButtonVariant } from '@ui/buttons/buttonLooks'
import { HStack, VStack } from '@ui/primitives/Stack'
import { SPACES } from '@ui/theme/spaces'

import { Comment } from './Comment'

interface PostCommentItemProps {
  postId: number
  comment: PostComment
  /** Shows all replies in place of the latest one. */
  isExpanded: boolean
  onExpand: () => void
  onReplyPress: () => void
}

/** A comment with its replies. */
export function PostCommentItem({
  postId,
  comment,
  isExpanded,
  onExpand,
  onReplyPress,
}: PostCommentItemProps) {
  const { t } = useTranslation()
  const { id: commentId, lastReply, repliesCount = 0 } = comment
  const replies = useReplies({ postId, commentId, isExpanded })

  // Stands in for the replies until the first page is there, so expanding doesn't blank the row.
  const latest = repliesCount > 0 && lastReply ? [lastReply] : []
  // Undefined while collapsed or without data. A loaded but empty list still counts as shown.
  const shown = (isExpanded && replies.data?.pages.flatMap(({ payload }) => payload.replies)) || undefined
  // With repliesCount 3 and one latest reply the button appears; with 1 there is nothing more to
  // load. Once pages are shown, the query decides instead of the count.
  const hasMore = shown ? replies.hasNextPage : latest.length > 0 && repliesCount > 1

  // Expanded without data means that the first page hasn't arrived, for instance after a failure,
  // so the same button asks for it again.
  const loadMore = () => {
    if (shown) void replies.fetchNextPage()
    else if (isExpanded) void replies.refetch()
    else onExpand()
  }

  return (
    <VStack gap={SPACES[8]} marginH={SPACES[24]}>
      <Comment comment={comment} />
      <HStack marginLeft={SPACES[32]}>
        <Button variant={ButtonVariant.LINK} size={ButtonSize.SMALL} onPress={onReplyPress}>
          {t('Reply')}
        </Button>
      </HStack>
      <VStack marginLeft={SPACES[24]} gap={SPACES[8]}>
        {(shown ?? latest).map(reply => (
          <Comment key={reply.id} comment={reply} />
        ))}
        {hasMore && (
          <HStack marginLeft={SPACES[24]}>
            <Button
              variant={ButtonVariant.LINK}
              size={ButtonSize.SMALL}
              loading={replies.isFetching}
              onPress={loadMore}
            >
              {t('Load More')}
            </Button>
          </HStack>
        )}
      </VStack>
    </VStack>
  )
}

type RepliesArgs = { postId: number; commentId: number; isExpanded: boolean }

/**
 * While the item is collapsed the query stays disabled, so a long list of comments doesn't request
 * the replies of each one.
 */
const useReplies = ({ postId, commentId, isExpanded }: RepliesArgs) =>
  usePlavernInfiniteQuery<PostCommentRepliesPage, string | number>(
    [QUERY_POST_COMMENT_REPLIES, commentId],
    getPostCommentReplies({ postId, commentId, pageSize: LARGE_PAGE_SIZE, sort: CursorPaginationSort.DESC }),
    { enabled: isExpanded, getNextPageParam: nextCommentCursor, hasNoFace: true },
  )
