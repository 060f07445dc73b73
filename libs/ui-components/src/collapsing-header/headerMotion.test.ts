/*
 * Checks the header arithmetic on a page of stacked bars, at rest, on the way and past both ends.
 */
import { getHeaderTop, getHiddenShare } from './headerMotion'

// A host page: header 100, tab bar 50, sub-tabs 40 that stick at the top, day strip 60 that sticks below them.
const tabBar = { headerHeight: 50, topOffset: 100 }
const subTabs = { headerHeight: 40, topOffset: 150 }
/**
 * Each offset is the sum of the heights above it, here 100 + 50 + 40.
 */
const dayStrip = { headerHeight: 60, topOffset: 190 }

// At 900 the tab bar gives max(100 - 900, -50) = -50, just out of sight. The unmeasured bar gives
// min(0, max(-10, 40)) = 0.
it.each([
  ['tab bar at rest', tabBar, undefined, 0, 100],
  ['tab bar with the list pulled down', tabBar, undefined, -30, 100],
  ['tab bar on its way', tabBar, undefined, 120, -20],
  ['tab bar gone', tabBar, undefined, 900, -50],
  ['sub-tabs on their way', subTabs, 0, 100, 50],
  ['sub-tabs stuck at the top', subTabs, 0, 900, 0],
  ['day strip stuck below the sub-tabs', dayStrip, 40, 900, 40],
  ['sticking bar before the bars above it are measured', { headerHeight: 0, topOffset: 0 }, 40, 10, 0],
])('%s', (_, level, stickAt, scrolled, top) => {
  expect(getHeaderTop({ ...level, scrolled }, stickAt)).toBe(top)
})

// The tab bar has gone after 50 + 100 = 150, so 75 is half; an unmeasured header gives 0 instead
// of dividing by zero.
it.each([
  ['in place', tabBar, 0, 0],
  ['half gone', tabBar, 75, 0.5],
  ['with the list pulled down', tabBar, -15, -0.1],
  ['before it is measured', { headerHeight: 0, topOffset: 0 }, 20, 0],
])('share of the header that has gone: %s', (_, level, scrolled, share) => {
  expect(getHiddenShare({ ...level, scrolled })).toBe(share)
})
