/*
 * Compares what the update service offers with what the device holds, and fetches a newer package
 * without being asked. An effect calls checkAndDownloadCodePush when the app becomes active or the
 * answers change; that hands the offer to downloadAndInstall, which installs it for the next
 * restart and reads the local packages again. The answers and the state of the download reach the
 * children through the context.
 */
import { type PropsWithChildren, useEffect, useEffectEvent, useRef, useState } from 'react'

import { analytics } from '@/platform/analytics/analytics'
import { MixpanelEvent } from '@/platform/analytics/mixpanelEvents'
import { errorReporting } from '@/platform/error-reporting/errorReporting'
import type { InstallMode, RemotePackage } from '@/platform/updates/types'
import { updates } from '@/platform/updates/updates'

import { CodePushContext } from './CodePushContext'
import { useIsAppActive } from './useIsAppActive'
import { useUpdatePackages } from './useUpdatePackages'

const noteFailure = (failure: unknown) => {
  if (failure instanceof Error)
    errorReporting.addBreadcrumb({ category: 'api', level: 'warning', message: failure.message })
}

/** Keeps the app's scripts up to date. Shows nothing until the service has told what is on the device. */
export function CodePushContextProvider({ children }: PropsWithChildren) {
  const isActive = useIsAppActive()
  const { remote, running, latest, refetchLocal } = useUpdatePackages()
  const queries = [remote, running, latest]
  // One answer is enough to show the app, but a download needs all three.
  const isFetchSuccess = queries.some(({ isSuccess }) => isSuccess)
  const hasAllAnswers = queries.every(({ isSuccess }) => isSuccess)

  // A ref, because it holds from the moment it is set. The state beside it changes only with the
  // next render, and two calls before that would both start a download.
  const isDownloading = useRef(false)
  const [isDownloadInProgress, setIsDownloadInProgress] = useState(false)
  const [isDownloadError, setIsDownloadError] = useState(false)
  const [downloadProgress, setDownloadProgress] = useState(0)

  const downloadAndInstall = async (offered: RemotePackage) => {
    setIsDownloadInProgress(true)
    try {
      const downloaded = await offered.download(({ receivedBytes, totalBytes }) =>
        setDownloadProgress(receivedBytes / totalBytes),
      )
      // Even a mandatory package only waits from here on; the restart that runs it is asked for
      // elsewhere.
      await downloaded.install('next-restart')
      // Only then is it over: the app must not show for a moment between the download and the restart.
      await refetchLocal()
    } catch (failure) {
      setIsDownloadError(true)
      setDownloadProgress(0)
      noteFailure(failure)
    }
    setIsDownloadInProgress(false)
  }

  const checkAndDownloadCodePush = async () => {
    const offered = remote.data
    const held = latest.data
    // Null for `held` is an answer too: the device has no package, so whatever is offered counts
    // as new. With "a" held and "b" offered the download starts; once the local packages are read
    // again "b" is held, and the next call ends here.
    if (!hasAllAnswers || !offered || offered.packageHash === held?.packageHash) return
    if (isDownloading.current) return

    isDownloading.current = true
    await downloadAndInstall(offered)
    isDownloading.current = false

    analytics.trackMixpanelEvent(MixpanelEvent.APP_UPDATED_CODEPUSH, {
      isMandatory: offered.isMandatory,
      localVersion: held?.label,
      remoteVersion: offered.label,
    })
  }

  const keepUpToDate = useEffectEvent(() => void checkAndDownloadCodePush())
  const heldHash = latest.data?.packageHash
  // The time of the remote answer changes even when the same package is offered again, so a failed
  // download gets another try after the next check, or when the member returns to the app.
  useEffect(() => {
    if (isActive) keepUpToDate()
  }, [isActive, hasAllAnswers, remote.dataUpdatedAt, heldHash])

  const installUpdate = async (mode?: InstallMode) => {
    const chosenMode = mode ?? (latest.data?.isMandatory ? 'immediate' : 'next-restart')
    await latest.data?.install(chosenMode)
    if (chosenMode === 'immediate') updates.restartIfPending()
  }

  // A service that can't even read the device must not keep the member out.
  const isServiceBroken = running.isError && latest.isError
  // Once true it stays true: a query whose refetch fails is no longer a success, and without this
  // the whole app would unmount and lose its state.
  const [isShown, setIsShown] = useState(false)
  if (!isShown && (isFetchSuccess || isServiceBroken)) setIsShown(true)
  if (!isShown) return null

  return (
    <CodePushContext
      value={{
        remoteVersionMetadata: remote.data,
        runningLocalVersionMetadata: running.data,
        latestLocalVersionMetadata: latest.data,
        refetchRemoteVersionMetadata: remote.refetch,
        isPendingInstall: latest.data?.isPending ?? false,
        isFetchLoading: queries.some(({ isLoading }) => isLoading),
        isFetchSuccess,
        checkAndDownloadCodePush,
        installUpdate,
        isDownloadInProgress,
        isDownloadError,
        downloadProgress,
      }}
    >
      {children}
    </CodePushContext>
  )
}
