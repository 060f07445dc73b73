/*
 * Checks the order in which getShownHost picks a name, from the tapped one down to the server's,
 * and that originalName stays the server's throughout.
 */
import { getShownHost } from './getShownHost'

/**
 * Its id matches the configured host's, so "Configured" applies unless a case passes an empty
 * configuredHosts.
 */
const host = { id: 7, name: 'Server', profileImage: '', industry: { name: 'Yoga' } }
const configuredHosts = [{ id: 7, name: 'Configured' }]

it.each([
  ['the name that the member tapped', { nameOverride: 'Tapped', franchiseName: 'Franchise' }, 'Tapped'],
  ['else the franchise name', { franchiseName: 'Franchise' }, 'Franchise'],
  ['else the configured name, also for an empty franchise name', { franchiseName: '' }, 'Configured'],
  ['else the server name', { franchiseName: null, configuredHosts: [] }, 'Server'],
])('a host goes by %s', (_, { franchiseName, ...options }, name) => {
  const shown = getShownHost({ host: { ...host, franchiseName }, configuredHosts, ...options })

  expect(shown).toMatchObject({ name, originalName: 'Server' })
})
