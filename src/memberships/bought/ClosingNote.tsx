/*
 * Draws a separator and under it a table row with small grey text that closes a table.
 */
import type { ReactNode } from 'react'

import { Separator } from '@ui/cards/Separator'
import { TableViewItem } from '@ui/tables/TableViewItem'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'

interface ClosingNoteProps {
  text: string
  rightElement?: ReactNode
  onPress?: () => void
}

/** The last row of a table, in small print. */
export function ClosingNote({ text, ...row }: ClosingNoteProps) {
  // The text is kept out of the spread, so the row gets it only as its centre element, in the
  // small variant.
  return (
    <>
      <Separator color={COLORS.gray[300]} />
      <TableViewItem
        isBottom
        backgroundColor={COLORS.gray[100]}
        centerElement={
          <Text variant="caption1" color={COLORS.gray[700]}>
            {text}
          </Text>
        }
        {...row}
      />
    </>
  )
}
