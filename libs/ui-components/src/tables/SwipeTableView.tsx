/*
 * Draws a list of rows in swipeable wrappers and holds the key of the open row as its only state.
 * A row reports that it opens or closes, the state changes, and each row learns from comparing its
 * own key whether it is open, so opening one closes the one before. Deleting only notifies the
 * caller, who owns `items`. While loading, a skeleton replaces the rows.
 */
import { useState } from 'react'
import { ScrollView } from 'react-native'

import { Box } from '@ui/primitives/Box'
import { createStyles } from '@ui/styles/createStyles'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'

import { RowSeparator, type RowSeparatorProps } from './RowSeparator'
import { SwipeRow } from './SwipeRow'
import { TableViewItem, type TableViewItemData } from './TableViewItem'
import { TableViewSkeleton } from './TableViewSkeleton'

interface SwipeTableViewProps extends Omit<RowSeparatorProps, 'separatorHeight'> {
  items: readonly TableViewItemData[]
  isLoading?: boolean
  /** Called with the row's key; the row stays until `items` lacks it. */
  onRowDelete: (key: string) => void
  scrollEnabled?: boolean
  disableSwipe?: boolean
}

/**
 * Compared with a row's key, not with its position: the preview shows only in a table that has a
 * row keyed '0'.
 */
const PREVIEWED_KEY = '0'

/** A table whose rows uncover a delete button when swiped to the left, one row at a time. */
export function SwipeTableView({
  items,
  isLoading = false,
  backgroundColor = COLORS.gray[100],
  separatorLeftMargin,
  onRowDelete,
  scrollEnabled = false,
  disableSwipe = false,
}: SwipeTableViewProps) {
  // Undefined while no row is open. A row that closes clears this only if it still holds its own
  // key: when B has opened in the meantime, a late report from A leaves B open.
  const [openKey, setOpenKey] = useState<string>()
  const close = () => setOpenKey(undefined)

  if (isLoading) {
    return <TableViewSkeleton separatorLeftMargin={separatorLeftMargin} backgroundColor={backgroundColor} />
  }
  return (
    <ScrollView scrollEnabled={scrollEnabled} style={styles.table}>
      {items.map(({ key, onPress, ...item }, index) => {
        const isTop = index === 0
        // A single item is both top and bottom, so it gets all four rounded corners and no
        // separator.
        const isBottom = index === items.length - 1
        // Pressing an open row closes it instead of running the item's own `onPress`.
        const isOpen = key === openKey
        return (
          <SwipeRow
            key={key}
            name={item.text}
            isTop={isTop}
            isBottom={isBottom}
            isOpen={isOpen}
            isLocked={disableSwipe}
            hasPreview={!disableSwipe && key === PREVIEWED_KEY}
            onOpenChange={opens =>
              setOpenKey(current => (opens ? key : current === key ? undefined : current))
            }
            onDelete={() => {
              // The next row may take over the key of this one, and must not lie open then.
              close()
              onRowDelete(key)
            }}
          >
            <Box backgroundColor={backgroundColor} style={[isTop && styles.top, isBottom && styles.bottom]}>
              <TableViewItem
                isTop={isTop}
                isBottom={isBottom}
                backgroundColor={backgroundColor}
                onPress={isOpen ? close : onPress}
                {...item}
              />
              {!isBottom && (
                <RowSeparator backgroundColor={backgroundColor} separatorLeftMargin={separatorLeftMargin} />
              )}
            </Box>
          </SwipeRow>
        )
      })}
    </ScrollView>
  )
}

const styles = createStyles({
  table: { flexGrow: 0 },
  top: { borderTopLeftRadius: RADIUS_PX.xl, borderTopRightRadius: RADIUS_PX.xl },
  bottom: { borderBottomLeftRadius: RADIUS_PX.xl, borderBottomRightRadius: RADIUS_PX.xl },
})
