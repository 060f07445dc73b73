/*
 * Checks findMissing with a table of cases: a name, the messages written in their order, the
 * messages held with the latest first, and the texts that should still be missing.
 */
import { MessageDirections } from '@/api/enumerations/wire'

import { findMissing } from './findMissing'

const { INCOMING, OUTGOING } = MessageDirections
/**
 * Without followsId the message counts as written before the chat had loaded, whereas null means
 * that the chat was empty.
 */
const write = (body: string, followsId?: number | null, isOnItsWay = false) => ({
  body,
  followsId,
  isOnItsWay,
  createdAt: '',
})
const hold = (id: number, body: string, messageDirection: MessageDirections = OUTGOING) => ({
  id,
  body,
  messageDirection,
})

// In the case with other words, the first pass pairs only "Bye", with 3. The second pass ignores
// the text and gives "Hi  you" the copy still free after 1, which is 2.
it.each([
  ['not yet held', [write('Hi', 1)], [hold(1, 'Hi')], ['Hi']],
  ['held', [write('Hi', 1)], [hold(2, 'Hi '), hold(1, 'Hi')], []],
  ['the first of a conversation', [write('Hi', null)], [hold(1, 'Hi')], []],
  ['said by the host, too', [write('Hi', 1)], [hold(2, 'Hi', INCOMING), hold(1, 'Hello')], ['Hi']],
  ['written twice, held once', [write('Hi', 1), write('Hi', 1)], [hold(2, 'Hi'), hold(1, 'Hello')], ['Hi']],
  [
    'held in other words, behind one that was written later',
    [write('Hi  you', 1), write('Bye', 1)],
    [hold(3, 'Bye'), hold(2, 'Hi you'), hold(1, 'Hello')],
    [],
  ],
  ['on its way, beside another', [write('Hi', 1, true)], [hold(2, 'Bye'), hold(1, 'Hello')], ['Hi']],
  ['written before the old ones were there', [write('Hi')], [hold(1, 'Hello')], ['Hi']],
  ['several: the latest first', [write('Hi', 1), write('there', 1)], [hold(1, 'Hello')], ['there', 'Hi']],
])('a message %s', (_, written, held, missing) => {
  expect(findMissing(written, held).map(({ body }) => body)).toEqual(missing)
})
