/*
 * Reads a quiz of the current host, with both ids in the query key so that quizzes are cached
 * apart.
 */
import { getQuiz } from '@/api/operations/courses'
import { QUERY_HOST_COURSE_QUIZ } from '@/api/queries/queryKeys'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import { useHostContext } from '@/host/context/HostContext'

export const useQuiz = (quizId: number) => {
  const { hostId } = useHostContext()
  return usePlavernQuery([QUERY_HOST_COURSE_QUIZ, { hostId, quizId }], getQuiz({ hostId, quizId }))
}
