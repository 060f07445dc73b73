import { useNavigation } from '@react-navigation/native'
import { useLayoutEffect } from 'react'
import { useTranslation } from 'react-i18next'

import { useAuth } from '@/api/auth/AuthContext'
import { DEFAULT_PAGE_SIZE } from '@/api/core/paging'
import { getWorkoutCompatibleSessionParticipants } from '@/api/operations/sessions'
import { getNextPaginationParam } from '@/api/queries/nextPageRules'
import { QUERY_SESSION_DETAIL_WORKOUT_PARTICIPANTS } from '@/api/queries/queryKeys'
import { usePlavernInfiniteQuery } from '@/api/queries/usePlavernInfiniteQuery'
import type { SessionParticipant } from '@/api/records/sessions'
import { toListPaging } from '@/components/lists/toListPaging'
import { LoadFailed } from '@/components/states/LoadFailed'
import { useHostContext } from '@/host/context/HostContext'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'
import { Avatar } from '@ui/images/Avatar'
import { InfiniteList } from '@ui/lists/InfiniteList'
import { ListItemLineSeparator } from '@ui/lists/ListItemLineSeparator'
import { Box } from '@ui/primitives/Box'
import { HStack } from '@ui/primitives/Stack'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { TableViewItem } from '@ui/tables/TableViewItem'
import { Text } from '@ui/text/Text'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

export function SessionWorkoutParticipantsList() {
  const { t } = useTranslation()
  const { memberId } = useAuth().user
  const { hostId } = useHostContext()
  const navigation = useNavigation()
  const { sessionId } = useScreenParams(Screens.SESSION_DETAIL_WORKOUT_PARTICIPANTS)

  useLayoutEffect(() => {
    navigation.setOptions({ title: t('session-detail.related-workout.participants.title') })
  }, [navigation, t])

  const participants = usePlavernInfiniteQuery(
    [QUERY_SESSION_DETAIL_WORKOUT_PARTICIPANTS, hostId, sessionId],
    getWorkoutCompatibleSessionParticipants({ sessionId, pageSize: DEFAULT_PAGE_SIZE }),
    { getNextPageParam: getNextPaginationParam },
  )

  if (participants.isLoadingError) {
    return <LoadFailed onRetry={() => void participants.refetch()} />
  }
  return (
    <InfiniteList
      {...toListPaging(participants)}
      data={participants.data?.pages.flatMap(page => page.payload)}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <ParticipantRow participant={item} isMe={item.id === memberId} />}
      ItemSeparatorComponent={ListItemLineSeparator}
      itemSpacing={0}
      loadingSkeleton={<ParticipantSkeleton />}
      loadingSkeletonCount={10}
      emptyComponentText={t('session-detail.related-workout.participants.empty')}
    />
  )
}

function ParticipantRow({ participant, isMe }: { participant: SessionParticipant; isMe: boolean }) {
  const { t } = useTranslation()
  const { firstName, lastName, pictureUrl } = participant
  const name = isMe ? t('Me') : [firstName, lastName].filter(Boolean).join(' ')

  return (
    <TableViewItem
      leftElement={
        <HStack alignItems="center" gap={SPACES[12]} flexShrink={1}>
          <Avatar sourceUri={pictureUrl} />
          <Text bold={isMe}>{name}</Text>
        </HStack>
      }
    />
  )
}

function ParticipantSkeleton() {
  return (
    <Box padding={SPACES[16]}>
      <Skeleton height={SPACES[20]} width="70%" borderRadius={RADIUS_PX.full} />
    </Box>
  )
}
