/*
 * Checks that toChatRows puts each day after its messages, even across a new year.
 */
import { toChatRows } from './toChatRows'

/**
 * Built from local parts, so the expected days hold in any time zone. Date counts months from 0.
 */
const at = (year: number, month: number, day: number, hour: number) => ({
  createdAt: new Date(year, month - 1, day, hour).toISOString(),
})

it('names each day once, behind its messages, by the clock of the device', () => {
  const [newYear, lateEvening, morning] = [at(2026, 1, 1, 0), at(2025, 12, 31, 23), at(2025, 12, 31, 8)]

  expect(toChatRows([newYear, lateEvening, morning])).toEqual([
    newYear,
    '2026-01-01',
    lateEvening,
    morning,
    '2025-12-31',
  ])
})
