/*
 * Loads a quiz, leads through its questions one at a time and hands in the answers. `QuizContent`
 * chooses between the failure page, the skeleton and `QuizQuestions`, which keeps the current step
 * and the answers in its state. A press on an option comes back through `handleChoose` to
 * `chooseOption`, and the stored ids flow down again as `chosenIds`. On the last question the next
 * button submits, and `useSubmitQuiz` then opens the result.
 */
import { usePreventRemove } from '@react-navigation/native'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { SlideInLeft, SlideInRight } from 'react-native-reanimated'

import { QuizQuestionType } from '@/api/enumerations/wire'
import type { CourseQuiz } from '@/api/records/ondemand'
import { useIsAtRest } from '@/components/screens/useIsAtRest'
import { LoadFailed } from '@/components/states/LoadFailed'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'
import { useQuiz } from '@/ondemand/courseReads'
import { useScreenTitle } from '@/navigation/useScreenTitle'
import { AnimatedView } from '@ui/primitives/AnimatedView'
import { VStack } from '@ui/primitives/Stack'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { createStyles } from '@ui/styles/createStyles'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import { chooseOption, type QuizAnswers } from './quizAnswers'
import { QuizNavigationButtons } from './QuizNavigationButtons'
import { QuizQuestionItem } from './QuizQuestionItem'
import { useSubmitQuiz } from './useSubmitQuiz'

/** A quiz, to be answered question by question. */
export function QuizContent() {
  const { quizId } = useScreenParams(Screens.COURSE_QUIZ)
  const { data: quiz, isLoadingError, refetch } = useQuiz(quizId)

  // Checked before the data, since a failed read without a quiz would otherwise leave the skeleton
  // standing.
  if (isLoadingError) return <LoadFailed onRetry={() => void refetch()} />
  return quiz ? <QuizQuestions quiz={quiz} /> : <QuizSkeleton />
}

function QuizQuestions({ quiz }: { quiz: CourseQuiz }) {
  const { t } = useTranslation()
  // Position and direction change in one update, so a question enters from the proper side: from
  // the right when going on, from the left when going back. Its id is the key of the view, which
  // mounts it afresh and so plays the animation.
  const [{ position, isForward }, setStep] = useState({ position: 0, isForward: true })
  // Kept above the single question, so that going back shows what was chosen before.
  const [answers, setAnswers] = useState<QuizAnswers>({})
  const { submit, isSubmitting } = useSubmitQuiz()
  // While this is false the page takes no touches, so a quick second tap can't answer the question
  // that has just slid in.
  const isAtRest = useIsAtRest(position)
  // Who left earlier would miss the result, or lose the answers if they don't arrive.
  usePreventRemove(isSubmitting, () => undefined)

  const total = quiz.questions.length
  const question = quiz.questions[position]
  // An empty quiz counts as being at its end, since 0 >= -1. Its Submit button stays disabled,
  // because nothing can be chosen.
  const isLast = position >= total - 1
  // Empty both for an unanswered question and for a missing one, which keeps the next button
  // disabled.
  const chosenIds = (question && answers[question.id]) ?? []

  // Positions count from 0 and the title from 1, so position 0 of 5 reads "1 of 5".
  useScreenTitle(total > 0 ? t('{{number}} of {{total}}', { number: position + 1, total }) : '')

  const goOn = () => setStep({ position: position + 1, isForward: true })

  const handleChoose = (optionId: number) => {
    if (!question) return
    setAnswers({ ...answers, [question.id]: chooseOption(question, chosenIds, optionId) })
    // One tap completes a single choice, so the quiz moves on by itself. With several choices only
    // the member knows when the answer is complete, and on the last question the next step would
    // be to submit, so both wait for the button.
    if (question.type === QuizQuestionType.SINGLE_CHOICE && !isLast) goOn()
  }

  return (
    <VStack
      flex={1}
      backgroundColor={COLORS.gray[100]}
      overflow="hidden"
      pointerEvents={isAtRest ? 'auto' : 'none'}
    >
      {question && (
        <AnimatedView
          key={question.id}
          entering={isForward ? SlideInRight : SlideInLeft}
          style={styles.question}
        >
          <QuizQuestionItem question={question} chosenIds={chosenIds} onChoose={handleChoose} />
        </AnimatedView>
      )}
      <QuizNavigationButtons
        nextButtonTitle={isLast ? t('Submit') : t('Continue')}
        isNextEnabled={chosenIds.length > 0}
        isNextLoading={isSubmitting}
        isPrevEnabled={position > 0}
        onNextPress={() => (isLast ? submit(quiz, answers) : goOn())}
        onPrevPress={() => setStep({ position: position - 1, isForward: false })}
      />
    </VStack>
  )
}

/**
 * Has the padding and centring of `QuizQuestionItem`, so the bars lie roughly where the question
 * and its options will appear.
 */
function QuizSkeleton() {
  return (
    <VStack flex={1} justifyContent="center" gap={SPACES[10]} padding={SPACES[24]}>
      <Skeleton height={SPACES[24]} borderRadius={RADIUS_PX.xl} />
      <Skeleton height={SPACES[40]} borderRadius={RADIUS_PX.xl} />
      <Skeleton height={SPACES[40]} borderRadius={RADIUS_PX.xl} />
      <Skeleton height={SPACES[40]} borderRadius={RADIUS_PX.xl} />
    </VStack>
  )
}

const styles = createStyles({ question: { flex: 1 } })
