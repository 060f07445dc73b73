import type { ComponentType } from 'react'

/** A script bundle that comes over the air, on top of the store release. */
export type UpdatePackage = {
  label: string
  /** Two packages with the same hash are the same update. */
  packageHash: string
  isMandatory: boolean
  /** It's installed and runs after the next restart. */
  isPending: boolean
  /** It ran on this device before and broke down: the service went back to the bundle before it. */
  failedInstall: boolean
}

export type InstallMode = 'next-restart' | 'immediate'

export type LocalPackage = UpdatePackage & { install: (mode: InstallMode) => Promise<void> }

export type DownloadProgress = { receivedBytes: number; totalBytes: number }

export type RemotePackage = UpdatePackage & {
  download: (onProgress: (progress: DownloadProgress) => void) => Promise<LocalPackage>
}

export type Updates = {
  /** Tells the service that the bundle starts. It never checks for updates by itself. */
  wrapRoot: <Props extends object>(root: ComponentType<Props>) => ComponentType<Props>
  /** What the service offers as newer than what the app holds. */
  checkForUpdate: () => Promise<RemotePackage | null>
  /** Null while the store's own bundle runs. */
  readRunningPackage: () => Promise<LocalPackage | null>
  /** The newest one on the device, pending or running. */
  readLatestPackage: () => Promise<LocalPackage | null>
  restartIfPending: () => void
  /** The root does so when it renders: a bundle that ends without it counts as broken and is taken back. */
  confirmStart: () => Promise<void>
}
