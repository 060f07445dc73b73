import { useNavigation } from '@react-navigation/native'

import { DEFAULT_PAGE_SIZE } from '@/api/core/paging'
import { getWorkoutComponents } from '@/api/operations/workouts'
import { getNextPaginationParam } from '@/api/queries/nextPageRules'
import { QUERY_MEMBER_HOST_WORKOUT_COMPONENTS } from '@/api/queries/queryKeys'
import { usePlavernInfiniteQuery } from '@/api/queries/usePlavernInfiniteQuery'
import { CollapsibleListPaddingHeader } from '@/components/lists/CollapsibleListPaddingHeader'
import { RowList } from '@/components/lists/RowList'
import { useHostContext } from '@/host/context/HostContext'
import { useHostTabList } from '@/host/tabs/useHostTabList'
import { useHostTranslation } from '@/host/wording/useHostTranslation'
import { Screens } from '@/navigation/screens'
import { Icon } from '@ui/icons/Icon'
import { ChevronRightIcon } from '@ui/icons/semanticIcons'
import { TableViewItem } from '@ui/tables/TableViewItem'

/** The exercises that the member has scored. */
export function WorkoutComponentsList() {
  const { t } = useHostTranslation()
  const navigation = useNavigation()
  const { hostId } = useHostContext()
  const list = useHostTabList()
  const components = usePlavernInfiniteQuery(
    [QUERY_MEMBER_HOST_WORKOUT_COMPONENTS, hostId],
    getWorkoutComponents({ hostId, pageSize: DEFAULT_PAGE_SIZE }),
    { getNextPageParam: getNextPaginationParam },
  )

  return (
    <RowList
      {...list}
      query={components}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item: { id, name } }) => (
        <TableViewItem
          text={name}
          rightElement={<Icon name={ChevronRightIcon} />}
          onPress={() =>
            navigation.navigate(Screens.WORKOUT_COMPONENT_DETAIL, {
              workoutComponentItemId: id,
              workoutComponentItemName: name,
            })
          }
        />
      )}
      ListHeaderComponent={CollapsibleListPaddingHeader}
      emptyComponentText={t('No completed workouts yet', { wording: ['workout'] })}
    />
  )
}
