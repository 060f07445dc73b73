/*
 * Stacks items as table rows with a separator between neighbours, or shows a skeleton while
 * loading. The colour given to the table is a default that an item can replace for itself. The
 * remaining box properties go to the outer container in both cases.
 */
import { View } from 'react-native'

import type { BoxProps } from '@ui/primitives/Box'
import { VStack } from '@ui/primitives/Stack'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'

import { RowSeparator, type RowSeparatorProps } from './RowSeparator'
import { TableViewItem, type TableViewItemData } from './TableViewItem'
import { TableViewSkeleton } from './TableViewSkeleton'

/**
 * `children` is left out because the rows come from `items`; `backgroundColor` comes from the
 * separator's properties instead.
 */
interface TableViewProps extends Omit<BoxProps, 'children' | 'backgroundColor'>, RowSeparatorProps {
  items: readonly TableViewItemData[]
  isLoading?: boolean
}

/** Rows in one block with rounded corners, as in the settings of a phone. */
export function TableView({
  items,
  isLoading = false,
  backgroundColor = COLORS.gray[100],
  separatorLeftMargin,
  separatorHeight,
  ...box
}: TableViewProps) {
  if (isLoading) {
    return (
      <TableViewSkeleton
        separatorLeftMargin={separatorLeftMargin}
        backgroundColor={backgroundColor}
        {...box}
      />
    )
  }
  // `item` is spread last, so its own values win over the table's. Three items get separators
  // after indexes 0 and 1.
  return (
    <VStack borderRadius={RADIUS_PX.xl} {...box}>
      {items.map(({ key, ...item }, index) => (
        <View key={key}>
          <TableViewItem
            isTop={index === 0}
            isBottom={index === items.length - 1}
            backgroundColor={backgroundColor}
            {...item}
          />
          {index < items.length - 1 && (
            <RowSeparator
              backgroundColor={item.backgroundColor ?? backgroundColor}
              separatorLeftMargin={separatorLeftMargin}
              separatorHeight={separatorHeight}
            />
          )}
        </View>
      ))}
    </VStack>
  )
}
