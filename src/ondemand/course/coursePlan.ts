import type { Course } from '@/api/records/ondemand'
import type { MediaItemType } from '@ui/media/MediaItemPreview'

export type CoursePlanItem = {
  kind: Exclude<MediaItemType, 'image'>
  /** Unique within its kind. */
  id: number
  title: string
  order: number
  chapterId: number | null
  image?: string | null
  durationInSeconds?: number | null
  questionCount?: number
  /** Minutes from the member's start in the course until the item opens. */
  contentDripMinutes?: number | null
}

/** Items that stand together; only those of a chapter have a title. */
type CoursePlanGroup = { id: number; title?: string; items: CoursePlanItem[] }

type CourseContent = Pick<Course, 'chapters' | 'videos' | 'audios' | 'pdfs' | 'quizzes'>

const inOrder = <Entry extends { order: number }>(entries: Entry[]) =>
  [...entries].sort((one, other) => one.order - other.order)

/** What the course consists of, in the order in which the member goes through it. */
export const getCoursePlan = (course: CourseContent): CoursePlanGroup[] => {
  const audios = course.audios.map((audio): CoursePlanItem => ({ ...audio, kind: 'audio' }))
  const videos = course.videos.map((video): CoursePlanItem => ({
    ...video,
    kind: 'video',
    image: video.thumbnailLink,
    durationInSeconds: video.videoFile?.durationInSeconds,
  }))
  const pdfs = course.pdfs.map((pdf): CoursePlanItem => ({ ...pdf, kind: 'pdf', image: pdf.thumbnailLink }))
  const quizzes = course.quizzes.map((quiz): CoursePlanItem => ({
    ...quiz,
    kind: 'quiz',
    image: quiz.thumbnailLink,
    questionCount: quiz.questions.length,
  }))

  // Where two items claim the same place, the kinds follow each other in these orders.
  if (course.chapters.length === 0) {
    return [{ id: 0, items: inOrder([...audios, ...videos, ...quizzes, ...pdfs]) }]
  }
  const items = inOrder([...audios, ...videos, ...pdfs, ...quizzes])
  return inOrder(course.chapters).map(({ id, title }) => ({
    id,
    title,
    items: items.filter(({ chapterId }) => chapterId === id),
  }))
}
