import { Box, type BoxProps } from '@ui/primitives/Box'
import { addValueToDimensionValue } from '@ui/styles/px'
import type { LengthText } from '@ui/styles/px'
import { COLORS } from '@ui/theme/colors'
import { toInk } from '@ui/theme/readableColor'
import { SPACES } from '@ui/theme/spaces'

export const SelectionState = {
  /** Stands outside any choice: acts when pressed, or only informs. */
  Actionable: 'actionable',
  Selected: 'selected',
  Unselected: 'unselected',
} as const
export type SelectionState = (typeof SelectionState)[keyof typeof SelectionState]

// Border and margin make two pixels in every state, so that a tile keeps its size and its place.
const looks = {
  actionable: { borderWidth: SPACES[0], margin: SPACES[2], backgroundColor: COLORS.gray[100] },
  unselected: {
    borderWidth: SPACES[1],
    borderColor: COLORS.gray[300],
    margin: SPACES[1],
    backgroundColor: COLORS.white,
  },
  selected: {
    borderWidth: SPACES[2],
    borderColor: toInk(COLORS.primary[500]),
    backgroundColor: COLORS.gray[50],
  },
} as const

// A minimum height leaves out the margins above and below.
const marginHeights = { actionable: 4, unselected: 2, selected: 0 }

interface SelectableContainerProps extends Omit<BoxProps, 'minHeight'> {
  $state?: SelectionState
  /** Margins included. */
  minHeight?: LengthText
}

/** A tile in a choice. */
export function SelectableContainer({
  $state = SelectionState.Selected,
  minHeight,
  ...box
}: SelectableContainerProps) {
  const ownMinHeight = minHeight && addValueToDimensionValue(minHeight, -marginHeights[$state])
  return <Box {...looks[$state]} minHeight={ownMinHeight} {...box} />
}
