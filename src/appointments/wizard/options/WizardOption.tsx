/*
 * Draws a selectable row with an optional second button at its end. The row holds no state: the
 * caller says whether it is chosen and reacts to the press. The text colour is settled here and
 * passed to the children, so content and side icon follow the row's background.
 */
import type { ReactNode } from 'react'

import { Pressable } from '@ui/buttons/Pressable'
import { Icon, type IconName } from '@ui/icons/Icon'
import { HStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { onPrimary } from '@ui/theme/readableColor'
import { SPACES } from '@ui/theme/spaces'

interface WizardOptionProps {
  isChosen?: boolean
  /** Several can be chosen side by side. */
  isMultiple?: boolean
  onPress: () => void
  /** Stands beside the choice: a button within a button can't be reached by screen readers. */
  sideButton?: { icon: IconName; label: string; onPress: () => void }
  /** Gets the colour of the row's texts. */
  children: (color: string) => ReactNode
}

/** One row to choose in a step of the wizard. */
export function WizardOption({
  isChosen = false,
  isMultiple,
  onPress,
  sideButton,
  children,
}: WizardOptionProps) {
  // A chosen row has the primary background, so its texts need the colour made to be read on it.
  const color = isChosen ? onPrimary : COLORS.blacks[500]

  // The role follows isMultiple: checkboxes for add-ons, radios where one choice replaces another.
  return (
    <HStack style={[styles.row, isChosen && styles.chosen]}>
      <Pressable
        namedByContent
        role={isMultiple ? 'checkbox' : 'radio'}
        aria-checked={isChosen}
        onPress={onPress}
        style={styles.choice}
      >
        {children(color)}
      </Pressable>
      {sideButton && (
        <Pressable aria-label={sideButton.label} onPress={sideButton.onPress} style={styles.sideButton}>
          <Icon name={sideButton.icon} size="sm" color={color} style={styles.sideIcon} />
        </Pressable>
      )}
    </HStack>
  )
}

/**
 * Stretching makes the side button as tall as the row, and the hidden overflow clips both
 * pressables to the rounded corners.
 */
const styles = createStyles({
  row: {
    alignItems: 'stretch',
    minHeight: SPACES[50],
    borderRadius: RADIUS_PX.xl,
    backgroundColor: COLORS.white,
    overflow: 'hidden',
  },
  chosen: { backgroundColor: COLORS.primary[500] },
  choice: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: SPACES[12],
    paddingHorizontal: SPACES[16],
    paddingVertical: SPACES[10],
  },
  sideButton: { width: SPACES[44], alignItems: 'center', justifyContent: 'center' },
  sideIcon: { opacity: 0.7 },
})
