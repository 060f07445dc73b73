/*
 * Renders either a picture or initials on a coloured disc, in the same ring and the same sizes. An
 * address that failed to load is remembered by useLoadablePicture, which then gives no source, so
 * the bundled default picture takes its place.
 */
import { Text, View, type StyleProp, type ImageStyle } from 'react-native'

import type { PictureSource } from '@ui/platform/pictureTypes'
import { createStyles } from '@ui/styles/createStyles'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { readableColor } from '@ui/theme/readableColor'
import { STYLED_AVATAR_SIZES, type AvatarSize } from '@ui/theme/sizes'
import { SPACES } from '@ui/theme/spaces'

import { Image } from './Image'
import { useLoadablePicture } from './useLoadablePicture'

const defaultUser: PictureSource = require('../assets/imgs/default_user.png')

/** Which of the three is passed decides, not its value: an empty address shows the default picture. */
type AvatarContent =
  | { sourceUri: string | null | undefined }
  | { source: PictureSource | undefined }
  | { initials: string; backgroundColor?: string }

type AvatarProps = AvatarContent & { size?: AvatarSize; style?: StyleProp<ImageStyle> }

/** A person or a host in a circle. */
export function Avatar({ size = 'md', style, ...content }: AvatarProps) {
  // The hook has to run on every render, whichever content is passed, so initials hand it null and
  // leave its result unused.
  const source = 'sourceUri' in content ? content.sourceUri : 'source' in content ? content.source : null
  const picture = useLoadablePicture(source)

  if ('sourceUri' in content || 'source' in content) {
    const { width, height } = STYLED_AVATAR_SIZES[size]
    return (
      <Image
        source={picture.source ?? defaultUser}
        onError={picture.onError}
        width={width}
        height={height}
        borderRadius={RADIUS_PX.full}
        style={[styles.ring, style]}
      />
    )
  }
  if (!('initials' in content)) return null

  const { initials, backgroundColor = COLORS.primary[500] } = content
  const { fontSize, ...disc } = sizes[size]
  // Shrinks the initials only when they would be too wide: a font size of 24 in a disc 30 wide
  // becomes 30 / 1.5 = 20, while a size of 16 would stay.
  const fittingSize = Math.min(fontSize, disc.width / INITIALS_WIDTH)
  return (
    <View style={[styles.ring, styles.disc, disc, { backgroundColor }, style]}>
      <Text
        numberOfLines={1}
        ellipsizeMode="clip"
        style={[styles.initials, { fontSize: fittingSize, color: readableColor(backgroundColor) }]}
      >
        {initials}
      </Text>
    </View>
  )
}

/** Of two capitals, in font sizes. The theme's large initials would leave their discs. */
const INITIALS_WIDTH = 1.5

/**
 * Image takes these sizes as px texts, but the disc and the division above need the numbers that
 * createStyles makes of them.
 */
const sizes = createStyles(STYLED_AVATAR_SIZES)

const styles = createStyles({
  ring: { borderWidth: SPACES['0.5'], borderColor: COLORS.neutralAlpha[500] },
  disc: { borderRadius: RADIUS_PX.full, alignItems: 'center', justifyContent: 'center' },
  initials: { textAlign: 'center' },
})
