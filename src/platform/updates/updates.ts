/*
 * Backs the app's update interface with the CodePush service. Packages from the service are
 * wrapped on their way out, so that install and download take and return the app's own types,
 * while a missing package becomes null.
 */
import codePush, {
  type LocalPackage as ServiceLocalPackage,
  type RemotePackage as ServiceRemotePackage,
} from '@code-push-next/react-native-code-push'

import type { LocalPackage, RemotePackage, Updates } from './types'

const toLocalPackage = (local: ServiceLocalPackage): LocalPackage => ({
  ...local,
  // It stands after the spread and so replaces the service's own install, which it still calls
  // through `local`.
  install: mode =>
    local.install(
      mode === 'immediate' ? codePush.InstallMode.IMMEDIATE : codePush.InstallMode.ON_NEXT_RESTART,
    ),
})

const toRemotePackage = (remote: ServiceRemotePackage): RemotePackage => ({
  ...remote,
  download: async onProgress => toLocalPackage(await remote.download(onProgress)),
})

export const updates: Updates = {
  wrapRoot: root => codePush({ checkFrequency: codePush.CheckFrequency.MANUAL })(root),
  checkForUpdate: async () => {
    const remote = await codePush.checkForUpdate()
    return remote ? toRemotePackage(remote) : null
  },
  readRunningPackage: async () => {
    const running = await codePush.getUpdateMetadata(codePush.UpdateState.RUNNING)
    return running ? toLocalPackage(running) : null
  },
  readLatestPackage: async () => {
    const latest = await codePush.getUpdateMetadata(codePush.UpdateState.LATEST)
    return latest ? toLocalPackage(latest) : null
  },
  // With true the app restarts only if an installed update is waiting; otherwise the call does
  // nothing.
  restartIfPending: () => codePush.restartApp(true),
  confirmStart: async () => {
    await codePush.notifyAppReady()
  },
}
