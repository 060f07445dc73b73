/*
 * Formats one date in each language with the three patterns that localDates rearranges. In German,
 * for instance, 'MMM D' becomes 'D. MMM' and gives "3. Dez.".
 */
import dayjs from 'dayjs'

import './dates'
import { loadDateLocale } from './dateLocale'

it.each([
  ['en', 'Dec 3', 'Thu, 3 Dec', 'Thursday, 3 December 2026'],
  ['es', '3 dic', 'jue., 3 dic', 'jueves, 3 de diciembre de 2026'],
  ['fr', '3 déc.', 'jeu. 3 déc.', 'jeudi 3 décembre 2026'],
  ['it', '3 dic', 'gio 3 dic', 'giovedì 3 dicembre 2026'],
  ['de', '3. Dez.', 'Do., 3. Dez.', 'Donnerstag, 3. Dezember 2026'],
] as const)('dates read naturally in "%s"', async (language, monthDay, weekdayMonthDay, spoken) => {
  // Must finish first: dayjs keeps its current locale when asked for one that isn't loaded.
  await loadDateLocale(language)
  dayjs.locale(language)
  const date = dayjs('2026-12-03')

  expect(['MMM D', 'ddd, D MMM', 'dddd, D MMMM YYYY'].map(pattern => date.format(pattern))).toEqual([
    monthDay,
    weekdayMonthDay,
    spoken,
  ])
})
