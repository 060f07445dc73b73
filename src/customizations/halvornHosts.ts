/*
 * Replaces a region's single host with one entry per location, so that a corporate app can list
 * the places by name. Each entry is a copy of the region's host with its own name and logo. Most
 * keep the region's id, so ids in the result are not unique and can't serve as list keys alone.
 */
import { IS_CORPORATE_APP } from '@/config/whitelabel'
import type { PictureSource } from '@ui/platform/pictureTypes'

import { customerSettings } from './customerSettings'

type HostEntry = { id: number; name: string; profilePictureOverride?: PictureSource }
type HostLocationEntry = { id?: number; name: string; logo: PictureSource }

const arizonaLocations: HostLocationEntry[] = [
  { name: 'Belvant', logo: require('./logos/belvant.png') },
  { name: 'Corrimer', logo: require('./logos/corrimer.png') },
  { name: 'Dastelle', logo: require('./logos/dastelle.png') },
  { name: 'Evermoss', logo: require('./logos/evermoss.png') },
  { name: 'Galdrin', logo: require('./logos/galdrin.png') },
]

const californiaLocations: HostLocationEntry[] = [
  { name: 'Harrowind', logo: require('./logos/harrowind.png') },
]

// These two are hosts of their own on the server; the others share their region's host.
const artificialLocations: HostLocationEntry[] = [
  {
    id: customerSettings.teacherTrainingHostId,
    name: 'Teacher Training',
    logo: require('./logos/teacher-training.png'),
  },
  {
    id: customerSettings.videoOnDemandHostId,
    name: 'Video On-Demand',
    logo: require('./logos/video-on-demand.png'),
  },
]

/**
 * Fields beyond those named here carry over from the region's host. A location without an id takes
 * the region's: "Belvant" under host 7 becomes 7, while Teacher Training keeps its 71.
 */
const toHostCopy =
  <H extends HostEntry>(host: H) =>
  ({ id, name, logo }: HostLocationEntry): H => ({
    ...host,
    id: id ?? host.id,
    name,
    profilePictureOverride: logo,
  })

/**
 * Ignores case; equal names give 0 and so keep their order.
 */
const compareByName = (a: HostEntry, b: HostEntry) => {
  const [first, second] = [a.name.toLowerCase(), b.name.toLowerCase()]
  return first < second ? -1 : first > second ? 1 : 0
}

/**
 * The region's own entry goes, its locations are sorted in among the other hosts, and the
 * artificial ones follow unsorted. The given array is left unchanged, since `filter` makes a new
 * one to sort.
 */
const expandRegion = <H extends HostEntry>(hosts: H[], region: H, locations: HostLocationEntry[]) => [
  ...[...hosts.filter(host => host.id !== region.id), ...locations.map(toHostCopy(region))].sort(
    compareByName,
  ),
  ...artificialLocations.map(toHostCopy(region)),
]

/** One customer's region is a single host on the server; its members look for the locations by name. */
export const halvornHostsTransformation = <H extends HostEntry>(hosts: H[]): H[] => {
  if (!IS_CORPORATE_APP) return hosts

  // Arizona is tried first, and only one region is expanded: with both present, California stays
  // an ordinary host. An unset id is undefined and finds no host.
  const arizona = hosts.find(host => host.id === customerSettings.halvornArizonaHostId)
  if (arizona) return expandRegion(hosts, arizona, arizonaLocations)

  const california = hosts.find(host => host.id === customerSettings.halvornCaliforniaHostId)
  return california ? expandRegion(hosts, california, californiaLocations) : hosts
}
