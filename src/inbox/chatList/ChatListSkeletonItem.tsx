import { COLORS, HStack, RADIUS_PX, Skeleton, SPACES, VStack } from '@ui'

export function ChatListSkeletonItem() {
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
