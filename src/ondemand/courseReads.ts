import { DEFAULT_PAGE_SIZE } from '@/api/core/paging'
import {
  getCourseAudio,
  getCourseRentals,
  getCourseVideo,
  getCourseViews,
  getHostCourse,
  getHostCourses,
  getPdf,
  getQuiz,
} from '@/api/operations/courses'
import { nextPageWhileFull } from '@/api/queries/nextPageRules'
import {
  QUERY_HOST_COURSES,
  QUERY_HOST_COURSE_AUDIO,
  QUERY_HOST_COURSE_DETAIL,
  QUERY_HOST_COURSE_PDF,
  QUERY_HOST_COURSE_QUIZ,
  QUERY_HOST_COURSE_VIDEO,
  QUERY_MEMBER_COURSE_RENTALS,
  QUERY_MEMBER_COURSE_VIEWS,
} from '@/api/queries/queryKeys'
import { usePlavernInfiniteQuery } from '@/api/queries/usePlavernInfiniteQuery'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import { useHostContext } from '@/host/context/HostContext'

/** The courses of the current host. */
export const useCourses = () => {
  const { hostId } = useHostContext()
  return usePlavernInfiniteQuery([QUERY_HOST_COURSES, hostId], getHostCourses({ hostId }), {
    // The server's own page size: none is asked for.
    getNextPageParam: nextPageWhileFull(DEFAULT_PAGE_SIZE),
  })
}

export const useCourse = (courseId: number) => {
  const { hostId } = useHostContext()
  return usePlavernQuery(
    [QUERY_HOST_COURSE_DETAIL, { hostId, courseId }],
    getHostCourse({ hostId, courseId }),
  )
}

export const useCourseVideo = (videoId: number) => {
  const { hostId } = useHostContext()
  return usePlavernQuery([QUERY_HOST_COURSE_VIDEO, { videoId }], getCourseVideo({ hostId, videoId }))
}

export const useCourseAudio = (audioId: number) => {
  const { hostId } = useHostContext()
  return usePlavernQuery([QUERY_HOST_COURSE_AUDIO, audioId], getCourseAudio({ hostId, audioId }))
}

export const useCoursePdf = (pdfId: number) => {
  const { hostId } = useHostContext()
  return usePlavernQuery([QUERY_HOST_COURSE_PDF, pdfId], getPdf({ hostId, pdfId }))
}

export const useQuiz = (quizId: number) => {
  const { hostId } = useHostContext()
  return usePlavernQuery([QUERY_HOST_COURSE_QUIZ, { hostId, quizId }], getQuiz({ hostId, quizId }))
}

// Rentals and views open a course's items: without them it looks more closed than it is.

/** The courses that the member has rented, at all hosts. */
export const useCourseRentals = ({ enabled }: { enabled: boolean }) =>
  usePlavernQuery([QUERY_MEMBER_COURSE_RENTALS, {}], getCourseRentals(), { enabled, hasNoFace: true })

/** What the member has watched and heard of a course. */
export const useCourseViews = (courseId: number, { enabled }: { enabled: boolean }) => {
  const { hostId } = useHostContext()
  return usePlavernQuery(
    [QUERY_MEMBER_COURSE_VIEWS, { hostId, courseId }],
    getCourseViews({ hostId, courseId }),
    { enabled, hasNoFace: true },
  )
}
