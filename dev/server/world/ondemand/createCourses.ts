/*
 * Builds the fixed set of courses with their videos, audios, PDFs and quizzes. Each course gets
 * its own set of makers from `itemsOf`, which share one counter, so ids and order follow from the
 * sequence in which the makers are called. Object literals are evaluated from top to bottom, and
 * moving a list or an item within a course therefore changes the ids of those after it.
 */
import { QuizQuestionType } from '@/api/enumerations/wire'
import type {
  ContentDrip,
  CourseAudioDetail,
  CourseChapter,
  CoursePdfDetail,
  CourseQuiz,
  CourseVideoDetail,
} from '@/api/records/ondemand'

import type { Subject } from '../../media/subjects'
import { HOST } from '../hosts'
import { FILES, PICTURES } from '../pictures'

type Item<Detail> = Detail & { courseId: number }

export type StoredCourse = ContentDrip & {
  id: number
  hostId: number
  title: string
  about: string
  image: string
  price: number
  /** An on-demand subscription opens it. */
  isIncluded: boolean
  chapters: CourseChapter[]
  videos: Item<CourseVideoDetail>[]
  audios: Item<CourseAudioDetail>[]
  pdfs: Item<CoursePdfDetail>[]
  quizzes: (CourseQuiz & { order: number; chapterId: number | null })[]
}

/**
 * Items open without a delay set by the course; it is spread into courses and chapters alike.
 */
const NO_DRIP: ContentDrip = { contentDripSpaceMinutes: null, contentDripAfterMinutes: null }
const DAY_IN_MINUTES = 24 * 60

/** Makes the items of one course, in the order of the calls. */
const itemsOf = (courseId: number, subject: Subject) => {
  // Shared by all four makers of a course, so a PDF made after three other items gets number 4.
  let order = 0
  // In course 2 the first item gets id 201 and the second 202. The scheme leaves room for 99 items
  // before the ids run into those of the next course. The counter goes up while `id` is evaluated,
  // and `order` below it then reads the new value. Null days stay null, which differs from 0: 3
  // days become 4320 minutes, 0 days become 0.
  const base = (title: string, chapterId: number | null, unlocksAfterDays: number | null) => ({
    id: courseId * 100 + (order += 1),
    courseId,
    title,
    order,
    chapterId,
    contentDripMinutes: unlocksAfterDays === null ? null : unlocksAfterDays * DAY_IN_MINUTES,
  })
  return {
    // `base` runs first in the literal, so `order` is already the number of this video further
    // down. The PDF is attached only if the video is the first item made for the course.
    video: (title: string, minutes: number, chapterId: number | null = null, days: number | null = null) => ({
      ...base(title, chapterId, days),
      thumbnailLink: PICTURES.scene(subject, order + 1),
      videoFile: { url: FILES.film, durationInSeconds: minutes * 60 },
      description: `<p>${title}. Watch it once, then try it yourself.</p>`,
      pdfAttachment: order === 1 ? FILES.document : null,
    }),
    audio: (title: string, minutes: number, chapterId: number | null = null, days: number | null = null) => ({
      ...base(title, chapterId, days),
      durationInSeconds: minutes * 60,
      description: '<p>Headphones help.</p>',
      audioLink: FILES.sound,
    }),
    pdf: (title: string, chapterId: number | null = null, days: number | null = null) => ({
      ...base(title, chapterId, days),
      thumbnailLink: null,
      description: '<p>One page to print and keep.</p>',
      pdfLink: FILES.document,
    }),
    // Each question is its text, its options and the positions of the correct ones, counted from
    // 0.
    quiz: (title: string, questions: [string, string[], number[]][], chapterId: number | null = null) => {
      // `contentDripMinutes` is taken out, so the stored quiz has no delay of its own.
      const { contentDripMinutes, ...own } = base(title, chapterId, null)
      // The ids build on that of the quiz. For quiz 105, the second question gets 1051 and its
      // third option 10512. This holds up to ten questions with ten options each; beyond that, ids
      // would repeat. More than one correct position makes the question multiple choice.
      return {
        ...own,
        description: '<p>No grades, just for you.</p>',
        questions: questions.map(([content, options, correct], index) => ({
          id: own.id * 10 + index,
          quizId: own.id,
          content,
          type: correct.length > 1 ? QuizQuestionType.MULTIPLE_CHOICE : QuizQuestionType.SINGLE_CHOICE,
          options: options.map((option, position) => ({
            id: own.id * 100 + index * 10 + position,
            content: option,
            isCorrect: correct.includes(position),
          })),
        })),
      }
    },
  }
}

