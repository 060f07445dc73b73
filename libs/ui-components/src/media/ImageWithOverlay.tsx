/*
 * Draws a thumbnail of fixed size in two layers: the picture or its placeholder below, and an
 * absolutely placed layer of equal size above it with the status, play icon and duration.
 * `useLoadablePicture` decides on the lower layer: while its result has a `source`, that result is
 * spread onto the image, otherwise the placeholder shows. The badges appear in both cases; only
 * the tint of the upper layer depends on the picture.
 */
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'

import { Badge, BadgeSize } from '@ui/badges/Badge'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { Image, type ImageProps } from '@ui/images/Image'
import { useLoadablePicture } from '@ui/images/useLoadablePicture'
import { Box } from '@ui/primitives/Box'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

/**
 * The same measures go to the frame, the lower layer and the overlay, so the three coincide.
 */
const sizes = {
  sm: { width: '160px', height: '90px' },
  md: { width: '140px', height: '110px' },
  lg: { width: '240px', height: '130px' },
} as const

interface ImageWithOverlayProps extends Pick<ImageProps, 'source' | 'borderRadius'> {
  size?: keyof typeof sizes
  /** Shown while there is no picture, and when it can't be loaded. */
  placeholderImageComponent?: ReactNode
  status?: string | null
  showPlayIcon?: boolean
  /**
   * Shown as given. The `!!` at its use turns an empty string into false, because React Native
   * accepts no bare string outside a text element.
   */
  videoDurationText?: string
}

/** The thumbnail of a video or a course. */
export function ImageWithOverlay({
  size = 'lg',
  source,
  placeholderImageComponent,
  borderRadius,
  status,
  showPlayIcon,
  videoDurationText,
}: ImageWithOverlayProps) {
  const picture = useLoadablePicture(source)
  const measures = sizes[size]

  // `??` lets a radius of 0 through, so square corners are possible; only an absent radius becomes
  // `xl`. The frame clips its layers to that shape. The tint lies over a picture alone and leaves
  // a placeholder undimmed.
  return (
    <Box {...measures} borderRadius={borderRadius ?? RADIUS_PX.xl} overflow="hidden">
      {picture.source ? (
        <Image {...measures} {...picture} borderRadius={borderRadius} />
      ) : (
        <Box {...measures}>{placeholderImageComponent}</Box>
      )}
      <Box
        {...measures}
        position="absolute"
        alignItems="center"
        justifyContent="center"
        padding={SPACES[12]}
        borderRadius={borderRadius}
        backgroundColor={picture.source ? COLORS.darkGrayAlpha[400] : undefined}
      >
        <Box position="absolute" top={SPACES[10]} left={SPACES[10]}>
          <ContentStatusBadge status={status} />
        </Box>
        {showPlayIcon && <Icon name={PlavernIcon.PlayFilled_20} size="xl" color={COLORS.white} />}
        {!!videoDurationText && (
          <Box position="absolute" bottom={SPACES[10]} right={SPACES[10]}>
            <VideoDurationBadge durationText={videoDurationText} />
          </Box>
        )}
      </Box>
    </Box>
  )
}

interface ContentStatusBadgeProps {
  /** The server's word for it. */
  status?: string | null
}

/**
 * Each `text` is also the translation key, so changing one here means changing it in the
 * translations too.
 */
const statusLooks: Partial<Record<string, { text: string; backgroundColor: string; textColor: string }>> = {
  new: { text: 'NEW!', backgroundColor: COLORS.lightAlpha[400], textColor: COLORS.black },
  purchased: { text: 'Purchased', backgroundColor: COLORS.darkAlpha[500], textColor: COLORS.white },
}

export function ContentStatusBadge({ status }: ContentStatusBadgeProps) {
  // The hook stands before the early return, so that it runs on every render even when the status
  // comes or goes.
  const { t } = useTranslation()
  if (!status) return null
  const { text, backgroundColor = COLORS.darkAlpha[500], textColor } = statusLooks[status] ?? {}
  // `text &&` keeps an undefined text from being passed to `t`.
  return (
    <Badge size={BadgeSize.SM} backgroundColor={backgroundColor} textColor={textColor}>
      {text && t(text)}
    </Badge>
  )
}

export function VideoDurationBadge({ durationText }: { durationText: string }) {
  return (
    <Badge size={BadgeSize.SM} backgroundColor={COLORS.darkAlpha[500]} textColor={COLORS.white}>
      {durationText}
    </Badge>
  )
}
