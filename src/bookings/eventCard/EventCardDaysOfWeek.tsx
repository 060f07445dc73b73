import { View } from 'react-native'

import { createStyles } from '@ui/styles/createStyles'
import { SPACES } from '@ui/theme/spaces'

import { EventCardDayMarker } from './EventCardDayMarker'
import { getDaysOfWeekLetters } from './getDaysOfWeekLetters'

/** The week with the days on which something takes place; 0 is Sunday. */
export function EventCardDaysOfWeek({ daysOfWeek }: { daysOfWeek: readonly number[] }) {
  return (
    <View style={styles.week}>
      {getDaysOfWeekLetters().map((letter, day) => (
        <EventCardDayMarker key={day} text={letter} isActive={daysOfWeek.includes(day)} />
      ))}
    </View>
  )
}

const styles = createStyles({
  week: { width: '50%', flexDirection: 'row', flexWrap: 'wrap', alignContent: 'center', gap: SPACES[2] },
})
