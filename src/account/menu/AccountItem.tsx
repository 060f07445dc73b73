/*
 * Gives an account menu row its look: a tinted icon in front and a chevron behind.
 */
import { Icon, type IconName } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { Box } from '@ui/primitives/Box'
import { TableViewItem, type TableViewItemProps } from '@ui/tables/TableViewItem'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

/**
 * The side elements are omitted, as the component sets both.
 */
interface AccountItemProps extends Omit<TableViewItemProps, 'leftElement' | 'rightElement'> {
  icon: IconName
  text: string
}

/**
 * The other props, press handler included, go on to TableViewItem unchanged.
 */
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
