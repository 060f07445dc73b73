/*
 * Loads the session named in the route, for the children chosen at the host, and passes the record
 * to the context provider, from which the content takes what it shows. Until there is a record, a
 * skeleton or a retry stands in its place.
 */
import { useIsReadSinceOpened } from '@/api/queries/useIsReadSinceOpened'
import { BaseDetailSkeleton } from '@/components/detail/BaseDetailSkeleton'
import { DetailLoadFailed } from '@/components/detail/DetailLoadFailed'
import { useFetchFirstTags } from '@/components/detail/TagsSection'
import { useHostContext } from '@/host/context/HostContext'
import { useChosenChildIds } from '@/host/memberHosts/useChosenChildIds'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'

import { SESSION_TAGS, SessionDetailContent } from './SessionDetailContent'
import { SessionDetailContextProvider } from './SessionDetailContextProvider'
import { useBasicSession } from './useBasicSession'

/** One session of the host, and the next step that fits the member's standing. */
export function SessionDetail() {
  // The skeleton flag is taken out because the rest is spread into the provider, whose props leave
  // it out.
  const { showHeroImageSkeleton, ...opened } = useScreenParams(Screens.SESSION_DETAIL)
  const { sessionId } = opened
  const { hostId } = useHostContext()
  const childIds = useChosenChildIds()
  const query = useBasicSession(sessionId, childIds)
  const { data, isError, refetch } = query
  const isReadSinceOpened = useIsReadSinceOpened(query)
  // Asked for together with the session.
  useFetchFirstTags({ hostId, sessionId, types: SESSION_TAGS })

  // Data is tested before the error, so a record at hand stays on screen even if the query also
  // reports a failure.
  if (data) {
    return (
      <SessionDetailContextProvider
        {...opened}
        basicSession={data}
        isReadSinceOpened={isReadSinceOpened}
        childIds={childIds}
      >
        <SessionDetailContent />
      </SessionDetailContextProvider>
    )
  }
  if (isError) return <DetailLoadFailed onRetry={() => void refetch()} />
  return <BaseDetailSkeleton showHeroImage={showHeroImageSkeleton} showProperties />
}
