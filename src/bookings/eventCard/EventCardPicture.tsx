/*
 * Draws the event's picture, or a default image if there is no source for it, and lays the host's
 * small avatar over its lower left corner when one is given.
 */
import { View } from 'react-native'

import { Avatar } from '@ui/images/Avatar'
import { DefaultEventImage } from '@ui/images/DefaultEventImage'
import { Image } from '@ui/images/Image'
import { useLoadablePicture } from '@ui/images/useLoadablePicture'
import { createStyles } from '@ui/styles/createStyles'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

interface EventCardPictureProps {
  eventImageUri?: string | null
  hostImageUri?: string | null
}

export function EventCardPicture({ eventImageUri, hostImageUri }: EventCardPictureProps) {
  // A hook, so it has to stay above the early return below: React needs the same hooks in each
  // render.
  const eventImage = useLoadablePicture(eventImageUri)

  const picture = eventImage.source ? (
    <Image
      {...eventImage}
      width={SPACES[56]}
      height={SPACES[56]}
      borderRadius={RADIUS_PX.xl}
      style={styles.picture}
    />
  ) : (
    <DefaultEventImage />
  )

  // An empty address counts as no host. The picture then goes back without the wrapper, which is
  // there to give the avatar a box to be positioned in.
  if (!hostImageUri) return picture
  return (
    <View style={styles.withHost}>
      {picture}
      <View style={styles.host}>
        <Avatar sourceUri={hostImageUri} size="xs" />
      </View>
    </View>
  )
}

/**
 * The white padding sets the avatar off from the picture. Its lower left radius is the same as the
 * picture's, so that the two corners coincide.
 */
const styles = createStyles({
  // As high as the picture, whatever stands beside it: the host's picture is pinned to its corner.
  withHost: { alignSelf: 'flex-start' },
  picture: { borderWidth: SPACES[1], borderColor: COLORS.neutralAlpha[500] },
  host: {
    position: 'absolute',
    left: 0,
    bottom: 0,
    padding: SPACES[2],
    backgroundColor: COLORS.white,
    borderTopRightRadius: RADIUS_PX.lg,
    borderBottomLeftRadius: RADIUS_PX.xl,
  },
})
