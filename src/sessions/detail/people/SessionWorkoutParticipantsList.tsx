/*
 * Lists the people who take part in a session with a workout, page by page, and marks the
 * logged-in member among them. The session comes from the screen's params and the host from the
 * context. RowList receives the whole query, not just its rows.
 */
import { useTranslation } from 'react-i18next'

import { useAuth } from '@/api/auth/AuthContext'
import { DEFAULT_PAGE_SIZE } from '@/api/core/paging'
import { getWorkoutCompatibleSessionParticipants } from '@/api/operations/sessions'
import { getNextPaginationParam } from '@/api/queries/nextPageRules'
import { QUERY_SESSION_DETAIL_WORKOUT_PARTICIPANTS } from '@/api/queries/queryKeys'
import { usePlavernInfiniteQuery } from '@/api/queries/usePlavernInfiniteQuery'
import { RowList } from '@/components/lists/RowList'
import { ParticipantRow } from '@/components/people/ParticipantRow'
import { useHostContext } from '@/host/context/HostContext'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'
import { useScreenTitle } from '@/navigation/useScreenTitle'

export function SessionWorkoutParticipantsList() {
  const { t } = useTranslation()
  const { memberId } = useAuth().user
  const { sessionId } = useScreenParams(Screens.SESSION_DETAIL_WORKOUT_PARTICIPANTS)

  useScreenTitle(t('session-detail.related-workout.participants.title'))

  // useParticipants is declared further down as a const. That works because this call runs on
  // render, after the module has been evaluated.
  const participants = useParticipants(sessionId)

  return (
    <RowList
      query={participants}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <ParticipantRow participant={item} isMe={item.id === memberId} />}
      emptyComponentText={t('session-detail.related-workout.participants.empty')}
    />
  )
}

const useParticipants = (sessionId: number) => {
  const { hostId } = useHostContext()
  // The key holds host and session, so the cached pages of one session aren't taken for those of
  // another. Whatever else the fetcher comes to depend on belongs in the key too.
  return usePlavernInfiniteQuery(
    [QUERY_SESSION_DETAIL_WORKOUT_PARTICIPANTS, hostId, sessionId],
    getWorkoutCompatibleSessionParticipants({ sessionId, pageSize: DEFAULT_PAGE_SIZE }),
    { getNextPageParam: getNextPaginationParam },
  )
}
