import type { CodePushContextValue } from './CodePushContext'

type UpdateState = Pick<
  CodePushContextValue,
  'remoteVersionMetadata' | 'latestLocalVersionMetadata' | 'isDownloadInProgress' | 'isDownloadError'
>

/** Whether the member must wait for a mandatory update. Once a download has failed, nobody waits any more. */
export const isUpdateBlocking = ({
  remoteVersionMetadata: offered,
  latestLocalVersionMetadata: held,
  isDownloadInProgress,
  isDownloadError,
}: UpdateState) => {
  if (!offered?.isMandatory || isDownloadError) return false
  return isDownloadInProgress || held?.packageHash !== offered.packageHash
}
