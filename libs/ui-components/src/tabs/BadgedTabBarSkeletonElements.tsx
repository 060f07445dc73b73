/*
 * Yields `count` pill-shaped placeholders as a bare array, leaving their arrangement to the
 * parent.
 */
import { Skeleton } from '@ui/skeleton/Skeleton'
import { RADIUS_PX } from '@ui/theme/radii'

export function BadgedTabBarSkeletonElements({ count }: { count: number }) {
  return Array.from({ length: count }, (_, index) => (
    <Skeleton key={index} width="70px" height="30px" borderRadius={RADIUS_PX.full} />
  ))
}
