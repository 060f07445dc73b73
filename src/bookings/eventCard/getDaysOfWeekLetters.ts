import dayjs from 'dayjs'

const DAYS_OF_WEEK = [0, 1, 2, 3, 4, 5, 6]

/** One letter for each weekday, Sunday first, in the language in force. */
export const getDaysOfWeekLetters = () =>
  DAYS_OF_WEEK.map(day => dayjs().day(day).format('dd').charAt(0).toUpperCase())
