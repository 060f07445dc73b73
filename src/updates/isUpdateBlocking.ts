import type { CodePushContextValue } from './CodePushContext'

type UpdateState = Pick<
  CodePushContextValue,
  | 'remoteVersionMetadata'
  | 'runningLocalVersionMetadata'
  | 'latestLocalVersionMetadata'
  | 'isDownloadInProgress'
  | 'isDownloadError'
>

/** Whether the member must wait for a mandatory update. Once a download has failed, nobody waits any more. */
export const isUpdateBlocking = ({
  remoteVersionMetadata: offered,
  runningLocalVersionMetadata: running,
  latestLocalVersionMetadata: held,
  isDownloadInProgress,
  isDownloadError,
}: UpdateState) => {
  if (!offered?.isMandatory || isDownloadError) return false
  // Without knowing what is on the device no download begins: waiting would never end.
  if (running === undefined || held === undefined) return false
  return isDownloadInProgress || held?.packageHash !== offered.packageHash
}
