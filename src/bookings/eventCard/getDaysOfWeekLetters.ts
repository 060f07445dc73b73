import dayjs from 'dayjs'

import '@/i18n/dates'

const DAYS_OF_WEEK = [0, 1, 2, 3, 4, 5, 6]

/** Each weekday's name and letter, from the first of the week in the language in force. Day 0 is Sunday. */
export const getDaysOfWeekLetters = () =>
  DAYS_OF_WEEK.map(index => {
    const date = dayjs().weekday(index)
    return { day: date.day(), name: date.format('dddd'), letter: date.format('dd').charAt(0).toUpperCase() }
  })
