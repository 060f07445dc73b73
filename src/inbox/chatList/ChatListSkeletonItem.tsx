/*
 * Placeholder in the shape of a chat row: a round block for the avatar beside two bars for the
 * name and the message preview.
 */
import { HStack, VStack } from '@ui/primitives/Stack'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

export function ChatListSkeletonItem() {
  // The paddings equal those of ChatListItem, so the row's edges stay put when real content
  // replaces it.
  return (
    <HStack
      alignItems="center"
      gap={SPACES[8]}
      paddingH={SPACES[24]}
      paddingV={SPACES[10]}
      backgroundColor={COLORS.white}
    >
      <Skeleton width={44} height={44} borderRadius={RADIUS_PX.full} />
      <VStack flex={1} gap={5}>
        <Skeleton width="70%" height={14} borderRadius={RADIUS_PX.full} />
        <Skeleton width={72} height={12} borderRadius={RADIUS_PX.full} />
      </VStack>
    </HStack>
  )
}
