import { TableViewItem, type TableViewItemProps } from '@ui/tables/TableViewItem'
import { COLORS } from '@ui/theme/colors'

/** The single rounded row of a checkout section. */
export function CheckoutRow(props: TableViewItemProps) {
  return <TableViewItem textVariant="callout" isTop isBottom backgroundColor={COLORS.gray[100]} {...props} />
}
