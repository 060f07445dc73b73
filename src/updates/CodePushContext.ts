import { createContext, use } from 'react'

import type { InstallMode, LocalPackage, RemotePackage } from '@/platform/updates/types'

export type CodePushContextValue = {
  /** The package that the update service offers as newer; null when there is none, undefined while unknown. */
  remoteVersionMetadata: RemotePackage | null | undefined
  /** Null while the store's own bundle runs. */
  runningLocalVersionMetadata: LocalPackage | null | undefined
  latestLocalVersionMetadata: LocalPackage | null | undefined
  /** Asks the service now. An answer without data means that no newer version exists. */
  refetchRemoteVersionMetadata: () => Promise<{ data: RemotePackage | null | undefined }>
  /** A downloaded package waits for the next restart. */
  isPendingInstall: boolean
  isFetchLoading: boolean
  isFetchSuccess: boolean
  checkAndDownloadCodePush: () => Promise<void>
  /** Without a mode a mandatory package is installed at once, any other at the next restart. */
  installUpdate: (mode?: InstallMode) => Promise<void>
  isDownloadInProgress: boolean
  /** A download has failed since the app started; a later success changes nothing. */
  isDownloadError: boolean
  /** 0 to 1, of the running or the last download. */
  downloadProgress: number
}

export const CodePushContext = createContext<CodePushContextValue | undefined>(undefined)

export const useCodePushContext = () => {
  const value = use(CodePushContext)
  if (!value) throw new Error('useCodePushContext must be used within a CodePushContextProvider')
  return value
}
