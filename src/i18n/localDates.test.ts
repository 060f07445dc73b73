import dayjs from 'dayjs'

import './dates'
import { loadDateLocale } from './dateLocale'

it.each([
  ['en', 'Dec 3', 'Thu, 3 Dec'],
  ['es', '3 dic', 'jue., 3 dic'],
  ['fr', '3 déc.', 'jeu. 3 déc.'],
  ['it', '3 dic', 'gio 3 dic'],
  ['de', '3. Dez.', 'Do., 3. Dez.'],
] as const)('short dates read naturally in "%s"', async (language, monthDay, weekdayMonthDay) => {
  await loadDateLocale(language)
  dayjs.locale(language)
  const date = dayjs('2026-12-03')

  expect([date.format('MMM D'), date.format('ddd, D MMM')]).toEqual([monthDay, weekdayMonthDay])
})
