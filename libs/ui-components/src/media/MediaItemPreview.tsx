/*
 * Draws a tile with one of two faces: the picture, if `useLoadablePicture` gives a source, or else
 * a coloured panel with the title and the icon of the type. The type's icon is always part of the
 * panel, but on a picture it appears for a video only. The chosen face is built first and then, if
 * there is an aspect ratio, put into a wrapper that sets the outer size.
 */
import { Icon, type IconName } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { AttachmentIcon, ImageIcon } from '@ui/icons/semanticIcons'
import { Image } from '@ui/images/Image'
import { useLoadablePicture } from '@ui/images/useLoadablePicture'
import { Box, type BoxProps } from '@ui/primitives/Box'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

/**
 * `satisfies` checks each value as an icon name yet keeps the exact keys, from which
 * `MediaItemType` is derived; a new type is added here alone.
 */
const typeIcons = {
  image: ImageIcon,
  audio: PlavernIcon.Audio_20,
  video: PlavernIcon.PlayFilled_20,
  quiz: PlavernIcon.FaqOutline_20,
  pdf: AttachmentIcon,
} satisfies Record<string, IconName>

export type MediaItemType = keyof typeof typeIcons

interface MediaItemPreviewProps {
  imageSrc?: string | null
  /**
   * Visible text on the panel; on a picture it serves as the `alt` text instead.
   */
  title?: string
  type?: MediaItemType
  width?: BoxProps['width']
  height?: BoxProps['height']
  /** Width over height; the tile then follows its width. */
  aspectRatio?: number
}

/** The tile of a course item or of a post's attachment. */
export function MediaItemPreview({
  imageSrc,
  title,
  type,
  width = '100%',
  height,
  aspectRatio,
}: MediaItemPreviewProps) {
  // With a ratio the tile fills its wrapper and `height` goes unused: a width of 200 and a ratio
  // of 2 give a tile of 200 by 100. A ratio of 0 counts as absent.
  const size = aspectRatio ? ({ width: '100%', height: '100%' } as const) : { width, height }
  const icon = type && typeIcons[type]
  const bigIcon = icon && <Icon name={icon} size="3xl" color={COLORS.white} />

  const picture = useLoadablePicture(imageSrc)

  // The picture has a clipped layer of its own at `zIndex` 1, so the play icon needs 2 to lie
  // above it.
  const tile = picture.source ? (
    <Box
      {...size}
      alignItems="center"
      justifyContent="center"
      backgroundColor={COLORS.darkGrayAlpha[600]}
      borderRadius={RADIUS_PX.md}
    >
      <Box
        position="absolute"
        zIndex={1}
        width="100%"
        height="100%"
        overflow="hidden"
        borderRadius={RADIUS_PX.md}
      >
        <Image {...picture} alt={title} width="100%" height="100%" />
      </Box>
      {type === 'video' && <Box zIndex={2}>{bigIcon}</Box>}
    </Box>
  ) : (
    <Box {...size} padding={SPACES[8]} backgroundColor={COLORS.blacks[500]} borderRadius={RADIUS_PX.md}>
      {!!title && (
        <Text variant="caption3" color={COLORS.white} numberOfLines={2}>
          {title}
        </Text>
      )}
      {type === 'pdf' && (
        <Text variant="caption2Caps" bold color={COLORS.white}>
          Pdf
        </Text>
      )}
      <Box style={styles.centre}>{bigIcon}</Box>
    </Box>
  )

  return aspectRatio ? (
    <Box width={width} aspectRatio={aspectRatio}>
      {tile}
    </Box>
  ) : (
    tile
  )
}

/**
 * Stretched over the whole tile, so the icon is centred on the tile and not in the space left
 * under the title.
 */
const styles = createStyles({
  centre: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    right: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
