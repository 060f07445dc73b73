import type { ComponentProps, ReactNode } from 'react'

import { Chip } from '@ui/badges/Chip'
import { ScrollView } from '@ui/platform/scroll/ScrollView'
import { HStack } from '@ui/primitives/Stack'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { createStyles } from '@ui/styles/createStyles'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

interface ChipRowProps {
  items: (ComponentProps<typeof Chip> & { key: string })[]
  trailingItem?: ReactNode
}

/** Choices side by side; more than fit are reached by scrolling. */
export function ChipRow({ items, trailingItem }: ChipRowProps) {
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.toEdges}
      contentContainerStyle={styles.row}
    >
      {items.map(({ key, ...chip }) => (
        <Chip key={key} {...chip} />
      ))}
      {trailingItem}
    </ScrollView>
  )
}

export function ChipRowSkeleton() {
  return (
    <HStack gap={SPACES[8]}>
      {[5, 3, 4].map(share => (
        <Skeleton key={share} flex={share} height={SPACES[36]} borderRadius={RADIUS_PX['3xl']} />
      ))}
    </HStack>
  )
}

/** Above and below a chip: what scrolls cuts off touches at its edge. */
const TOUCH_ROOM = 4

const styles = createStyles({
  // Chips leave at the edge of the card, not at the edge of its text.
  toEdges: { marginHorizontal: -16, marginVertical: -TOUCH_ROOM },
  row: {
    minWidth: '100%',
    alignItems: 'center',
    gap: SPACES[8],
    paddingVertical: TOUCH_ROOM,
    paddingHorizontal: SPACES[16],
  },
})
