/*
 * A table row whose right side is a chevron; being set after the spread, it replaces any
 * rightElement passed in.
 */
import { COLORS, Icon, PlavernIcon, TableViewItem, type TableViewItemProps } from '@ui'

export function HostGiftCardItem(row: TableViewItemProps) {
  return (
    <TableViewItem
      {...row}
      rightElement={<Icon name={PlavernIcon.ChevronRightOutline_20} color={COLORS.gray[500]} />}
    />
  )
}
