import codePush from '@code-push-next/react-native-code-push'
import {
  applicationId,
  applicationName,
  nativeApplicationVersion,
  nativeBuildVersion,
} from 'expo-application'

import type { AppInfo } from './types'

const readRunningBuild = async () => {
  const releaseBuild = nativeBuildVersion ?? '0'
  try {
    const runningUpdate = await codePush.getUpdateMetadata()
    return runningUpdate?.label ?? releaseBuild
  } catch {
    // Every request asks: one without the update's label beats none at all.
    return releaseBuild
  }
}

// What runs stays the same until the app restarts.
let runningBuild: Promise<string> | undefined

export const appInfo: AppInfo = {
  name: applicationName ?? '',
  applicationId: applicationId ?? '',
  version: nativeApplicationVersion ?? '',
  readBuild: () => (runningBuild ??= readRunningBuild()),
}
