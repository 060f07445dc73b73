/*
 * Shapes stored posts and comments for the member who looks at them, and takes in that member's
 * likes, comments and poll answers. Counts of likes, comments and replies are worked out on
 * reading, from the likes and comments kept in the world. Poll counts are instead changed in place
 * on the stored options.
 */
import type { FeedPost, PostComment } from '@/api/records/feed'

import type { Member } from '../people'
import { iso } from '../time'
import type { World } from '../world'
import { type StoredComment, type StoredPost } from './createFeed'

/**
 * Member and post together make the key, so one collection holds the likes of all members.
 */
const likeKey = (member: Member, postId: number) => `${member.memberId}/${postId}`

export const setLike = (world: World, member: Member, postId: number, isLiked: boolean) => {
  if (isLiked) world.likes.add(likeKey(member, postId))
  else world.likes.delete(likeKey(member, postId))
}

/**
 * The stored otherLikes leaves the member out. With 12 of them, a member who likes the post sees
 * 13. Replies have a parentId and are not in commentsCount.
 */
export const toPost = (world: World, member: Member, { otherLikes, ...post }: StoredPost): FeedPost => {
  const isLikedByMember = world.likes.has(likeKey(member, post.id))
  return {
    ...post,
    isLikedByMember,
    likesCount: otherLikes + (isLikedByMember ? 1 : 0),
    commentsCount: world.comments.filter(({ postId, parentId }) => postId === post.id && parentId === null)
      .length,
  }
}

/**
 * The last reply is the last one in stored order, which holds because writeComment appends.
 * Without replies it is null.
 */
export const toComment = (world: World, { postId, parentId, ...comment }: StoredComment): PostComment => {
  const replies = world.comments.filter(other => other.parentId === comment.id)
  const last = replies.at(-1)
  return {
    ...comment,
    repliesCount: replies.length,
    lastReply: last ? { id: last.id, body: last.body, createdAt: last.createdAt, author: last.author } : null,
  }
}

export const writeComment = (
  world: World,
  member: Member,
  own: { postId: number; parentId: number | null; body: string },
) => {
  const { firstName, lastName, pictureUrl } = member
  world.comments.push({
    ...own,
    id: world.newId(),
    createdAt: iso(world.now()),
    author: { type: 'member', firstName, lastName, profileImage: pictureUrl },
  })
}

/**
 * flatMap hands out the stored questions themselves, not copies, so the changes below stay in the
 * world. An unknown question changes nothing.
 */
export const answerPoll = (world: World, questionId: number, optionId: number) => {
  const question = world.posts
    .flatMap(({ pollQuestions }) => pollQuestions)
    .find(({ id }) => id === questionId)
  // A newly chosen option gains 1 - 0, the one chosen before gets 0 - 1, and answering the same
  // again adds 1 - 1 = 0.
  question?.options.forEach(option => {
    const isChosen = option.id === optionId
    option.answersCount += Number(isChosen) - Number(option.isAnsweredByMember)
    option.isAnsweredByMember = isChosen
  })
}
