/*
 * Draws a static placeholder for a page with a short title, three rows, a separator and a button;
 * it takes no props and keeps no state.
 */
import { Separator } from '@ui/cards/Separator'
import { VStack } from '@ui/primitives/Stack'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

export function PaymentMethodsSkeleton() {
  // The container fills the height left by its parent, so the grey background covers the page
  // while the blocks keep their fixed heights.
  return (
    <VStack
      flex={1}
      gap={SPACES[16]}
      paddingH={SPACES[24]}
      paddingV={SPACES[16]}
      backgroundColor={COLORS.gray[100]}
    >
      <Skeleton width="40%" height={24} borderRadius={RADIUS_PX.full} />
      <Skeleton height={66} borderRadius={10} />
      <Skeleton height={66} borderRadius={10} />
      <Skeleton height={66} borderRadius={10} />
      <Separator />
      <Skeleton height={44} borderRadius={12} />
    </VStack>
  )
}
