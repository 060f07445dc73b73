/*
 * Draws one day of the strip as a radio button with its short weekday above its number. The day
 * comes as a timestamp and is turned into a dayjs date once, which serves the texts, the spoken
 * label and the report to the handler.
 */
import dayjs, { type Dayjs } from 'dayjs'
import { selectionAsync } from 'expo-haptics'
import { Platform, View } from 'react-native'

import { Pressable } from '@ui/buttons/Pressable'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

export const DAY_FORMAT = 'ddd'
export const DAY_FORMAT_NUMBER = 'D'
/**
 * The cell shows only WED and 12, so a screen reader gets the whole date: Wednesday, 12 March
 * 2025.
 */
const SPOKEN_FORMAT = 'dddd, D MMMM YYYY'

interface DateSelectItemProps {
  timestamp: number
  isActive: boolean
  isDisabled: boolean
  isTabStop: boolean
  width: number
  onSelect?: (date: Dayjs) => void
}

export function DateSelectItem({
  timestamp,
  isActive,
  isDisabled,
  isTabStop,
  width,
  onSelect,
}: DateSelectItemProps) {
  const day = dayjs(timestamp)
  const color = getDayColor(isActive, isDisabled)

  // The haptic tick is not awaited, so the choice is reported at once.
  const handlePress = () => {
    void selectionAsync()
    onSelect?.(day)
  }

  return (
    <Pressable
      onPress={handlePress}
      disabled={isDisabled}
      role="radio"
      aria-label={day.format(SPOKEN_FORMAT)}
      aria-checked={isActive}
      // A browser's keyboard stops once at the strip: the arrow keys reach the other days.
      tabIndex={Platform.OS === 'web' && !isTabStop ? -1 : undefined}
      style={[styles.cell, { width }]}
    >
      <View style={[styles.day, isActive && !isDisabled && styles.active]}>
        <Text variant="caption3" color={color} numberOfLines={1}>
          {day.format(DAY_FORMAT).toUpperCase()}
        </Text>
        <Text variant="subhead" color={color}>
          {day.format(DAY_FORMAT_NUMBER)}
        </Text>
      </View>
    </Pressable>
  )
}

/**
 * Disabled goes before active: a selected day that is disabled gets the muted colour, and the cell
 * leaves out its active background as well.
 */
const getDayColor = (isActive: boolean, isDisabled: boolean) => {
  if (isDisabled) return COLORS.darkAlpha[400]
  return isActive ? COLORS.primary[500] : COLORS.blacks[500]
}

const styles = createStyles({
  cell: { flexGrow: 0, padding: SPACES[4] },
  day: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    paddingVertical: SPACES[6],
    borderRadius: RADIUS_PX.xl,
  },
  active: { backgroundColor: COLORS.neutralAlpha[500] },
})
