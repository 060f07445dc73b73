/*
 * Takes the app's details from environment variables, empty where unset, and the build from the
 * running update's label.
 */
import { updates } from '../updates/updates'
import type { AppInfo } from './types'

export const appInfo: AppInfo = {
  name: process.env.EXPO_PUBLIC_APP_NAME ?? '',
  applicationId: process.env.EXPO_PUBLIC_APPLICATION_ID ?? '',
  version: process.env.EXPO_PUBLIC_APP_VERSION ?? '',
  readBuild: async () => (await updates.readRunningPackage())?.label ?? '0',
}
