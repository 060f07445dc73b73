/*
 * Draws a table row with a grey chevron at its right end; set after the spread, the chevron
 * replaces a rightElement from the caller.
 */
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { TableViewItem, type TableViewItemProps } from '@ui/tables/TableViewItem'
import { COLORS } from '@ui/theme/colors'

export function HostGiftCardItem(row: TableViewItemProps) {
  return (
    <TableViewItem
      {...row}
      rightElement={<Icon name={PlavernIcon.ChevronRightOutline_20} color={COLORS.gray[500]} />}
    />
  )
}
