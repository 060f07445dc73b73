/*
 * Checks which locations count as chosen, given the stored choice, the locations offered and the
 * home location. Undefined and an empty list differ: the first means no choice, the second that
 * the member cleared it.
 */
import { reviseLocationChoice } from './reviseLocationChoice'

const NORTH = 1
const SOUTH = 2
/**
 * Not among the offered ones, so it stands for a location that is gone.
 */
const CLOSED = 9
/**
 * The base for each case; undefined for offered or hasHomeLocations means not yet known, and the
 * stored choice then stays untouched.
 */
const host = { hasHomeLocations: true, offered: [NORTH, SOUTH], homeLocationId: SOUTH }

it.each([
  ['the home location at first', { ...host, chosen: undefined }, [SOUTH]],
  ['nothing without a home location', { ...host, chosen: undefined, homeLocationId: undefined }, undefined],
  ['no location once the member has cleared them', { ...host, chosen: [] }, []],
  ['what the member chose', { ...host, chosen: [SOUTH, NORTH] }, [SOUTH, NORTH]],
  ['what is left of it', { ...host, chosen: [CLOSED, NORTH] }, [NORTH]],
  ['nothing when none is left', { ...host, chosen: [CLOSED] }, undefined],
  [
    'what the member chose until the locations are known',
    { ...host, chosen: [CLOSED], offered: undefined },
    [CLOSED],
  ],
  ['nothing where there are no home locations', { ...host, hasHomeLocations: false, chosen: [] }, undefined],
  [
    'nothing, not even the home location, where they are switched off',
    { ...host, hasHomeLocations: false, chosen: undefined },
    undefined,
  ],
  [
    'what the member chose until the host is known',
    { ...host, hasHomeLocations: undefined, chosen: [NORTH] },
    [NORTH],
  ],
])('chooses %s', (_, args, locations) => {
  expect(reviseLocationChoice(args)).toEqual(locations)
})
