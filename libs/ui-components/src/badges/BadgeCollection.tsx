/*
 * Lays badges out in a row that wraps onto further lines, and draws a pill-shaped placeholder for
 * a badge that is still loading.
 */
import type { ComponentProps, ReactNode } from 'react'

import { HStack } from '@ui/primitives/Stack'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

export function BadgeCollection({ children }: { children: ReactNode }) {
  return <HStack flexWrap="wrap">{children}</HStack>
}

/**
 * The caller's props come last and replace these measures.
 */
export function BadgeLoadingSkeleton(props: ComponentProps<typeof Skeleton>) {
  return <Skeleton height={SPACES[42]} minWidth="60px" borderRadius={RADIUS_PX.full} {...props} />
}
