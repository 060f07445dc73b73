/*
 * Runs the poll against a scripted list of answers and compares both the verdict and how many
 * questions it took. No time passes, as the wait resolves at once.
 */
import { PaymentStatus } from '@/api/enumerations/payments'
import type { PaymentTransactionStatus } from '@/api/records/payments'

import { pollTransaction } from './pollTransaction'

const { SUCCEEDED, PENDING, INCOMPLETE, VOIDED, FAILED, UNPAID } = PaymentStatus
const LOST = 'lost'
type Answer = PaymentStatus | typeof LOST

/** The last answer goes on for ever. */
const poll = async (answers: Answer[], boughtCount = 0) => {
  let questions = 0
  const ask = async (): Promise<PaymentTransactionStatus> => {
    // With one answer in the list the index stays 0, so INCOMPLETE alone is given to all 21
    // questions.
    const status = answers[Math.min(questions++, answers.length - 1)]
    // Thrown in an async function this is a rejected promise, which the poll counts as a question
    // without news.
    if (!status || status === LOST) throw new Error('No answer')
    return { status, purchasedItemsCount: boughtCount, items: [] }
  }
  const { status } = await pollTransaction({
    ask,
    wait: async () => undefined,
  })
  return [status, questions]
}

it.each<[string, Answer[], [string, number]]>([
  ['paid after a while', [INCOMPLETE, PENDING, SUCCEEDED], ['paid', 3]],
  ['no answer in between', [LOST, LOST, SUCCEEDED], ['paid', 3]],
  ['unpaid, but booked', [UNPAID], ['paid', 1]],
  ['refused', [PENDING, FAILED], ['failed', 2]],
  ['called back', [VOIDED], ['failed', 1]],
  ['never decided', [INCOMPLETE], ['processing', 21]],
  ['never answered', [LOST], ['processing', 21]],
])('%s', async (_, answers, verdict) => expect(await poll(answers)).toEqual(verdict))

// PENDING with no purchased item would be asked about again; one item settles it at the first
// question.
it('is content with money on its way once the thing is there', async () =>
  expect(await poll([PENDING], 1)).toEqual(['paid', 1]))
