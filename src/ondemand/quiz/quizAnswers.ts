import { QuizQuestionType } from '@/api/enumerations/wire'
import type { QuizAnswer, QuizQuestion } from '@/api/records/ondemand'

/** The ids of the chosen options by question, in the order in which they were chosen. */
export type QuizAnswers = Partial<Record<number, number[]>>

/** A question with a single answer takes the latest choice; a choice among several can be taken back. */
export const chooseOption = ({ type }: QuizQuestion, chosenIds: number[], optionId: number) => {
  switch (type) {
    case QuizQuestionType.SINGLE_CHOICE:
      return [optionId]
    case QuizQuestionType.MULTIPLE_CHOICE:
      return chosenIds.includes(optionId) ? chosenIds.filter(id => id !== optionId) : [...chosenIds, optionId]
    default:
      // A newer server may know other types.
      return chosenIds
  }
}

type AnsweredQuiz = { questions: QuizQuestion[]; answers: QuizAnswers }

export const toSentAnswers = ({
  questions,
  answers,
  memberId,
}: AnsweredQuiz & { memberId: number }): QuizAnswer[] =>
  questions.flatMap(({ id: questionId, quizId }) =>
    (answers[questionId] ?? []).map(optionId => ({ quizId, questionId, optionId, memberId })),
  )

/** One right option is enough, whatever else was chosen. */
export const isAnsweredRight = ({ id, options }: QuizQuestion, answers: QuizAnswers) =>
  options.some(option => option.isCorrect && answers[id]?.includes(option.id))
