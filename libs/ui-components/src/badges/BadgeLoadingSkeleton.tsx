/*
 * Draws a pill-shaped placeholder for a loading badge; the caller's props come last and replace
 * its measures.
 */
import type { ComponentProps } from 'react'

import { Skeleton } from '@ui/skeleton/Skeleton'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

export function BadgeLoadingSkeleton(props: ComponentProps<typeof Skeleton>) {
  return <Skeleton height={SPACES[42]} minWidth="60px" borderRadius={RADIUS_PX.full} {...props} />
}
