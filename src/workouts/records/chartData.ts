import dayjs from 'dayjs'

import type { ScoresChart } from '@/api/records/workouts'
import { formatNumber } from '@/i18n/formatNumber'

/** Local midnight, in milliseconds. */
type Day = number

type ChartPoint = { date: Day; primaryValue: number | null }

const toDay = (date: string | Date): Day => dayjs(date).startOf('day').valueOf()

/** The last days up to today, the oldest first. */
export const getChartDays = (period: number, now = new Date()): Day[] =>
  Array.from({ length: period }, (_, index) =>
    dayjs(now)
      .startOf('day')
      .subtract(period - 1 - index, 'day')
      .valueOf(),
  )

/** One point for each day. Of two scores on a day the later in the list counts. */
export const getChartPoints = (items: ScoresChart['items'], days: Day[]): ChartPoint[] => {
  const values = new Map(items.map(({ date, primaryValue }) => [toDay(date), primaryValue]))
  return days.map(date => ({ date, primaryValue: values.get(date) ?? null }))
}

const ABOUT_TICKS = 7

/** The days that are named below the chart. */
export const getChartTicks = (period: number, days: Day[]) => {
  if (period <= 7) return days
  if (period >= 180) return days.filter(day => dayjs(day).date() === 1)
  const step = Math.ceil(days.length / ABOUT_TICKS)
  return days.filter((_, index) => index % step === Math.floor(step / 2))
}

/** Whole values from the lowest to the highest, a few of them: their names show no fractions. */
export const getValueTicks = (values: number[]) => {
  if (values.length === 0) return [0, 10, 20, 30, 40, 50]
  const lowest = Math.min(...values)
  const highest = Math.max(...values)
  const span = highest - lowest || Math.abs(highest) || 1
  const magnitude = 10 ** Math.floor(Math.log10(span / 4))
  const factor = [1, 2, 5, 10].find(candidate => span / (candidate * magnitude) <= 5) ?? 10
  const step = Math.max(1, factor * magnitude)
  const first = Math.floor(lowest / step)
  const last = Math.max(Math.ceil(highest / step), first + 1)
  return Array.from({ length: last - first + 1 }, (_, index) =>
    Number(((first + index) * step).toPrecision(12)),
  )
}

const SUFFIXES = ['', 'k', 'M', 'B', 'T']

/** Fits beside a chart: 1234 is "1.24k". Fractions count as a whole. */
export const formatAbbreviatedNumber = (value: number) => {
  const whole = Math.abs(Math.ceil(value))
  const sign = Math.sign(value)
  if (whole < 1000) return String(sign * whole || 0)

  const digits = String(whole).length
  const tier = Math.min(Math.floor(digits / (10 / 3)), SUFFIXES.length - 1)
  const scaled = whole / 1000 ** tier
  const decimals = Math.max(0, 3 - String(Math.floor(scaled)).length)
  const rounded = Math.round(scaled * 10 ** decimals) / 10 ** decimals
  return `${formatNumber(sign * rounded)}${SUFFIXES[tier]}`
}
