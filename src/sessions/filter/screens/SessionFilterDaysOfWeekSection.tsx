/*
 * Shows the weekdays as a row of checkboxes for the session filter. Both the ticks and the presses
 * go through the shared filter selection, so this section holds no state and the rest of the
 * filter screens see a change at once. The schedule itself keeps its applied filter until the
 * selection is saved.
 */
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

import { getDaysOfWeekLetters } from '@/bookings/eventCard/getDaysOfWeekLetters'
import { useSessionFilterSelection } from '@/sessions/filter/SessionFilterContext'
import { Pressable } from '@ui/buttons/Pressable'
import { SectionHeader } from '@ui/cards/SectionHeader'
import { VStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { onPrimary } from '@ui/theme/readableColor'
import { SPACES } from '@ui/theme/spaces'

export function SessionFilterDaysOfWeekSection({ title }: { title: string }) {
  const { t } = useTranslation()
  const { filterSelection, toggleDayOfWeek, clearDaysOfWeek } = useSessionFilterSelection()

  return (
    <VStack>
      <SectionHeader title={title} linkText={t('Clear')} linkOnPress={clearDaysOfWeek} />
      <View style={styles.week}>
        {getDaysOfWeekLetters().map(({ day, name, letter }) => {
          // A selected weekday is a filter item whose id is the day's number, so the comparison is
          // by id and not by letter.
          const isSelected = filterSelection.daysOfWeek.some(({ id }) => id === day)
          // A letter alone can stand for more than one day, so the full name is what a screen
          // reader gets.
          return (
            <Pressable
              key={day}
              role="checkbox"
              aria-label={name}
              aria-checked={isSelected}
              onPress={() => toggleDayOfWeek(day)}
              style={[styles.day, isSelected && styles.selected]}
            >
              <Text variant="subhead" color={isSelected ? onPrimary : COLORS.blacks[500]}>
                {letter}
              </Text>
            </Pressable>
          )
        })}
      </View>
    </VStack>
  )
}

/**
 * With flex 1 the days share the width equally, and the aspect ratio makes each as tall as it is
 * wide. The selected style comes later in the list, so its background replaces the neutral one.
 */
const styles = createStyles({
  week: { flexDirection: 'row', gap: SPACES[8] },
  day: {
    flex: 1,
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: RADIUS_PX.xl,
    backgroundColor: COLORS.neutralAlpha[500],
  },
  selected: { backgroundColor: COLORS.primary[500] },
})
