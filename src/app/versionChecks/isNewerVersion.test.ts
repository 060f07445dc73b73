import { isNewerVersion } from './isNewerVersion'

it.each([
  ['1.10.0', '1.9.9', true],
  ['1.9.9', '1.9.9', false],
  // Two numbers are no full version.
  ['2.0', '1.9.9', false],
])('%s is newer than %s: %s', (version, installed, isNewer) => {
  expect(isNewerVersion(version, installed)).toBe(isNewer)
})
