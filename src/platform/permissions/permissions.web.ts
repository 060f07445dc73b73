import type { Permissions, PermissionStatus } from './types'

const STATUSES: Record<PermissionState, PermissionStatus> = {
  granted: 'granted',
  prompt: 'denied',
  denied: 'blocked',
}

const checkLocation = async () => {
  const { state } = await navigator.permissions.query({ name: 'geolocation' })
  return STATUSES[state]
}

export const permissions: Permissions = {
  check: checkLocation,
  // A browser asks when a page first wants the position. What becomes of that position doesn't matter here.
  request: () =>
    new Promise(resolve => {
      const answer = () => resolve(checkLocation())
      navigator.geolocation.getCurrentPosition(answer, answer, { maximumAge: Infinity })
    }),
  // A page can't open the browser's settings: they are beside its address.
  openSettings: () => Promise.resolve(),
}
