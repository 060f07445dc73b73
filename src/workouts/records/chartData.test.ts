/*
 * Checks the pure helpers of the chart: shortened numbers, the placing of scores on days, and the
 * ticks of the value scale.
 */
import { formatAbbreviatedNumber, getChartDays, getChartPoints, getValueTicks } from './chartData'

it.each([
  [0, '0'],
  [12.2, '13'],
  [-3.5, '-3'],
  [-0.2, '0'],
  [999.2, '1k'],
  [1234.5, '1.24k'],
  [1500, '1.5k'],
  [123_456, '123k'],
  [999_999, '1000k'],
  [1_234_567, '1.23M'],
  [1e12, '1000B'],
  [-12_345, '-12.3k'],
])('shortens %d to %s', (value, text) => {
  expect(formatAbbreviatedNumber(value)).toBe(text)
})

it('puts the later of two scores on its local day and leaves older ones out', () => {
  // Months count from 0, so this is noon on 7 March and the seven days start on 1 March. Day 0 is
  // the last of February, just outside.
  const now = new Date(2024, 2, 7, 12)
  const scoreOn = (day: number, hour: number, primaryValue: number) => ({
    date: new Date(2024, 2, day, hour).toISOString(),
    primaryValue,
    primaryScoringUnit: null,
  })
  const points = getChartPoints(
    [scoreOn(6, 1, 40), scoreOn(6, 23, 50), scoreOn(0, 9, 60)],
    getChartDays(7, now),
  )

  expect(points.map(({ primaryValue }) => primaryValue)).toEqual([null, null, null, null, null, 50, null])
})

it.each([
  [[], [0, 10, 20, 30, 40, 50]],
  [
    [40, 62.5],
    [40, 45, 50, 55, 60, 65],
  ],
  [[0], [0, 1]],
  [
    [5, 5.6],
    [5, 6],
  ],
])('draws %j between round values', (values, ticks) => {
  expect(getValueTicks(values)).toEqual(ticks)
})
