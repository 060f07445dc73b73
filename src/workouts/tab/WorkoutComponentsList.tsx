/*
 * Lists the exercises with a score as rows of one tab. A press opens the detail screen of the
 * exercise, with its scores and chart. Both the id and the name are passed on, as that screen
 * takes its title from the params.
 */
import { useNavigation } from '@react-navigation/native'

import { CollapsibleListPaddingHeader } from '@/components/lists/CollapsibleListPaddingHeader'
import { RowList } from '@/components/lists/RowList'
import { useHostTabList } from '@/host/tabs/useHostTabList'
import { useHostTranslation } from '@/host/wording/useHostTranslation'
import { Screens } from '@/navigation/screens'
import { useScoredExercises } from '@/workouts/workoutReads'
import { Icon } from '@ui/icons/Icon'
import { ChevronRightIcon } from '@ui/icons/semanticIcons'
import { TableViewItem } from '@ui/tables/TableViewItem'

/** The exercises that the member has scored. */
export function WorkoutComponentsList() {
  const { t } = useHostTranslation()
  const navigation = useNavigation()
  // Props for a list inside the host's tabs. They are spread first, so the props written out below
  // win if a name occurs in both.
  const list = useHostTabList()
  // Rows are keyed by the exercise's id, so the result should hold each exercise once.
  const components = useScoredExercises()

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
