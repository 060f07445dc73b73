/*
 * Checks that the week starts on Sunday in English and on Monday in German, while Sunday keeps the
 * number 0.
 */
import dayjs from 'dayjs'

import { loadDateLocale } from '@/i18n/dateLocale'

import { getDaysOfWeekLetters } from './getDaysOfWeekLetters'

// The locale is global to dayjs, so it is put back afterwards.
afterAll(() => dayjs.locale('en'))

it.each([
  ['en', 'S0 M1 T2 W3 T4 F5 S6'],
  ['de', 'M1 D2 M3 D4 F5 S6 S0'],
] as const)('the week in "%s" is %s', async (language, week) => {
  // Has to be loaded first: dayjs ignores a locale that it doesn't know.
  await loadDateLocale(language)
  dayjs.locale(language)
  expect(
    getDaysOfWeekLetters()
      .map(({ letter, day }) => `${letter}${day}`)
      .join(' '),
  ).toBe(week)
})
