import type { MessageDirections } from '@/api/enumerations/wire'

export type PollOption = {
  id: number
  content: string
  answersCount: number
  isAnsweredByMember: boolean
}

export type PollQuestion = {
  id: number
  content: string
  options: PollOption[]
}

export type FeedAttachment = {
  id: number
  type: 'pdf' | 'video' | 'audio' | 'image'
  /** The file's address. */
  source: string
  title: string
}

/** A post of a host. */
export type FeedPost = {
  id: number
  hostId: number
  postTitle: string
  /** HTML. */
  postBody?: string | null
  imageThumbnail?: string | null
  publishAt: string
  likesCount: number
  commentsCount: number
  isLikedByMember: boolean
  pollQuestions: PollQuestion[]
  attachments: FeedAttachment[]
}

/** Unlike other paged lists the feed counts from 1. */
export type FeedPage = {
  data: FeedPost[]
  pagination: { currentPage: number; hasNextPage: boolean }
}

/** A member shows by first and last name, anybody else by `name`. */
type CommentAuthor = {
  type: string
  firstName?: string | null
  lastName?: string | null
  name?: string | null
  profileImage?: string | null
}

/** A comment on a post, or a reply to a comment. */
export type PostComment = {
  id: number
  body: string | null
  createdAt: string
  /** Gone with the account. */
  author?: CommentAuthor | null
  /** Comments only. */
  repliesCount?: number
  /** Comments only: the newest reply. */
  lastReply?: PostComment | null
}

/** A conversation with a host. */
export type ChatListRow = {
  host: { id: number; name: string; profileImage: string }
  lastMessage: {
    body: string | null
    messageDirection: MessageDirections
    readAt: string | null
  } | null
}
