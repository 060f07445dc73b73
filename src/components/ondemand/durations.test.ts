/*
 * Runs both formatters on the same seconds, at the edges where minutes and hours begin: the course
 * text drops units that are zero, the video timestamp keeps them.
 */
import { formatDurationMinimal, formatVideoTimestamp } from './durations'

it.each([
  [0, '0s', '00:00'],
  [59, '59s', '00:59'],
  [60, '1m', '01:00'],
  [3600, '1h', '01:00:00'],
  [3725, '1h 2m 5s', '01:02:05'],
  [360_000, '100h', '100:00:00'],
])('%d seconds are %s on a course and %s on a video', (seconds, duration, timestamp) => {
  expect(formatDurationMinimal(seconds)).toBe(duration)
  expect(formatVideoTimestamp(seconds)).toBe(timestamp)
})
