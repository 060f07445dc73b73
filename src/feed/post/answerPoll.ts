/*
 * Works out how a post looks once the member's answer has moved, leaving the given post as it was.
 */
import type { FeedPost, PollOption } from '@/api/records/feed'

export type PollAnswer = { questionId: number; optionId: number }

/** Moves the member's answer to a question from one option to another. */
export const answerPoll = (post: FeedPost, { questionId, optionId }: PollAnswer): FeedPost => ({
  ...post,
  pollQuestions: post.pollQuestions.map(question =>
    question.id === questionId
      ? { ...question, options: question.options.map(option => choose(option, option.id === optionId)) }
      : question,
  ),
})

/**
 * The option left loses one and the chosen one gains one; choosing it again gives 3 + 1 - 1 = 3.
 */
const choose = (option: PollOption, isChosen: boolean): PollOption => ({
  ...option,
  isAnsweredByMember: isChosen,
  answersCount: option.answersCount + Number(isChosen) - Number(option.isAnsweredByMember),
})
