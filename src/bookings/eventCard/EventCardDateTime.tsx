/*
 * Draws the left half of the card's middle row from one of two shapes of props. With
 * hasFixedLayout false, the items flow and wrap in the order given; with true, line1 stands above
 * line2, with an optional marker before them and the days of the week after them. Both ways end in
 * Line, which sets the bold or quiet look.
 */
import { View } from 'react-native'

import { VerticalDurationMarker } from '@ui/notes/VerticalDurationMarker'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { EventCardDaysOfWeek } from './EventCardDaysOfWeek'
import type { EventCardDateTimeProps } from './eventCardProps'

/**
 * A position in items, counted from 0: in [day, start time, duration] it is the third. A list of
 * two has no quiet text, so the order of the items matters.
 */
const DURATION_ITEM = 2

/**
 * When something takes place: up to three short texts, or two lines of which each has its place. Days and times
 * stand out, the duration after them doesn't.
 */
export function EventCardDateTime(dateTime: EventCardDateTimeProps) {
  if (!dateTime.hasFixedLayout) {
    // The text serves as the key, so the items of one card have to differ from each other.
    return (
      <View style={styles.flowing}>
        {dateTime.items.map((item, index) => (
          <View key={item} style={styles.item}>
            <Line isQuiet={index === DURATION_ITEM}>{item}</Line>
          </View>
        ))}
      </View>
    )
  }

  const { line1, line2, showIntervalLine, daysOfWeek } = dateTime
  // The marker also decides the look of line2. Joined to line1 as an end date it is bold; without
  // the marker, as with a start time and a duration, it is quiet.
  return (
    <View style={styles.fixed}>
      {showIntervalLine && <VerticalDurationMarker />}
      <View style={[styles.lines, daysOfWeek && styles.whole]}>
        <Line>{line1}</Line>
        {!!line2 && <Line isQuiet={!showIntervalLine}>{line2}</Line>}
      </View>
      {daysOfWeek && <EventCardDaysOfWeek daysOfWeek={daysOfWeek} />}
    </View>
  )
}

function Line({ children, isQuiet = false }: { children: string; isQuiet?: boolean }) {
  return (
    <Text
      variant="footnote"
      bold={!isQuiet}
      color={isQuiet ? COLORS.blacks[100] : COLORS.blacks[500]}
      numberOfLines={1}
    >
      {children}
    </Text>
  )
}

/**
 * Items are at least 35% wide, and three of them would need 105%: a row holds two at most and the
 * third wraps.
 */
const styles = createStyles({
  fixed: { width: '50%', flexDirection: 'row' },
  lines: { flex: 1, justifyContent: 'space-between', gap: SPACES[6] },
  // On narrow phones the days beside them would cut the dates.
  whole: { flexBasis: 'auto', flexShrink: 0 },
  flowing: {
    width: '50%',
    minHeight: SPACES[42],
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'space-between',
    columnGap: SPACES[8],
    rowGap: SPACES[4],
  },
  item: { minWidth: '35%' },
})
