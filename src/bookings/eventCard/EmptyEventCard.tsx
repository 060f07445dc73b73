/*
 * Draws a placeholder card with a calendar icon, a centred label and an optional note. Its size
 * comes from the shared card sizes, so it takes up the same room as the cards it replaces.
 */
import { IconWithBackground } from '@ui/badges/IconWithBackground'
import { CARD_FULL_SIZE_WIDTH, CARD_HORIZONTAL_SIZE } from '@ui/cards/cardSizes'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

interface EmptyEventCardProps {
  label: string
  /**
   * An empty string counts as no note; `!!` keeps it from landing as bare text among the card's
   * children.
   */
  note?: string
  /** The card stands in a horizontal row. */
  horizontal?: boolean
}

/** Stands where there would be cards. */
export function EmptyEventCard({ label, note, horizontal = false }: EmptyEventCardProps) {
  // In a row the card takes the fixed horizontal size, otherwise only its width is set and the
  // height follows the content.
  return (
    <VStack
      {...(horizontal ? CARD_HORIZONTAL_SIZE : { width: CARD_FULL_SIZE_WIDTH })}
      alignItems="center"
      gap={SPACES[8]}
      paddingH={SPACES[16]}
      paddingV={SPACES[32]}
      borderRadius={RADIUS_PX['2xl']}
      backgroundColor={COLORS.neutralAlpha[500]}
    >
      <IconWithBackground name={PlavernIcon.CalendarDayOutline_20} backgroundColor={COLORS.white} />
      <Text variant="bodyBold" textAlign="center">
        {label}
      </Text>
      {!!note && (
        <Text variant="caption1" color={COLORS.gray[600]} textAlign="center">
          {note}
        </Text>
      )}
    </VStack>
  )
}
