import {
  Box,
  COLORS,
  Icon,
  type IconName,
  PlavernIcon,
  RADIUS_PX,
  SPACES,
  TableViewItem,
  type TableViewItemProps,
} from '@ui'

interface AccountItemProps extends Omit<TableViewItemProps, 'leftElement' | 'rightElement'> {
  icon: IconName
  text: string
}

export function AccountItem({ icon, ...row }: AccountItemProps) {
  return (
    <TableViewItem
      leftElement={
        <Box padding={SPACES[4]} borderRadius={RADIUS_PX.md} backgroundColor={COLORS.primary[100]}>
          <Icon name={icon} />
        </Box>
      }
      rightElement={<Icon name={PlavernIcon.ChevronRightOutline_20} />}
      {...row}
    />
  )
}
