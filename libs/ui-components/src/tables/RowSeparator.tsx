import { Separator } from '@ui/cards/Separator'
import { Box, type BoxProps } from '@ui/primitives/Box'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

export interface RowSeparatorProps {
  /** Colour of the band; the line in it starts further in. */
  backgroundColor?: string
  separatorLeftMargin?: BoxProps['marginLeft']
  /** Of the band; it is never thinner than its line. */
  separatorHeight?: BoxProps['minHeight']
}

/** The inset line between two rows of a table. */
export function RowSeparator({
  backgroundColor = COLORS.gray[100],
  separatorLeftMargin = SPACES[16],
  separatorHeight,
}: RowSeparatorProps) {
  return (
    <Box backgroundColor={backgroundColor} minHeight={separatorHeight}>
      <Separator color={COLORS.darkGrayAlpha[500]} marginLeft={separatorLeftMargin} />
    </Box>
  )
}
