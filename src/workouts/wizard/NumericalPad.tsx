/*
 * Draws a keypad: three rows of digits, then a row with a special character, zero and delete. It
 * keeps no text of its own. Each press is handed to the parent, which decides what becomes of the
 * value.
 */
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { Pressable, View } from 'react-native'

import { haptics } from '@/platform/haptics/haptics'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import { getDecimalSeparator } from '../scoring/scoreValue'

/**
 * The first number of a row is also its React key, so no two rows may begin with the same one.
 */
const digitRows = [
  [1, 2, 3],
  [4, 5, 6],
  [7, 8, 9],
]

interface NumericalPadProps {
  /** In place of the decimal separator. */
  specialCharacter?: string
  /**
   * Digits arrive as numbers and the special character as a string; a caller that builds up text
   * has to convert them.
   */
  onValuePress: (value: number | string) => void
  onDeletePress: () => void
}

export function NumericalPad({ specialCharacter, onValuePress, onDeletePress }: NumericalPadProps) {
  const { t, i18n } = useTranslation()
  const special = specialCharacter ?? getDecimalSeparator(i18n.language)

  // The value serves as React key, as label and as the argument of the press. `row.map` also
  // passes an index and the array, which are ignored here; a second parameter added to this
  // function would receive the index.
  const renderValue = (value: number | string) => (
    <NumberBox
      key={value}
      label={String(value)}
      onPress={() => {
        onValuePress(value)
        haptics.impactLight()
      }}
    >
      <Text variant="largeTitle">{value}</Text>
    </NumberBox>
  )

  return (
    <View style={styles.pad}>
      {digitRows.map(row => (
        <View key={row[0]} style={styles.row}>
          {row.map(renderValue)}
        </View>
      ))}
      <View style={styles.row}>
        {renderValue(special)}
        {renderValue(0)}
        <NumberBox label={t('Delete')} onPress={onDeletePress}>
          <Icon name={PlavernIcon.DeleteFillOutline_20} size="lg" color={COLORS.black} />
        </NumberBox>
      </View>
    </View>
  )
}

function NumberBox({
  label,
  onPress,
  children,
}: {
  /**
   * Names the key for screen readers. The delete key depends on it, as it shows an icon and no
   * text.
   */
  label: string
  onPress: () => void
  children: ReactNode
}) {
  return (
    <Pressable
      role="button"
      aria-label={label}
      onPress={onPress}
      style={({ pressed }) => [styles.key, pressed && styles.pressed]}
    >
      {children}
    </Pressable>
  )
}

const styles = createStyles({
  pad: { flexGrow: 1, gap: SPACES[4] },
  // All rows are to fit above the footer of a short screen.
  row: {
    flexGrow: 1,
    minHeight: SPACES[40],
    maxHeight: SPACES[64],
    flexDirection: 'row',
    justifyContent: 'space-evenly',
  },
  key: {
    minWidth: 72,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: RADIUS_PX.xl,
  },
  pressed: { backgroundColor: COLORS.neutralAlpha[500], transform: [{ scale: 0.96 }] },
})
