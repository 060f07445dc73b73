import { COLORS, RADIUS_PX, Separator, Skeleton, SPACES, VStack } from '@ui'

export function PaymentMethodsSkeleton() {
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