const createBreathCourse = (): StoredCourse => {
  // The number passed here has to equal the `id` of the course, as it goes into `courseId` and the
  // ids of the items.
  const { video, audio, pdf, quiz } = itemsOf(1, 'candles')
  // The lessons carry delays of 0, 1, 2 and 3 days across three lists. The quiz is the fifth item
  // made, so its id is 105.
  return {
    id: 1,
    hostId: HOST.HARBOUR_YOGA,
    title: 'Understand Your Breath',
    about: '<p>Five short lessons that open day by day, for calmer mornings and better sleep.</p>',
    image: PICTURES.scene('sitting', 3),
    price: 39,
    isIncluded: false,
    contentDripSpaceMinutes: DAY_IN_MINUTES,
    contentDripAfterMinutes: 0,
    chapters: [],
    videos: [video('How breathing works', 6, null, 0), video('Breathing into the ribs', 9, null, 1)],
    audios: [audio('Ten slow breaths', 4, null, 2)],
    pdfs: [pdf('Your week at a glance', null, 3)],
    quizzes: [
      quiz('What did you notice?', [
        ['Which muscle does most of the work?', ['The diaphragm', 'The biceps', 'The neck'], [0]],
        ['What slows the breath down?', ['A longer exhale', 'Humming', 'Coffee'], [0, 1]],
      ]),
    ],
  }
}

const createMusicCourse = (): StoredCourse => {
  const { video, audio, pdf, quiz } = itemsOf(2, 'piano')
  // The items name their chapter by id, so 21 and 22 have to match the chapters listed here. The
  // numbering runs on across chapters: the videos are 201 to 203, the audio is 204, the PDF 205
  // and the quiz 206.
  return {
    ...NO_DRIP,
    id: 2,
    hostId: HOST.KLANGWERK,
    title: 'Read Music in Two Weeks',
    about: '<p>Notes, rhythm, and your first tune from the page.</p>',
    image: PICTURES.scene('orchestra', 2),
    price: 49,
    isIncluded: false,
    chapters: [
      { ...NO_DRIP, id: 21, title: 'The notes', order: 1 },
      { ...NO_DRIP, id: 22, title: 'The rhythm', order: 2 },
    ],
    videos: [
      video('Lines and spaces', 8, 21),
      video('Counting to four', 7, 22),
      video('Your first tune', 12, 22),
    ],
    audios: [audio('Hear the difference', 3, 21)],
    pdfs: [pdf('The staff, to print', 21)],
    quizzes: [quiz('Name that note', [['Which note sits on the lowest line?', ['C', 'E', 'G'], [1]]], 21)],
  }
}

const createWelcomeCourse = (): StoredCourse => {
  const { video, pdf } = itemsOf(3, 'yogaMat')
  // With a price of 0, `toCourse` opens it for every member, without a rental or a membership.
  return {
    ...NO_DRIP,
    id: 3,
    hostId: HOST.HARBOUR_YOGA,
    title: 'Welcome to the Studio',
    about: '<p>What to bring, where to change, and how to fold a blanket.</p>',
    image: PICTURES.scene('blanket'),
    price: 0,
    isIncluded: false,
    chapters: [],
    videos: [video('A short tour', 3)],
    audios: [],
    pdfs: [pdf('House rules')],
    quizzes: [],
  }
}

/** Rented some days ago: half of it has opened by now. */
const createListeningCourse = (): StoredCourse => {
  const { video, audio, pdf, quiz } = itemsOf(4, 'violin')
  // Here the order of the items isn't the order of opening: the second video waits 3 days, while
  // the first audio, made after it, waits 1 and the PDF waits 2.
  return {
    id: 4,
    hostId: HOST.KLANGWERK,
    title: 'Seven Evenings of Listening',
    about: '<p>One piece each evening, and what to listen for.</p>',
    image: PICTURES.scene('concert'),
    price: 24,
    isIncluded: false,
    contentDripSpaceMinutes: DAY_IN_MINUTES,
    contentDripAfterMinutes: 0,
    chapters: [],
    videos: [video('How to begin', 5, null, 0), video('The voices', 8, null, 3)],
    audios: [audio('The first evening', 12, null, 1), audio('The last evening', 18, null, 7)],
    pdfs: [pdf('A page for your notes', null, 2)],
    quizzes: [quiz('What was that?', [['Which one is plucked?', ['A harp', 'A horn'], [0]]])],
  }
}

const createBackCourse = (): StoredCourse => {
  const { video, audio } = itemsOf(5, 'reformer')
  // The one course that a membership can open. The price applies to members who have none.
  return {
    ...NO_DRIP,
    id: 5,
    hostId: HOST.HARBOUR_YOGA,
    title: 'Ten Days for Your Back',
    about: '<p>Part of the home practice membership.</p>',
    image: PICTURES.scene('stones'),
    price: 59,
    isIncluded: true,
    chapters: [],
    videos: [video('Find what hurts', 6), video('Move it gently', 9), video('Make it strong', 14)],
    audios: [audio('Let it rest', 7)],
    pdfs: [],
    quizzes: [],
  }
}

/**
 * Each call builds new objects with new counters, so the ids come out the same every time.
 */
export const createCourses = () => [
  createBreathCourse(),
  createMusicCourse(),
  createWelcomeCourse(),
  createListeningCourse(),
  createBackCourse(),
]
