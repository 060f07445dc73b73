/*
 * Draws a membership as a tile with title and caption on the left, price and value left on the
 * right, and a reason for unavailability and a badge below. The selection state sets both the look
 * and the accessibility role: an actionable tile is a button, the others are radio choices. The
 * content is built first and wrapped in a pressable just when there is a handler.
 */
import { useTranslation } from 'react-i18next'

import { ScalePressable } from '@ui/buttons/ScalePressable'
import { SelectableContainer, SelectionState } from '@ui/cards/SelectableContainer'
import { Icon, type IconName } from '@ui/icons/Icon'
import { InfoBox } from '@ui/notes/InfoBox'
import { HStack, VStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import { MembershipAvailabilityType, type MembershipUnavailability } from './membershipAvailability'

export interface MembershipTileProps {
  selectionState: SelectionState
  /**
   * Greys the title and the values, and blocks presses; it does not hide anything, nor does it
   * follow from `unavailability`, so the caller sets both.
   */
  isDisabled?: boolean
  title?: string
  caption?: string
  unavailability?: MembershipUnavailability
  /** What is left. */
  creditValue?: string
  /**
   * Drawn just beside a price; without `priceValue` it is ignored.
   */
  priceIcon?: IconName
  /** What it costs. */
  priceValue?: string
  /**
   * Without it the tile is plain display, with no role and no press effect.
   */
  onPress?: () => void
  badgeText?: string
}

/** A membership as a means of payment. */
export function MembershipTile({
  selectionState,
  isDisabled = false,
  title,
  caption,
  unavailability,
  creditValue,
  priceIcon,
  priceValue,
  onPress,
  badgeText,
}: MembershipTileProps) {
  // A hook, so it has to run on each render, ahead of the early return below.
  const unavailabilityMessage = useMembershipUnavailabilityMessage(unavailability)
  // An actionable tile has a smaller title and a larger unavailability message than a selectable
  // one.
  const isActionable = selectionState === SelectionState.Actionable
  const valueColor = isDisabled ? COLORS.secondary[500] : COLORS.primary[500]

  // Each optional part is tested for truthiness, so an empty string leaves no blank row. The right
  // column disappears altogether when neither value is given.
  const tile = (
    <SelectableContainer $state={selectionState} borderRadius={RADIUS_PX['2xl']} padding={SPACES[12]}>
      <VStack gap={SPACES[8]}>
        <HStack gap={SPACES[12]} justifyContent="space-between" alignItems="center">
          <VStack flex={1} gap={SPACES[4]}>
            <Text
              variant={isActionable ? 'footnote' : 'subhead'}
              color={isDisabled ? COLORS.secondary[500] : COLORS.black}
            >
              {title}
            </Text>
            {!!caption && (
              <Text variant="caption2" color={COLORS.secondary[500]}>
                {caption}
              </Text>
            )}
          </VStack>
          {(!!creditValue || !!priceValue) && (
            <VStack alignItems="flex-end" gap={SPACES[4]} style={styles.values}>
              {!!priceValue && (
                <HStack gap={SPACES[4]} alignItems="center">
                  {priceIcon && <Icon name={priceIcon} size="sm" color={valueColor} />}
                  <Text variant="subhead" color={valueColor} textAlign="right" style={styles.price}>
                    {priceValue}
                  </Text>
                </HStack>
              )}
              {!!creditValue && (
                <Text variant="footnote" color={valueColor} textAlign="right">
                  {creditValue}
                </Text>
              )}
            </VStack>
          )}
        </HStack>
        {!!unavailabilityMessage && (
          <Text variant={isActionable ? 'caption1' : 'caption2'} color={COLORS.secondary[500]}>
            {unavailabilityMessage}
          </Text>
        )}
        {!!badgeText && <InfoBox variant="plain">{badgeText}</InfoBox>}
      </VStack>
    </SelectableContainer>
  )

  if (!onPress) return tile
  // `aria-checked` belongs to the radio role, so it is left undefined for a button. For radios it
  // is true in the Selected state alone.
  return (
    <ScalePressable
      scaleAmount={0.97}
      onPress={onPress}
      disabled={isDisabled}
      role={isActionable ? 'button' : 'radio'}
      aria-checked={isActionable ? undefined : selectionState === SelectionState.Selected}
    >
      {tile}
    </ScalePressable>
  )
}

/**
 * An incompatible base membership brings its own message; any other kind of unavailability gets
 * the guest pass sentence. With no unavailability the result is undefined and the tile shows no
 * message.
 */
const useMembershipUnavailabilityMessage = (unavailability?: MembershipUnavailability) => {
  const { t } = useTranslation()
  return unavailability?.type === MembershipAvailabilityType.INCOMPATIBLE_BASE
    ? unavailability.incompatibility
    : unavailability && t('This subscription does not support guest passes')
}

/**
 * The values may take up to half the row, which leaves the title the rest; a long price shrinks to
 * fit beside its icon.
 */
const styles = createStyles({
  values: { maxWidth: '50%' },
  price: { flexShrink: 1 },
})
