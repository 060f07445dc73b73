/*
 * Draws the placeholder for a host that is still loading: a round picture and two bars in place of
 * the name and a detail.
 */
import { View } from 'react-native'

import { VStack } from '@ui/primitives/Stack'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import { hostRowStyles } from './HostDiscoveryHostItem'

/**
 * Set by hand, because the bars hold no text that would size the row.
 */
const HEIGHT = 86
const PICTURE_SIZE = 48

export function HostDiscoveryHostItemSkeleton() {
  return (
    <View style={[hostRowStyles.row, { height: HEIGHT }]}>
      <Skeleton width={PICTURE_SIZE} height={PICTURE_SIZE} borderRadius={RADIUS_PX.full} />
      <VStack width="60%" gap={SPACES[8]}>
        <Skeleton width="60%" height={SPACES[14]} borderRadius={RADIUS_PX.sm} />
        <Skeleton width="100%" height={SPACES[12]} borderRadius={RADIUS_PX.sm} />
      </VStack>
    </View>
  )
}
