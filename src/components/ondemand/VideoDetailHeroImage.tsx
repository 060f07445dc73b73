/*
 * Shows a video's still in a 16:9 frame, and for a viewer with access lays a play icon over it and
 * makes the whole frame one button. Without access the same still stands alone, with nothing to
 * press. The box props are spread last, so a caller can override even the ratio and the clipping.
 */
import { Pressable } from '@ui/buttons/Pressable'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { Image } from '@ui/images/Image'
import { Box, type BoxProps } from '@ui/primitives/Box'
import { createStyles } from '@ui/styles/createStyles'
import { COLORS } from '@ui/theme/colors'

export const VIDEO_STILL_RATIO = 16 / 9

interface VideoDetailHeroImageProps extends Omit<BoxProps, 'children'> {
  uri?: string | null
  /** The video's title. */
  alt: string
  hasAccess: boolean
  onPress: () => void
}

/** The still of a video, to press for watching it. */
export function VideoDetailHeroImage({ uri, alt, hasAccess, onPress, ...box }: VideoDetailHeroImageProps) {
  // Null, undefined and an empty string all become `false`, which React leaves out; the frame
  // keeps its shape without a picture.
  const still = !!uri && <Image source={uri} alt={alt} width="100%" height="100%" />

  return (
    <Box aspectRatio={VIDEO_STILL_RATIO} overflow="hidden" {...box}>
      {hasAccess ? (
        <Pressable aria-label={alt} onPress={onPress} style={styles.fill}>
          {still}
          <Box style={[styles.fill, styles.veil]}>
            <Icon name={PlavernIcon.PlayFilled_20} size="xl" color={COLORS.white} />
          </Box>
        </Pressable>
      ) : (
        still
      )}
    </Box>
  )
}

const styles = createStyles({
  fill: { position: 'absolute', width: '100%', height: '100%' },
  veil: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.2)' },
})
