/*
 * Holds the fixed list of places where sessions happen, with address, position and the host each
 * one belongs to. Other code names a place by its id in PLACE, as the payment accounts do for one
 * Ironline place. placesOf picks the places of one host, and toHostLocation cuts a place down to
 * the short record for host data.
 */
import type { HostLocation } from '@/api/records/hosts'
import type { SessionLocationInfo } from '@/api/records/sessions'

import { HOST } from './hosts'

/**
 * The session's location record plus its owner. toHostLocation leaves hostId out of what it
 * returns.
 */
type Place = SessionLocationInfo & {
  /** Nobody's, where a host is only a guest. */
  hostId: number | null
}

/**
 * Each id here has exactly one entry in PLACES. A new key needs an entry there too, since nothing
 * in the types demands one.
 */
export const PLACE = {
  HARBOUR_QUAY: 101,
  HARBOUR_LOFT: 102,
  IRONLINE_DUMBO: 201,
  IRONLINE_GOWANUS: 202,
  KLANGWERK: 301,
  STILLWATER_MANLY: 401,
  STILLWATER_NEWTOWN: 402,
  WILDTHORN: 501,
  RED_GATE: 601,
  FARMHOUSE: 901,
} as const

/**
 * The tuples go by position: street, postcode, city, country, then latitude before longitude.
 * Swapped values of the same type still compile, so check the order by hand.
 */
const place = (
  id: number,
  hostId: number | null,
  locationName: string,
  [address, zipCode, city, country]: [string, string, string, string],
  [latitude, longitude]: [number, number],
): Place => ({
  id,
  hostId,
  locationName,
  address,
  zipCode,
  city,
  country,
  gpsLocation: { latitude, longitude },
})

/**
 * Southern latitudes and western longitudes are negative: Manly is at -33.7982, and Brooklyn at a
 * longitude of -73.9909.
 */
export const PLACES: Place[] = [
  place(
    PLACE.HARBOUR_QUAY,
    HOST.HARBOUR_YOGA,
    'Quayside Studio',
    ['14 Wharf Street', 'SE8 3BL', 'London', 'United Kingdom'],
    [51.4859, -0.0277],
  ),
  place(
    PLACE.HARBOUR_LOFT,
    HOST.HARBOUR_YOGA,
    'The Loft',
    ['3 Sailmaker Yard', 'SE10 9GB', 'London', 'United Kingdom'],
    [51.4826, -0.0077],
  ),
  place(
    PLACE.IRONLINE_DUMBO,
    HOST.IRONLINE,
    'Ironline Dumbo',
    ['58 Water Street', '11201', 'Brooklyn', 'United States'],
    [40.7033, -73.9909],
  ),
  place(
    PLACE.IRONLINE_GOWANUS,
    HOST.IRONLINE,
    'Ironline Gowanus',
    ['210 Third Avenue', '11217', 'Brooklyn', 'United States'],
    [40.6789, -73.9851],
  ),
  place(
    PLACE.KLANGWERK,
    HOST.KLANGWERK,
    'Haus am Kanal',
    ['Maybachufer 21', '12047', 'Berlin', 'Germany'],
    [52.4943, 13.4265],
  ),
  place(
    PLACE.STILLWATER_MANLY,
    HOST.STILLWATER,
    'Manly Rooms',
    ['7 Belgrave Street', '2095', 'Manly', 'Australia'],
    [-33.7982, 151.2846],
  ),
  place(
    PLACE.STILLWATER_NEWTOWN,
    HOST.STILLWATER,
    'Newtown Rooms',
    ['188 King Street', '2042', 'Newtown', 'Australia'],
    [-33.8963, 151.1794],
  ),
  place(
    PLACE.WILDTHORN,
    HOST.WILDTHORN,
    'Casco Viejo Workshop',
    ['Calle 8a Este 12', '0843', 'Panama City', 'Panama'],
    [8.9525, -79.5347],
  ),
  place(
    PLACE.RED_GATE,
    HOST.RED_GATE,
    'Red Gate Dojo',
    ['415 Dupont Street', 'M5R 1W2', 'Toronto', 'Canada'],
    [43.6716, -79.4118],
  ),
  place(
    PLACE.FARMHOUSE,
    null,
    'Farmhouse, Cornwall',
    ['Zennor Head Lane', 'TR26 3BY', 'St Ives', 'United Kingdom'],
    [50.1964, -5.5672],
  ),
]

/**
 * A numeric id never equals null, so the farmhouse is in no host's list, though it can still be
 * found by its id in PLACES. A host without places gets an empty list.
 */
export const placesOf = (hostId: number) => PLACES.filter(place => place.hostId === hostId)

/**
 * The name moves from `locationName` to `location`; address and position are dropped.
 */
export const toHostLocation = ({ id, locationName }: Place): HostLocation => ({ id, location: locationName })
