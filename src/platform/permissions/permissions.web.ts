import { simulated } from '../simulation'
import type { Permission, Permissions, PermissionStatus } from './types'

const STATUSES: Record<PermissionState, PermissionStatus> = {
  granted: 'granted',
  prompt: 'denied',
  denied: 'blocked',
}

const checkLocation = async () => {
  const { state } = await navigator.permissions.query({ name: 'geolocation' })
  return STATUSES[state]
}

// A browser asks when a page first wants the position. What becomes of that position doesn't matter here.
const requestLocation = () =>
  new Promise<PermissionStatus>(resolve => {
    const answer = () => resolve(checkLocation())
    navigator.geolocation.getCurrentPosition(answer, answer, { maximumAge: Infinity })
  })

let areNotificationsAskedFor = false

const checkNotifications = async () => {
  const { permission, answer } = simulated('push')
  return permission === 'denied' && areNotificationsAskedFor ? answer : permission
}

const requestNotifications = () => {
  areNotificationsAskedFor = true
  return checkNotifications()
}

const services: Record<Permission, Record<'check' | 'request', () => Promise<PermissionStatus>>> = {
  location: { check: checkLocation, request: requestLocation },
  // A browser doesn't tell how exact its position may be.
  'exact-location': { check: checkLocation, request: requestLocation },
  notifications: { check: checkNotifications, request: requestNotifications },
}

export const permissions: Permissions = {
  check: permission => services[permission].check(),
  request: permission => services[permission].request(),
  // A page can't open the browser's settings: they are beside its address.
  openSettings: () => Promise.resolve(),
}
