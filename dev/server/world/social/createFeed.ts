/*
 * Creates the posts of the hosts' feeds and the comments below them, all dated backwards from now.
 * createComments needs the posts and hosts as well, because a comment written by a host takes its
 * name and picture from the host of that post. Comments and replies come back as one flat list,
 * joined by postId and parentId.
 */
import type { FeedPost, PostComment } from '@/api/records/feed'
import type { Host } from '@/api/records/hosts'

import { found } from '../../http/refusal'
import { HOST } from '../hosts'
import { FILES, PICTURES } from '../pictures'
import { stranger } from '../strangers'
import { HOUR, after, iso } from '../time'

/**
 * The reply fields left out can be worked out from the list, since a reply carries the id of its
 * comment in parentId. Top-level comments have null there.
 */
export type StoredComment = Omit<PostComment, 'repliesCount' | 'lastReply'> & {
  postId: number
  parentId: number | null
}

/**
 * Counts and the member's own like are not stored; otherLikes holds the likes that come from
 * elsewhere.
 */
export type StoredPost = Omit<FeedPost, 'commentsCount' | 'isLikedByMember' | 'likesCount'> & {
  otherLikes: number
}

/**
 * A positive hoursAgo lies in the past, and anything in own replaces the defaults, even publishAt.
 */
const post = (
  now: Date,
  hoursAgo: number,
  own: Pick<StoredPost, 'id' | 'hostId' | 'postTitle' | 'postBody' | 'otherLikes'> & Partial<StoredPost>,
): StoredPost => ({
  publishAt: iso(after(now, -hoursAgo * HOUR)),
  imageThumbnail: null,
  pollQuestions: [],
  attachments: [],
  ...own,
})

/**
 * Listed from the newest, 3 hours old, to the oldest, 170 hours old. The ids do not follow that
 * order, and COMMENTS refers to them, so a post must keep its id when it is moved.
 */
export const createPosts = (now: Date): StoredPost[] => [
  post(now, 3, {
    id: 1,
    hostId: HOST.HARBOUR_YOGA,
    postTitle: 'A new hour on Saturdays?',
    postBody:
      '<p>Many of you asked for a class on Saturday afternoons. <strong>Tell us which one you would come to</strong>, and we will start with the winner next month.</p>',
    otherLikes: 18,
    imageThumbnail: PICTURES.scene('downwardDog', 3),
    pollQuestions: [
      {
        id: 1,
        content: 'Which class would you come to?',
        options: [
          { id: 1, content: 'Slow flow', answersCount: 14, isAnsweredByMember: false },
          { id: 2, content: 'Reformer Pilates', answersCount: 21, isAnsweredByMember: false },
          { id: 3, content: 'Yin with live music', answersCount: 9, isAnsweredByMember: false },
        ],
      },
    ],
  }),
  post(now, 22, {
    id: 2,
    hostId: HOST.IRONLINE,
    postTitle: 'Squat day: three cues',
    postBody:
      '<p>Marcus filmed the three things he says most often. Watch it before Monday.</p> <ul><li>Feet first.</li> <li>Breathe, then move.</li> <li>Stand up like you mean it.</li></ul>',
    otherLikes: 41,
    imageThumbnail: PICTURES.scene('squat', 3),
    attachments: [{ id: 1, type: 'video', source: FILES.film, title: 'Three cues for your squat' }],
  }),
  post(now, 50, {
    id: 3,
    hostId: HOST.KLANGWERK,
    postTitle: 'The concert programme is here',
    postBody: '<p>All pieces and times for the term concert. Doors open at five.</p>',
    otherLikes: 12,
    imageThumbnail: PICTURES.scene('choir', 2),
    attachments: [
      { id: 2, type: 'pdf', source: FILES.document, title: 'Programme' },
      { id: 3, type: 'audio', source: FILES.sound, title: 'The choir, last week' },
    ],
  }),
  post(now, 70, {
    id: 6,
    hostId: HOST.KLANGWERK,
    postTitle: 'Pictures of the summer concert',
    postBody:
      '<p>What a night. The notes are there, too, and <a href="https://klangwerk.example/summer">the whole evening to hear</a>.</p>',
    otherLikes: 29,
    imageThumbnail: PICTURES.scene('concert', 2),
    attachments: [
      ...(['choir', 'violin', 'microphone', 'guitar'] as const).map((subject, index) => ({
        id: 11 + index,
        type: 'image' as const,
        source: PICTURES.scene(subject, 3),
        title: `Picture ${index + 1}`,
      })),
      { id: 20, type: 'pdf', source: FILES.document, title: 'The notes' },
    ],
  }),
  post(now, 96, {
    id: 4,
    hostId: HOST.STILLWATER,
    postTitle: 'Ruth is back from leave',
    postBody: '<p>Book pregnancy massage in Newtown from this week on.</p>',
    otherLikes: 7,
  }),
  post(now, 170, {
    id: 5,
    hostId: HOST.HARBOUR_YOGA,
    postTitle: 'Four Days by the Sea: five places left',
    postBody: '<p>Two practices a day, long walks and an open fire. See the retreat in our schedule.</p>',
    otherLikes: 33,
    imageThumbnail: PICTURES.scene('farmhouse'),
  }),
]

/** Written by the host itself. */
const OF_HOST = new Set([
  'We asked a cellist. Fingers crossed.',
  'Of course, bring them all.',
  'Second row, left?',
])

/**
 * Each entry is a post id, a comment and its replies. A text that also stands in OF_HOST is signed
 * by the host, so both copies must match to the letter or a stranger becomes the author.
 */
const COMMENTS: [number, string, string[]][] = [
  [1, 'Yin with live music, please!', ['Yes! Count me in.', 'We asked a cellist. Fingers crossed.']],
  [1, 'Could it start after two?', []],
  [2, 'The second cue changed everything for me.', ['Same here.']],
  [3, 'Can grandparents come, too?', ['Of course, bring them all.']],
  [6, 'Second row, left?', ['That is me!']],
]

export const createComments = (now: Date, posts: StoredPost[], hosts: Host[]): StoredComment[] => {
  // Runs just for texts in OF_HOST, and passes on the name and picture, not the whole host.
  const hostOfPost = (postId: number) => {
    const { hostId } = found(
      posts.find(({ id }) => id === postId),
      'Post',
    )
    const { name, profileImage } = found(
      hosts.find(({ id }) => id === hostId),
      'Host',
    )
    return { type: 'host', name, profileImage }
  }
  return COMMENTS.flatMap(([postId, body, replies], index) => {
    // Leaves ten ids per thread: the first has 100 with replies 101 and 102, the last 140 and 141.
    // A tenth reply would take the id of the next comment.
    const id = 100 + index * 10
    // A step of number is a tenth of an hour, six minutes, and a step of index half an hour. For
    // index 4 the comment is (-40 + 20) * 0.1, two hours old, and its reply six minutes younger.
    const write = (text: string, number: number, parentId: number | null): StoredComment => {
      const { firstName, lastName, pictureUrl } = stranger(id + number)
      return {
        id: id + number,
        postId,
        parentId,
        body: text,
        createdAt: iso(after(now, (-40 + index * 5 + number) * HOUR * 0.1)),
        author: OF_HOST.has(text)
          ? hostOfPost(postId)
          : { type: 'member', firstName, lastName, profileImage: pictureUrl },
      }
    }
    // Replies count from 1, because 0 belongs to the comment itself, and all point to that
    // comment, so threads are one level deep.
    return [write(body, 0, null), ...replies.map((reply, number) => write(reply, number + 1, id))]
  })
}
