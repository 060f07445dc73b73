import type { ReactNode } from 'react'

import { LoadFailed } from '@/components/states/LoadFailed'
import { repeat } from '@ui/lists/repeat'
import { VStack } from '@ui/primitives/Stack'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

const SKELETON_COUNT = 10

interface WizardOptionsProps {
  isLoading?: boolean
  /** Asks again; given where the options could not be loaded. */
  onRetry?: () => unknown
  isEmpty: boolean
  emptyText: string
  children: ReactNode
}

/** The options of a step, with what it shows while they load, when they failed and when there are none. */
export function WizardOptions({ isLoading, onRetry, isEmpty, emptyText, children }: WizardOptionsProps) {
  if (isLoading) {
    return (
      <VStack gap={SPACES[8]}>
        {repeat(<Skeleton height={SPACES[50]} borderRadius={RADIUS_PX.xl} />, SKELETON_COUNT)}
      </VStack>
    )
  }
  if (onRetry) return <LoadFailed onRetry={() => void onRetry()} />
  if (isEmpty) {
    return (
      <Text variant="footnote" color={COLORS.blacks[100]} textAlign="center">
        {emptyText}
      </Text>
    )
  }
  return <VStack gap={SPACES[8]}>{children}</VStack>
}
