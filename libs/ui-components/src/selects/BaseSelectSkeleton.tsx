/*
 * Draws a loading placeholder with rounded corners, which the caller's own props can override.
 */
import type { ComponentProps } from 'react'

import { Skeleton } from '@ui/skeleton/Skeleton'
import { RADIUS_PX } from '@ui/theme/radii'

export function BaseSelectSkeleton(props: ComponentProps<typeof Skeleton>) {
  return <Skeleton borderRadius={RADIUS_PX.xl} {...props} />
}
