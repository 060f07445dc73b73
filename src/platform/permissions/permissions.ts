import {
  getForegroundPermissionsAsync,
  type PermissionResponse,
  requestForegroundPermissionsAsync,
} from 'expo-location'
import { getPermissionsAsync, requestPermissionsAsync } from 'expo-notifications'
import { Linking } from 'react-native'

import type { Permission, Permissions, PermissionStatus } from './types'

const services: Record<Permission, Record<'check' | 'request', () => Promise<PermissionResponse>>> = {
  location: { check: getForegroundPermissionsAsync, request: requestForegroundPermissionsAsync },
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
