/*
 * Draws the seven weekdays as round letters and colours those in daysOfWeek. Order, letters and
 * names come from getDaysOfWeekLetters, so the week begins as the current language has it, while
 * days are matched by number and not by position.
 */
import { View } from 'react-native'

import { createStyles } from '@ui/styles/createStyles'
import { fromPxValue } from '@ui/styles/px'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { onPrimary } from '@ui/theme/readableColor'
import { SPACES } from '@ui/theme/spaces'

import { getDaysOfWeekLetters } from './getDaysOfWeekLetters'

/** The week with the days on which something takes place; 0 is Sunday. */
export function EventCardDaysOfWeek({ daysOfWeek }: { daysOfWeek: readonly number[] }) {
  const week = getDaysOfWeekLetters()
  // Filtering the week and not daysOfWeek gives the spoken names in week order: [5, 1] reads
  // "Monday, Friday" in English.
  const spokenDays = week.filter(({ day }) => daysOfWeek.includes(day)).map(({ name }) => name)

  // One element for screen readers, which hear the names of the active days in place of seven
  // single letters.
  return (
    <View accessible role="img" aria-label={spokenDays.join(', ')} style={styles.week}>
      {week.map(({ day, letter }) => (
        <EventCardDayMarker key={day} text={letter} isActive={daysOfWeek.includes(day)} />
      ))}
    </View>
  )
}

function EventCardDayMarker({ text, isActive }: { text: string; isActive: boolean }) {
  return (
    <View style={[styles.day, isActive && styles.active]}>
      <Text variant="caption2" color={isActive ? onPrimary : COLORS.darkAlpha[400]}>
        {text}
      </Text>
    </View>
  )
}

/**
 * Four circles and the three gaps between them. With this as the least width, the seven days take
 * two rows at most, four and three.
 */
const FOUR_DAYS = 4 * fromPxValue(SPACES[16]) + 3 * fromPxValue(SPACES[2])

const styles = createStyles({
  week: {
    width: '50%',
    minWidth: FOUR_DAYS,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    gap: SPACES[2],
  },
  day: {
    width: SPACES[16],
    height: SPACES[16],
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: RADIUS_PX.full,
    backgroundColor: COLORS.gray[100],
  },
  active: { backgroundColor: COLORS.primary[500] },
})
