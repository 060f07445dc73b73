/*
 * Joins a member's name parts, skipping empty ones; others use name.
 */
import type { CommentAuthor } from '@/api/records/feed'

export const formatCommentAuthorName = ({ type, firstName, lastName, name }: CommentAuthor) =>
  type === 'member' ? [firstName, lastName].filter(Boolean).join(' ') : (name ?? '')
