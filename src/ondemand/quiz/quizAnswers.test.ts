/*
 * Checks how a press changes the chosen options, when an answer counts as right and what is sent
 * to the server.
 */
import { QuizQuestionType } from '@/api/enumerations/wire'
import type { QuizQuestion } from '@/api/records/ondemand'

import { chooseOption, isAnsweredRight, toSentAnswers } from './quizAnswers'

/**
 * Options 1 and 2 are right and 3 is wrong, which allows for partly right answers with a single
 * question.
 */
const question = (type: QuizQuestionType): QuizQuestion => ({
  id: 5,
  quizId: 2,
  content: '',
  type,
  options: [1, 2, 3].map(id => ({ id, content: '', isCorrect: id < 3 })),
})
const single = question(QuizQuestionType.SINGLE_CHOICE)
const multiple = question(QuizQuestionType.MULTIPLE_CHOICE)

// Each row gives the chosen ids, the pressed option and the ids expected after it. New ids go to
// the end, so [3] and 1 make [3, 1].
it.each([
  ['replaces a single answer', single, [1], 2, [2]],
  ['adds to several answers', multiple, [3], 1, [3, 1]],
  ['takes back one of several answers', multiple, [3, 1], 3, [1]],
])('%s', (_, asked, chosen, pressed, expected) => {
  expect(chooseOption(asked, chosen, pressed)).toEqual(expected)
})

it.each([
  ['one right answer of two', [1], true],
  ['a right and a wrong answer', [3, 2], true],
  ['only a wrong answer', [3], false],
  ['no answer', [], false],
])('counts %s: %s', (_, chosen, isRight) => {
  // The key 5 is the id of the question above; under another key it would count as unanswered.
  expect(isAnsweredRight(multiple, { 5: chosen })).toBe(isRight)
})

// The entries follow the order of choosing, so 3 comes before 1.
it('sends one entry for each chosen option', () => {
  expect(toSentAnswers({ questions: [multiple], answers: { 5: [3, 1] }, memberId: 9 })).toEqual([
    { quizId: 2, questionId: 5, optionId: 3, memberId: 9 },
    { quizId: 2, questionId: 5, optionId: 1, memberId: 9 },
  ])
})
