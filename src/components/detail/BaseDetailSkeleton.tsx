/*
 * Draws grey shapes where a detail screen will have its picture, small caption, title, properties
 * and text. The flags choose which of them appear, and the spacing shifts with them, so that the
 * real content lands in about the same place. BaseDetailView passes the flags and shows this while
 * its record loads.
 */
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { Box } from '@ui/primitives/Box'
import { HStack, VStack } from '@ui/primitives/Stack'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import { PropertiesSection } from './PropertiesSection'

interface BaseDetailSkeletonProps {
  showHeroImage?: boolean
  /** Width over height: the content must not move when the picture comes. */
  heroImageAspectRatio?: number
  showProperties?: boolean
}

/**
 * Added to the top inset when there is no picture, so the shapes start below the header: an inset
 * of 47 gives a padding of 97. With a picture the padding is 0 and the picture reaches up under
 * the header.
 */
const HEADER_HEIGHT = 50
/**
 * One row for each width. The widths also serve as React keys, so they must differ from each
 * other.
 */
const PROPERTY_WIDTHS = [120, 160, 140]

/** The shape of a detail screen while its record loads. */
export function BaseDetailSkeleton({
  showHeroImage = false,
  heroImageAspectRatio = 2,
  showProperties = false,
}: BaseDetailSkeletonProps) {
  const { top, bottom } = useSafeAreaInsets()

  // The last shape grows to fill whatever height the others leave, down to the bottom inset.
  return (
    <VStack
      flex={1}
      gap={SPACES[16]}
      paddingTop={showHeroImage ? 0 : HEADER_HEIGHT + top}
      paddingBottom={bottom}
    >
      {showHeroImage ? (
        <Skeleton height="auto" aspectRatio={heroImageAspectRatio} />
      ) : (
        <Box height={SPACES[16]} />
      )}
      <VStack
        flexGrow={1}
        paddingH={SPACES[24]}
        paddingTop={showHeroImage ? SPACES[16] : 0}
        paddingBottom={SPACES[16]}
      >
        <Skeleton height={SPACES[12]} width={120} borderRadius={RADIUS_PX.full} />
        <Skeleton
          height={34}
          width="80%"
          borderRadius={RADIUS_PX.full}
          marginTop={SPACES[8]}
          marginBottom={showProperties ? SPACES[16] : 0}
        />
        {showProperties && (
          <PropertiesSection>
            {PROPERTY_WIDTHS.map(width => (
              <HStack key={width} gap={SPACES[8]}>
                <Skeleton height={SPACES[20]} width={SPACES[20]} borderRadius={RADIUS_PX.full} />
                <Skeleton height={SPACES[20]} width={width} borderRadius={RADIUS_PX.full} />
              </HStack>
            ))}
          </PropertiesSection>
        )}
        <Skeleton flexGrow={1} marginTop={SPACES[16]} borderRadius={SPACES[16]} />
      </VStack>
    </VStack>
  )
}
