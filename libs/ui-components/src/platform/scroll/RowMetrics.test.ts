/*
 * Checks measured and estimated row offsets, the search for a row by offset, and lengths kept by
 * key.
 */
import { RowMetrics } from './RowMetrics'

const makeRows = () => {
  const rows = new RowMetrics()
  rows.setRows(['a', 'b', 'c', 'd', 'e'])
  rows.measure(0, [100, 50])
  return rows
}

it('counts with measured rows, and with their average for the others', () => {
  const rows = makeRows()
  // Rows c to e count as 75, the average of 100 and 50: 150 + 75 = 225, and 150 + 3 × 75 = 375.
  expect([0, 1, 2, 3].map(index => rows.offsetOf(index))).toEqual([0, 100, 150, 225])
  expect(rows.total).toBe(375)

  rows.measure(2, [10])
  expect(rows.offsetOf(3)).toBe(160)
})

it.each([
  [-20, 0],
  [99, 0],
  [100, 1],
  [5000, 4],
])('finds the row at offset %d', (offset, index) => expect(makeRows().rowAt(offset)).toBe(index))

it('knows a measured row again when others are put in front of it', () => {
  const rows = makeRows()
  rows.setRows(['x', 'a', 'b'], 75)
  expect(rows.offsetOf(3) - rows.offsetOf(1)).toBe(150)
})
