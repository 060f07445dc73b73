import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'
import { Box } from '@ui/primitives/Box'
import { COLORS } from '@ui/theme/colors'

import { QuizQuestionItem } from './QuizQuestionItem'

/** One question after the quiz, with its right answers beside those that the member gave. */
export function QuizQuestionReview() {
  const { question, chosenIds } = useScreenParams(Screens.COURSE_QUIZ_QUESTION_REVIEW)

  return (
    <Box flex={1} backgroundColor={COLORS.gray[100]}>
      <QuizQuestionItem question={question} chosenIds={chosenIds} />
    </Box>
  )
}
