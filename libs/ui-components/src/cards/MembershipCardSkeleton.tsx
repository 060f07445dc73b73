/*
 * Draws the placeholder of a membership card: a title with a pill, an optional host row and two
 * blocks pushed to opposite edges. These rows sit in one `Box` and space themselves with margins,
 * so the gap that `Card` sets falls only between them and the button.
 */
import { Box } from '@ui/primitives/Box'
import { HStack } from '@ui/primitives/Stack'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import { Card, type CardProps } from './Card'

interface MembershipCardSkeletonProps extends Pick<CardProps, 'marginH' | 'withShadow'> {
  /**
   * Adds a last block that sets neither width nor height and so relies on the defaults of
   * `Skeleton`.
   */
  withButton?: boolean
  /**
   * Adds a row with a small round picture and a name 100 pixels wide.
   */
  withHost?: boolean
}

export function MembershipCardSkeleton({
  withButton,
  withHost,
  withShadow,
  marginH,
}: MembershipCardSkeletonProps) {
  return (
    <Card withShadow={withShadow} marginH={marginH}>
      <Box>
        <HStack gap={SPACES[12]}>
          <Skeleton height={SPACES[24]} flex={5} borderRadius={RADIUS_PX.md} />
          <Skeleton height={SPACES[18]} width={SPACES[40]} flex={1} borderRadius={RADIUS_PX.full} />
        </HStack>
        {withHost && (
          <HStack marginTop={SPACES[2]}>
            <Skeleton height={SPACES[16]} width={SPACES[16]} borderRadius={RADIUS_PX.full} />
            <Skeleton height={SPACES[16]} width="100px" borderRadius={RADIUS_PX.full} />
          </HStack>
        )}
        <HStack marginTop={SPACES[16]} justifyContent="space-between">
          <Skeleton height={SPACES[32]} width="90px" borderRadius={RADIUS_PX.md} />
          <Skeleton height={SPACES[32]} width="120px" borderRadius={RADIUS_PX.md} />
        </HStack>
      </Box>
      {withButton && <Skeleton borderRadius={RADIUS_PX.md} />}
    </Card>
  )
}
