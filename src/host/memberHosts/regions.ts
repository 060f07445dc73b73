import type { Host, HostRegion } from '@/api/records/hosts'

/** The pseudo-region of corporate hosts without one. */
export const NO_REGION = -1

const regionIdOf = (host: Host) => host.region?.id ?? NO_REGION

export const selectRegionHosts = (hosts: Host[], regionId: number) =>
  hosts.filter(host => regionIdOf(host) === regionId)

/** The regions to choose from, in the order of the hosts; null when no host has one. */
export const listRegions = (hosts: Host[], noRegionName: string): HostRegion[] | null => {
  const regions = new Map<number, HostRegion>()
  for (const { region } of hosts) if (region && !regions.has(region.id)) regions.set(region.id, region)
  if (regions.size === 0) return null

  const hasHostsOutside = hosts.some(host => !host.region)
  return [...regions.values(), ...(hasHostsOutside ? [{ id: NO_REGION, name: noRegionName }] : [])]
}
