import {
  getForegroundPermissionsAsync,
  type LocationPermissionResponse,
  type PermissionResponse,
  requestForegroundPermissionsAsync,
} from 'expo-location'
import { getPermissionsAsync, requestPermissionsAsync } from 'expo-notifications'
import { Linking } from 'react-native'

import type { Permission, Permissions, PermissionStatus } from './types'

/** On Android the member may allow a position that is off by streets: no door opens by it. */
const exactly = async (response: Promise<LocationPermissionResponse>): Promise<PermissionResponse> => {
  const { android, ...permission } = await response
  return { ...permission, granted: permission.granted && android?.accuracy !== 'coarse' }
}

const services: Record<Permission, Record<'check' | 'request', () => Promise<PermissionResponse>>> = {
  location: {
    check: () => exactly(getForegroundPermissionsAsync()),
    request: () => exactly(requestForegroundPermissionsAsync()),
  },
  notifications: { check: getPermissionsAsync, request: () => requestPermissionsAsync() },
}

const toStatus = ({ granted, canAskAgain }: PermissionResponse): PermissionStatus => {
  if (granted) return 'granted'
  return canAskAgain ? 'denied' : 'blocked'
}

export const permissions: Permissions = {
  check: async permission => toStatus(await services[permission].check()),
  request: async permission => toStatus(await services[permission].request()),
  openSettings: () => Linking.openSettings(),
}
