/*
 * Reads and requests permissions through Expo and reduces each answer to one of three statuses. A
 * permission's name picks its pair of calls from a table, and both results pass through the same
 * mapping, so check and request can't disagree about what an answer means.
 */
import {
  getForegroundPermissionsAsync,
  type LocationPermissionResponse,
  type PermissionResponse,
  requestForegroundPermissionsAsync,
} from 'expo-location'
import { getPermissionsAsync, requestPermissionsAsync } from 'expo-notifications'
import { Linking } from 'react-native'

import type { Permission, Permissions, PermissionStatus } from './types'

/** Members may allow a position that is off by streets. Its exactness is changed in the system's settings. */
const exactly = async (response: Promise<LocationPermissionResponse>): Promise<PermissionResponse> => {
  const { android, ios, ...permission } = await response
  const isApproximate = permission.granted && (android?.accuracy === 'coarse' || ios?.accuracy === 'reduced')
  // With `canAskAgain: false` as well, `toStatus` turns an approximate position into 'blocked': at
  // coarse accuracy 'location' is 'granted' while 'exact-location' is 'blocked'.
  return isApproximate ? { ...permission, granted: false, canAskAgain: false } : permission
}

const services: Record<Permission, Record<'check' | 'request', () => Promise<PermissionResponse>>> = {
  location: { check: getForegroundPermissionsAsync, request: requestForegroundPermissionsAsync },
  'exact-location': {
    check: () => exactly(getForegroundPermissionsAsync()),
    request: () => exactly(requestForegroundPermissionsAsync()),
  },
  notifications: { check: getPermissionsAsync, request: () => requestPermissionsAsync() },
}

const toStatus = ({ granted, canAskAgain }: PermissionResponse): PermissionStatus => {
  // Tested first, so `canAskAgain` matters only when the permission isn't granted.
  if (granted) return 'granted'
  return canAskAgain ? 'denied' : 'blocked'
}

export const permissions: Permissions = {
  check: async permission => toStatus(await services[permission].check()),
  request: async permission => toStatus(await services[permission].request()),
  openSettings: () => Linking.openSettings(),
}
