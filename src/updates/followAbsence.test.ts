/*
 * Plays changes of the app state and passing time to followAbsence, with five seconds as the
 * absence that counts. The mocked listener hands its callback to changeState. Time moves in two
 * ways: `wait` runs the timers that fall due, while `sleep` moves only the clock, as on a phone
 * that has stopped them.
 */
import { AppState, type AppStateStatus } from 'react-native'

import { followAbsence } from './followAbsence'

const SECOND = 1000

let changeState: (state: AppStateStatus) => void

beforeEach(() => {
  jest.useFakeTimers()
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, handle) => {
    changeState = handle as typeof changeState
    return { remove: () => {} }
  })
})
afterEach(() => jest.useRealTimers())

const wait = (seconds: number) => jest.advanceTimersByTime(seconds * SECOND)
/** Time goes by, but no timer runs. */
const sleep = (seconds: number) => jest.setSystemTime(Date.now() + seconds * SECOND)

// In "asleep" the timer is due at 5 s but runs at 65 s by the clock. That is more than a second
// late, so it makes no call. The return after it finds 65 s of absence, and the call follows half
// a second later.
it.each<[string, number, () => void]>([
  ['a minute under the notification centre', 0, () => (changeState('inactive'), wait(60))],
  ['four seconds away', 0, () => (changeState('background'), wait(4), changeState('active'), wait(60))],
  ['five seconds away', 1, () => (changeState('background'), wait(5))],
  [
    'five seconds away, and back',
    1,
    () => (changeState('background'), wait(5), changeState('active'), wait(60)),
  ],
  ['asleep', 0, () => (changeState('background'), sleep(60), wait(5))],
  [
    'back on a phone that slept',
    1,
    () => (changeState('background'), sleep(60), wait(5), changeState('active'), wait(1)),
  ],
  [
    'back for a moment',
    0,
    () => (changeState('background'), sleep(60), changeState('active'), changeState('background'), wait(4)),
  ],
])('%s: calls back %i times', (_, calls, live) => {
  const handleAbsence = jest.fn()
  const stop = followAbsence(5 * SECOND, handleAbsence)
  live()
  expect(handleAbsence).toHaveBeenCalledTimes(calls)
  stop()
})

it('leaves alone a member whom a link has led on', () => {
  const handleAbsence = jest.fn()
  const stop = followAbsence(5 * SECOND, handleAbsence)
  changeState('background')
  sleep(60)
  changeState('active')
  // Stops within the half second that a return leaves to links, which clears the timer before it
  // can call back.
  stop()
  wait(60)
  expect(handleAbsence).not.toHaveBeenCalled()
})
