import { Pressable } from 'react-native'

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
  return (
    <Pressable
      accessibilityRole={isDisabled ? 'text' : 'radio'}
      aria-checked={isDisabled ? undefined : isActive}
      disabled={isDisabled}
      onPress={onSelect}
      style={[styles.item, isActive && !isDisabled && styles.active]}
    >
      <Text variant="footnote" color={getTextColor(isActive, isDisabled)}>
        {label}
      </Text>
    </Pressable>
  )
}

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
