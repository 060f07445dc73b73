/*
 * Turns the answers into one entry per chosen option, sends them in the member's name and opens
 * the result once the server has accepted them. The result gets the same questions and answers
 * that were sent, so the server's reply is not needed for it.
 */
import { useNavigation } from '@react-navigation/native'

import { useAuth } from '@/api/auth/AuthContext'
import { submitQuizAnswers } from '@/api/operations/courses'
import { QUERY_HOST_COURSE_DETAIL } from '@/api/queries/queryKeys'
import { useInvalidateQueries } from '@/api/queries/useInvalidateQueries'
import { useSingleMutation } from '@/api/queries/useSingleMutation'
import type { CourseQuiz } from '@/api/records/ondemand'
import { useHostContext } from '@/host/context/HostContext'
import { Screens } from '@/navigation/screens'

import { type QuizAnswers, toSentAnswers } from './quizAnswers'

/** Hands in the answers of a quiz and shows how many were right. */
export const useSubmitQuiz = () => {
  const navigation = useNavigation()
  const { user } = useAuth()
  const { hostId } = useHostContext()
  const invalidate = useInvalidateQueries()
  const { mutate, isLoading } = useSingleMutation(submitQuizAnswers)

  const submit = ({ id: quizId, courseId, questions }: CourseQuiz, answers: QuizAnswers) =>
    mutate(
      { hostId, quizId, answers: toSentAnswers({ questions, answers, memberId: user.memberId }) },
      {
        // After a failure none of this runs: the member stays on the quiz, whose state still holds
        // the answers.
        onSuccess: () => {
          // Not awaited, so the result opens without waiting for the course to be read again.
          void invalidate([QUERY_HOST_COURSE_DETAIL, { hostId, courseId }])
          navigation.navigate(Screens.COURSE_QUIZ_RESULT, { questions, answers })
        },
      },
    )

  return { submit, isSubmitting: isLoading }
}
