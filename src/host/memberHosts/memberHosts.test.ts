/*
 * Checks the pure helpers behind the host list: order and selection of hosts, the choice of name,
 * and the list of regions.
 */
import type { Host } from '@/api/records/hosts'

import { joinHosts, selectFollowedHosts, withDisplayName } from './editionHosts'
import { listRegions, NO_REGION } from './regions'

const makeHost = (id: number, fields: Partial<Host> = {}): Host => ({
  id,
  name: `Host ${id}`,
  profileImage: '',
  industry: { name: 'Yoga' },
  ...fields,
})

const [a, b, c, d] = [makeHost(1), makeHost(2), makeHost(3), makeHost(4)]

it('puts the followed hosts of a branded app first and drops those it does not offer', () => {
  // Host 4 is followed but not offered, so only 3 is left; joining then adds 1 and 2 in the
  // edition's order, without repeating 3.
  const followed = selectFollowedHosts([c, d], [a, b, c], false)

  expect(joinHosts(followed, [a, b, c])).toEqual([c, a, b])
})

it('offers a generic app exactly the followed hosts', () => {
  expect(joinHosts(selectFollowedHosts([d, a], [], true), [])).toEqual([d, a])
})

it.each([
  ['the franchise name', { franchiseName: 'Lagoon North' }, 'Lagoon North'],
  ['else the configured name', { franchiseName: null }, 'Configured'],
])('shows %s of a branded host', (_, fields, name) => {
  // A null franchise name falls through to the configured name with the same id, and the server's
  // name is kept in originalName.
  expect(withDisplayName(makeHost(7, fields), [{ id: 7, name: 'Configured' }])).toMatchObject({
    name,
    originalName: 'Host 7',
  })
})

it('lists each corporate region once, and the hosts without one as "Other" at the end', () => {
  const north = { id: 1, name: 'North' }
  const south = { id: 2, name: 'South' }
  const hosts = [
    makeHost(1, { region: north }),
    makeHost(2),
    makeHost(3, { region: south }),
    makeHost(4, { region: north }),
  ]

  // Hosts 1 and 4 share a region that appears once, where it was first met; host 2 alone brings in
  // the extra entry.
  expect(listRegions(hosts, 'Other')).toEqual([north, south, { id: NO_REGION, name: 'Other' }])
  expect(listRegions([makeHost(5)], 'Other')).toBeNull()
})
