/*
 * Draws one filter item as a large chip in colours that the caller supplies. It neither knows nor
 * changes whether the item is chosen.
 */
import type { FilterItem } from '@/sessions/filter/sessionFilter'
import { Chip, ChipSize } from '@ui/badges/Chip'
import { SelectionState } from '@ui/cards/SelectableContainer'
import { createStyles } from '@ui/styles/createStyles'

interface SessionFilterPersonChipProps {
  item: FilterItem
  textColor: string
  backgroundColor: string
  /**
   * Only lets the avatar appear; the item may still have no image.
   */
  withAvatar?: boolean
}

export function SessionFilterPersonChip({
  item: { label, image },
  textColor,
  backgroundColor,
  withAvatar = false,
}: SessionFilterPersonChipProps) {
  return (
    <Chip
      size={ChipSize.LARGE}
      state={SelectionState.Actionable}
      avatar={{ isShown: withAvatar, imageUri: image }}
      label={label}
      labelVariant="caption1"
      textColor={textColor}
      style={[styles.chip, { backgroundColor }]}
    />
  )
}

/**
 * Keeps chips with very short labels from becoming too narrow.
 */
const styles = createStyles({ chip: { minWidth: 67 } })
