/*
 * Shows the host's appointment boards as a grid of two columns and starts the wizard from the one
 * pressed. Boards come from a query kept per host; the chosen one goes into the shared wizard
 * state, while the route carries just its name. Loading, failure and refresh are handled by the
 * list through its props.
 */
import { useNavigation } from '@react-navigation/native'

import { getAppointmentBoards } from '@/api/operations/appointments'
import { QUERY_APPOINTMENT_BOARDS } from '@/api/queries/queryKeys'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import type { AppointmentBoard } from '@/api/records/appointments'
import { useAppointmentWizard } from '@/appointments/wizard/state/AppointmentWizardContext'
import { chooseBoard } from '@/appointments/wizard/state/wizardChanges'
import { CollapsibleListPaddingHeader } from '@/components/lists/CollapsibleListPaddingHeader'
import { LoadFailed } from '@/components/states/LoadFailed'
import { useHostContext } from '@/host/context/HostContext'
import { useHostTabList } from '@/host/tabs/useHostTabList'
import { Screens } from '@/navigation/screens'
import { InfiniteList } from '@ui/lists/InfiniteList'
import { Box } from '@ui/primitives/Box'
import { HStack } from '@ui/primitives/Stack'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { createStyles } from '@ui/styles/createStyles'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import { BOARD_CARD_HEIGHT, BoardCard } from './BoardCard'

/** What the host gives appointments for. */
export function HostAppointments() {
  const navigation = useNavigation()
  // The ref is taken out to be passed on its own. The rest is spread before the other props, so
  // those win where names coincide.
  const { ref, ...list } = useHostTabList()
  const { change } = useAppointmentWizard()
  const { data: boards, isPending, isRefetching, isLoadingError, refetch } = useAppointmentBoards()

  const openWizard = (board: AppointmentBoard) => {
    // The board is put into the wizard's state before navigating, because the wizard screen takes
    // its active step from there and not from the route.
    change(chooseBoard(board))
    navigation.navigate(Screens.HOST_APPOINTMENT_WIZZARD, { boardName: board.name })
  }

  // The row's padding of 16 and the box's 8 add up to 24 at the edges, and two boxes leave 16
  // between cards, the same as in the skeleton. A failed first load offers a retry, whereas a host
  // without boards simply gets an empty list.
  return (
    <InfiniteList
      ref={ref}
      {...list}
      data={boards}
      isLoading={isPending}
      refreshing={isRefetching}
      onRefresh={refetch}
      hasNextPage={false}
      keyExtractor={({ id }) => String(id)}
      numColumns={2}
      columnWrapperStyle={styles.row}
      renderItem={({ item: board }) => (
        <Box width="50%" paddingH={SPACES[8]}>
          <BoardCard title={board.name} onPress={() => openWizard(board)} />
        </Box>
      )}
      itemSpacing={16}
      ListHeaderComponent={CollapsibleListPaddingHeader}
      ListEmptyComponent={isLoadingError && <LoadFailed onRetry={() => void refetch()} />}
      loadingSkeleton={<BoardRowSkeleton />}
      safeAreaBottom
    />
  )
}

const useAppointmentBoards = () => {
  const { hostId } = useHostContext()
  // The host id is part of the key, so switching hosts doesn't show the boards of the previous
  // one.
  return usePlavernQuery([QUERY_APPOINTMENT_BOARDS, { hostId }], getAppointmentBoards(hostId))
}

/**
 * One row of two placeholders, to match the two columns.
 */
function BoardRowSkeleton() {
  return (
    <HStack gap={SPACES[16]} paddingH={SPACES[24]}>
      <Skeleton flex={1} height={BOARD_CARD_HEIGHT} borderRadius={RADIUS_PX['2xl']} />
      <Skeleton flex={1} height={BOARD_CARD_HEIGHT} borderRadius={RADIUS_PX['2xl']} />
    </HStack>
  )
}

const styles = createStyles({ row: { paddingHorizontal: SPACES[16] } })
