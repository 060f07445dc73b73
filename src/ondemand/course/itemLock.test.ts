/*
 * Runs isItemUnlocked over small courses and compares which items are open. Each case names only
 * what differs from a default situation: a member with access since START, no drip, no rentals, no
 * views, and a clock that stands exactly one day later. Item order within a case matters, because
 * both quizzes and items without drip look at the item before them.
 */
import type { CoursePlanItem } from './coursePlan'
import { type CourseProgress, isItemUnlocked } from './itemLock'

const DAY_MINUTES = 24 * 60
const START = '2026-03-01T10:00:00Z'
/**
 * Exactly 1440 minutes after START. An item with a drip of 1439 minutes is therefore open, while
 * one with 1440 is still closed, as the comparison with now is strict.
 */
const NEXT_DAY = Date.parse('2026-03-02T10:00:00Z')

/**
 * Ids shared between kinds prove that items and views are matched by kind as well. Two items of
 * the same kind in one case need different ids, or the search for the item before would find the
 * first of them for both.
 */
const item = (kind: CoursePlanItem['kind'], own: Partial<CoursePlanItem> = {}): CoursePlanItem => ({
  kind,
  // The same in every kind.
  id: 1,
  title: '',
  order: 0,
  chapterId: null,
  ...own,
})

type Course = CourseProgress['course']
type Case = { course?: Partial<Course> } & Partial<Omit<CourseProgress, 'course'>>

/** Which of the items are open; the member has access since the start. */
const getOpenItems = (items: CoursePlanItem[], { course, ...own }: Case = {}) => {
  // The case is spread last, so an explicit `rentals: undefined` replaces the empty list and
  // stands for rentals that are still loading.
  const progress: CourseProgress = {
    course: {
      id: 7,
      auth: { isAuthorized: true, initialBoughtMembership: { startDate: START } },
      chapters: [],
      host: { name: '', profileImage: '', ondemandSettings: null },
      contentDripSpaceMinutes: null,
      contentDripAfterMinutes: null,
      ...course,
    },
    items,
    rentals: [],
    views: [],
    now: NEXT_DAY,
    ...own,
  }
  return items.map(each => isItemUnlocked(each, progress))
}

/**
 * Neither authorized nor with a start date: only a rental can open anything for this member.
 */
const stranger = { isAuthorized: false, initialBoughtMembership: null }
/**
 * Zero turns dripping on just as any number does; only null or a missing value leaves it off.
 */
const dripped = { contentDripSpaceMinutes: 0 }
/**
 * Lifts the waiting but doesn't grant access, which is checked first.
 */
const undripped = { name: '', profileImage: '', ondemandSettings: { disableCourseDripping: true } }
/**
 * The course id has to equal the 7 of the default course, or the rental wouldn't count.
 */
const rental = { course: { id: 7 }, rentedAt: START }

it.each<[string, CoursePlanItem[], Case, boolean[]]>([
  ['nothing without access', [item('pdf')], { course: { auth: stranger, host: undripped } }, [false]],
  ['nothing of a course that tells nothing of access', [item('pdf')], { course: { auth: null } }, [false]],
  ['items of a rental on record', [item('pdf')], { course: { auth: stranger }, rentals: [rental] }, [true]],
  [
    'what follows a video once it was watched',
    [item('pdf'), item('video'), item('pdf', { id: 2 })],
    {},
    [true, true, false],
  ],
  [
    'what follows a watched video',
    [item('video'), item('pdf')],
    { views: [{ courseVideoId: 1 }] },
    [true, true],
  ],
  [
    'what follows an audio, not for a watched video of the same number',
    [item('audio'), item('pdf')],
    { views: [{ courseVideoId: 1 }] },
    [true, false],
  ],
  [
    'the beginning of each chapter',
    [item('video', { chapterId: 1 }), item('video', { id: 2, chapterId: 2 })],
    {},
    [true, true],
  ],
  [
    'everything where the host wants so',
    [item('video'), item('pdf', { contentDripMinutes: 9 * DAY_MINUTES })],
    { course: { ...dripped, host: undripped } },
    [true, true],
  ],
  [
    'dripped items after their time, and a quiz with the item before it',
    [
      item('video', { contentDripMinutes: DAY_MINUTES - 1 }),
      item('quiz'),
      item('pdf', { contentDripMinutes: DAY_MINUTES }),
      item('quiz', { id: 2 }),
    ],
    { course: dripped },
    [true, true, false, false],
  ],
  [
    'items of a dripped chapter by time, of others by progress',
    [item('video', { chapterId: 1, contentDripMinutes: 9 * DAY_MINUTES }), item('video', { id: 2 })],
    {
      course: {
        chapters: [
          {
            id: 1,
            title: '',
            order: 1,
            contentDripSpaceMinutes: null,
            contentDripAfterMinutes: 0,
          },
        ],
      },
    },
    [false, true],
  ],
  [
    'a watched video before its time',
    [item('video', { contentDripMinutes: 9 * DAY_MINUTES })],
    { course: dripped, views: [{ courseVideoId: 1 }] },
    [true],
  ],
  [
    'no dripped item before the rentals are known',
    [item('pdf')],
    { course: dripped, rentals: undefined },
    [false],
  ],
  [
    'all dripped items of a member whose start nobody knows',
    [item('pdf', { contentDripMinutes: 9 * DAY_MINUTES })],
    { course: { ...dripped, auth: { isAuthorized: true, initialBoughtMembership: null } } },
    [true],
  ],
])('opens %s', (_, items, situation, open) => {
  expect(getOpenItems(items, situation)).toEqual(open)
})
