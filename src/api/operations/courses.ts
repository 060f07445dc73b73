/*
 * Covers a host's courses: listing them, reading one with its parts, paying, and storing progress
 * and quiz answers. Paths run through memberHostPath, which takes the host beside the user; only
 * the rentals use memberPath and so span hosts. Videos, audios, PDFs and quizzes are read directly
 * by their own id, without the course's. Reads replace missing lists where callers would loop over
 * them.
 */
import { onlyOnce } from '@/api/clients/onlyOnce'
import { memberHostPath, memberPath } from '@/api/core/apiPath'
import { DEFAULT_PAGE_PARAM, type PagedResponse } from '@/api/core/paging'
import { API_AUDIOS, API_COURSES, API_PDFS, API_QUIZZES, API_VIDEOS } from '@/api/core/pathSegments'
import { authenticatedPagingRequest, authenticatedRequest } from '@/api/core/request'
import { withLists } from '@/api/core/withLists'
import type {
  Course,
  CourseAudioDetail,
  CoursePayRequest,
  CoursePdfDetail,
  CourseQuiz,
  CourseRental,
  CourseSummary,
  CourseVideoDetail,
  CourseView,
  QuizAnswer,
} from '@/api/records/ondemand'
import type { PaymentResponse } from '@/api/records/payments'

type CourseArgs = { hostId: number; courseId: number }

export const getHostCourses = ({ hostId, ...query }: { hostId: number; pageSize?: number }) =>
  authenticatedPagingRequest(async ({ api, user, pageParam = DEFAULT_PAGE_PARAM }) => {
    // The first page is DEFAULT_PAGE_PARAM, and hostId has been split off for the path, so the
    // query holds only the page and its size.
    const { data } = await api.get<PagedResponse<CourseSummary>>(memberHostPath(user, hostId, API_COURSES), {
      params: { page: pageParam, ...query },
    })
    return data
  })

export const getHostCourse = ({ hostId, courseId }: CourseArgs) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<Course>(memberHostPath(user, hostId, API_COURSES, courseId))
    // Quizzes are handled apart from the other lists because each has a questions list of its own.
    // They come after the spread so that the treated quizzes replace the raw ones.
    return {
      ...withLists(data, 'chapters', 'videos', 'audios', 'pdfs'),
      quizzes: (data.quizzes ?? []).map(quiz => withLists(quiz, 'questions')),
    }
  })

export const getHostCoursesExist = ({ hostId }: { hostId: number }) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<unknown>(memberHostPath(user, hostId, API_COURSES, 'exist'))
    return data
  })

export const getCourseAuth = ({ hostId, courseId }: CourseArgs) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<unknown>(memberHostPath(user, hostId, API_COURSES, courseId, 'auth'))
    return data
  })

export const getCourseViews = ({ hostId, courseId }: CourseArgs) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<CourseView[] | null>(
      memberHostPath(user, hostId, API_COURSES, courseId, 'views'),
    )
    // The answer may be null, and an empty list lets callers loop without a test.
    return data ?? []
  })

export const getCourseRentals = () =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<CourseRental[] | null>(memberPath(user, API_COURSES, 'rentals'))
    return data ?? []
  })

/**
 * Both ids go into the path and are stripped from the body, which is then exactly a
 * CoursePayRequest.
 */
export const payCourse = ({ hostId, courseId, ...request }: CourseArgs & CoursePayRequest) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.post<PaymentResponse>(
      memberHostPath(user, hostId, API_COURSES, courseId, 'pay'),
      request,
    )
    return data
  })

export const getCourseVideo = ({ hostId, videoId }: { hostId: number; videoId: number }) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<CourseVideoDetail>(
      memberHostPath(user, hostId, API_COURSES, API_VIDEOS, videoId),
    )
    return data
  })

type WatchedCourseVideo = CourseArgs & { courseVideoId: number; secondsWatched: number }

/** Unlike the video itself, its progress is kept under the course. */
export const setCourseVideoWatchedSeconds = ({
  hostId,
  courseId,
  courseVideoId,
  secondsWatched,
}: WatchedCourseVideo) =>
  authenticatedRequest(async ({ api, user }) => {
    // The answer is awaited but not returned, so callers learn of success or failure and get no
    // value.
    await api.patch(
      memberHostPath(user, hostId, API_COURSES, courseId, API_VIDEOS, courseVideoId, 'watched-seconds'),
      { secondsWatched },
    )
  })

export const getCourseAudio = ({ hostId, audioId }: { hostId: number; audioId: number }) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<CourseAudioDetail>(
      memberHostPath(user, hostId, API_COURSES, API_AUDIOS, audioId),
    )
    return data
  })

type HeardCourseAudio = { hostId: number; courseAudioId: number; secondsWatched: number }

/**
 * Audio progress is stored without a course id in the path, unlike video progress. The body field
 * is called secondsWatched in both cases.
 */
export const setCourseAudioWatchedSeconds = ({ hostId, courseAudioId, secondsWatched }: HeardCourseAudio) =>
  authenticatedRequest(async ({ api, user }) => {
    await api.patch(memberHostPath(user, hostId, API_COURSES, API_AUDIOS, courseAudioId, 'watched-seconds'), {
      secondsWatched,
    })
  })

export const getPdf = ({ hostId, pdfId }: { hostId: number; pdfId: number }) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<CoursePdfDetail>(
      memberHostPath(user, hostId, API_COURSES, API_PDFS, pdfId),
    )
    return data
  })

type QuizArgs = { hostId: number; quizId: number }

export const getQuiz = ({ hostId, quizId }: QuizArgs) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<CourseQuiz>(memberHostPath(user, hostId, API_COURSES, API_QUIZZES, quizId))
    // Goes one level deeper than getHostCourse: there a quiz gets its questions list, here each
    // question also gets its options. A missing questions list becomes an empty one before the
    // mapping.
    return { ...data, questions: (data.questions ?? []).map(question => withLists(question, 'options')) }
  })

/**
 * The undefined holds the place of the check, so that the key function can come third. The key is
 * the quiz id alone; the answers play no part in it, so two submissions with different answers to
 * one quiz share a key.
 */
export const submitQuizAnswers = onlyOnce(
  ({ hostId, quizId, answers }: QuizArgs & { answers: QuizAnswer[] }) =>
    authenticatedRequest(async ({ api, user }) => {
      await api.post(memberHostPath(user, hostId, API_COURSES, API_QUIZZES, quizId, 'submit'), { answers })
    }),
  undefined,
  ({ quizId }) => quizId,
)
