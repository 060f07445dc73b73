import { COLORS, TableViewItem, type TableViewItemProps } from '@ui'

/** The single rounded row of a checkout section. */
export function CheckoutRow(props: TableViewItemProps) {
  return <TableViewItem textVariant="callout" isTop isBottom backgroundColor={COLORS.gray[100]} {...props} />
}
