/*
 * Puts a switch at the right of a table row; the state stays with the caller, which passes value
 * and gets each change through onValueChange.
 */
import { Switch } from '@ui/selects/Switch'
import { TableViewItem, type TableViewItemProps } from '@ui/tables/TableViewItem'

interface SwitchRowProps extends Pick<TableViewItemProps, 'isTop' | 'isBottom' | 'descriptionText'> {
  text: string
  value: boolean
  onValueChange: (value: boolean) => void
}

/**
 * text stays within row, so it is both shown and read out as the switch's label.
 */
export function SwitchRow({ value, onValueChange, ...row }: SwitchRowProps) {
  return (
    <TableViewItem
      {...row}
      rightElement={
        <Switch
          value={value}
          onValueChange={onValueChange}
          nativeInputProps={{ accessibilityLabel: row.text }}
        />
      }
    />
  )
}
