/*
 * Reads one course of the current host; host and course id are both in the key, so each pair is
 * cached separately.
 */
import { getHostCourse } from '@/api/operations/courses'
import { QUERY_HOST_COURSE_DETAIL } from '@/api/queries/queryKeys'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import { useHostContext } from '@/host/context/HostContext'

export const useCourse = (courseId: number) => {
  const { hostId } = useHostContext()
  return usePlavernQuery(
    [QUERY_HOST_COURSE_DETAIL, { hostId, courseId }],
    getHostCourse({ hostId, courseId }),
  )
}
