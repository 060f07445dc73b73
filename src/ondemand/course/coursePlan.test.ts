/*
 * Checks how getCoursePlan groups and sorts, with one item of each kind reduced to its title.
 */
import { getCoursePlan } from './coursePlan'

/**
 * The order doubles as id, so audio, pdf and quiz all have id 3 here.
 */
const item = (title: string, order: number, chapterId: number | null) => ({
  id: order,
  title,
  order,
  chapterId,
})
const drip = { contentDripSpaceMinutes: null, contentDripAfterMinutes: null, contentDripMinutes: null }
const picture = { thumbnailLink: null }

/**
 * The video stays in chapter 12 whatever chapterId is passed. Each group becomes its title
 * followed by the titles of its items.
 */
const getTitles = (chapterId: number | null, chapters: { id: number; title: string; order: number }[]) =>
  getCoursePlan({
    chapters: chapters.map(chapter => ({ ...drip, ...chapter })),
    quizzes: [{ ...item('quiz', 3, chapterId), ...picture, questions: [] }],
    pdfs: [{ ...item('pdf', 3, chapterId), ...picture, ...drip }],
    videos: [{ ...item('video', 1, 12), ...picture, ...drip, videoFile: null }],
    audios: [{ ...item('audio', 3, chapterId), ...drip, durationInSeconds: 60 }],
  }).map(({ title, items }) => [title, ...items.map(each => each.title)])

it('lists chapters and their items by order, and items of one place by kind', () => {
  const chapters = [
    { id: 11, title: 'Second', order: 2 },
    { id: 12, title: 'First', order: 1 },
  ]
  expect(getTitles(11, chapters)).toEqual([
    ['First', 'video'],
    ['Second', 'audio', 'pdf', 'quiz'],
  ])
  // Without chapters the video's chapterId 12 no longer matters, and the quiz comes before the
  // pdf, unlike within chapters.
  expect(getTitles(null, [])).toEqual([[undefined, 'video', 'audio', 'quiz', 'pdf']])
})
