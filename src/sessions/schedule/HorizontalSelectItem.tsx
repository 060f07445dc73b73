/*
 * Draws one entry of a horizontal strip, either as a radio button that calls onSelect or, when
 * disabled, as plain text in a box of the same style. The caller decides which entry is active;
 * nothing is remembered here.
 */
import { View } from 'react-native'

import { Pressable } from '@ui/buttons/Pressable'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

interface HorizontalSelectItemProps {
  label: string
  isActive: boolean
  isDisabled?: boolean
  onSelect?: () => void
}

export function HorizontalSelectItem({
  label,
  isActive,
  isDisabled = false,
  onSelect,
}: HorizontalSelectItemProps) {
  const text = (
    <Text variant="footnote" color={getTextColor(isActive, isDisabled)}>
      {label}
    </Text>
  )

  // A disabled item has no press handler and no radio role, so a label such as a year isn't
  // offered as a choice.
  if (isDisabled) return <View style={styles.item}>{text}</View>
  return (
    <Pressable
      namedByContent
      role="radio"
      aria-checked={isActive}
      onPress={onSelect}
      style={[styles.item, isActive && styles.active]}
    >
      {text}
    </Pressable>
  )
}

/**
 * Disabled wins over active.
 */
const getTextColor = (isActive: boolean, isDisabled: boolean) => {
  if (isDisabled) return COLORS.darkAlpha[400]
  return isActive ? COLORS.primary[500] : COLORS.blacks[500]
}

const styles = createStyles({
  item: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: SPACES[50],
    minHeight: SPACES[36],
    paddingHorizontal: SPACES[12],
    borderRadius: RADIUS_PX.xl,
  },
  active: { backgroundColor: COLORS.neutralAlpha[500] },
})
