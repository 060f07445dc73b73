import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { useCallback, useLayoutEffect, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Keyboard, type TextInput } from 'react-native'

import type { PostComment } from '@/api/records/feed'
import { toListPaging } from '@/components/lists/toListPaging'
import { MessageForm } from '@/components/messages/MessageForm'
import { MessageLayout } from '@/components/messages/MessageLayout'
import { LoadFailed } from '@/components/states/LoadFailed'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { InfiniteList } from '@ui/lists/InfiniteList'
import { ListEmptyComponent } from '@ui/lists/ListEmptyComponent'
import type { ListViewHandle } from '@ui/platform/scroll/listViewTypes'
import { createStyles } from '@ui/styles/createStyles'
import { SPACES } from '@ui/theme/spaces'
import { BlurBanner } from '@ui/toast/BlurBanner'

import { CommentSkeletonItem } from './CommentSkeletonItem'
import { formatCommentAuthorName } from './formatCommentAuthorName'
import { PostCommentItem } from './PostCommentItem'
import { useComments } from './useComments'
import { useSendComment } from './useSendComment'

/** What members and the host say about a post, the latest first. */
export function PostComments() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { postId } = useScreenParams(Screens.POST_COMMENTS)
  const input = useRef<TextInput>(null)
  const list = useRef<ListViewHandle>(null)
  const comments = useComments(postId)
  const { mutateAsync: sendComment } = useSendComment(postId)
  const [replyTarget, setReplyTarget] = useState<PostComment>()
  const [expandedIds, setExpandedIds] = useState<number[]>([])

  useLayoutEffect(() => navigation.setOptions({ title: t('Comments') }), [navigation, t])
  useFocusEffect(useCallback(() => () => setExpandedIds([]), []))

  const expand = (id: number) => setExpandedIds(ids => [...ids, id])
  const handleReplyPress = (comment: PostComment) => {
    setReplyTarget(comment)
    expand(comment.id)
    input.current?.focus()
  }

  const handleSubmit = async (text: string) => {
    await sendComment({ text, commentId: replyTarget?.id })
    // The member may have chosen another comment meanwhile.
    setReplyTarget(target => (target === replyTarget ? undefined : target))
    if (!replyTarget) list.current?.scrollToOffset({ offset: 0 })
    Keyboard.dismiss()
  }

  return (
    <MessageLayout
      form={
        <MessageForm
          inputRef={input}
          onSubmit={handleSubmit}
          topContent={
            replyTarget && (
              <BlurBanner onClose={() => setReplyTarget(undefined)}>
                {t('Replying to {{-authorName}}', {
                  authorName: formatCommentAuthorName(replyTarget.author),
                })}
              </BlurBanner>
            )
          }
        />
      }
    >
      {comments.isLoadingError ? (
        <LoadFailed onRetry={() => void comments.refetch()} />
      ) : (
        <InfiniteList
          ref={list}
          {...toListPaging(comments)}
          data={comments.data?.pages.flatMap(({ payload }) => payload.comments)}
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
          style={styles.list}
          keyboardDismissMode="on-drag"
          keyboardShouldPersistTaps="handled"
          loadingSkeleton={<CommentSkeletonItem />}
          loadingSkeletonCount={5}
          ListEmptyComponent={
            <ListEmptyComponent
              icon={PlavernIcon.MessageOutline_20}
              title={t('No comments yet')}
              description={t('Be the first one to comment')}
            />
          }
        />
      )}
    </MessageLayout>
  )
}

const styles = createStyles({ list: { paddingHorizontal: SPACES[24] } })
