/** A question of a session, a membership or an appointment service, answered at checkout. */
export type CustomQuestion = {
  id: number
  /** Records carry the text in one of these two. */
  question?: string
  name?: string
  /** "field" is a free text. */
  type?: string
  options?: string[]
}

export type CustomQuestionAnswer = {
  questionId: number
  answer?: string
}
