/*
 * Shows the route's pictures in a gallery over a black screen, starting at `initialIndex`. A tap,
 * a pull down and the corner button all end in `close`, which acts only while the screen is
 * focused. A pull can reach it through three of the gallery's callbacks, so one gesture may ask
 * for closing more than once. `ViewedPicture` draws a single picture at the size of the window,
 * with a spinner until it has loaded.
 */
import { useNavigation } from '@react-navigation/native'
import { useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useWindowDimensions } from 'react-native'
import { scheduleOnRN } from 'react-native-worklets'
import { Gallery, type GalleryRefType, type VerticalPullOptions } from 'react-native-zoom-toolkit'

import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'
import { LoadingIcon } from '@ui/buttons/LoadingIcon'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { ImageIcon } from '@ui/icons/semanticIcons'
import { useLoadablePicture } from '@ui/images/useLoadablePicture'
import { StatusBar } from '@ui/layout/StatusBar'
import { CornerButton } from '@ui/media/CornerButton'
import { Picture } from '@ui/platform/Picture'
import { Box } from '@ui/primitives/Box'
import { createStyles } from '@ui/styles/createStyles'
import { COLORS } from '@ui/theme/colors'

/**
 * A pull must go further down than this to close the viewer; exactly 100 is not enough.
 */
const CLOSING_PULL = 100

/** Pictures over the whole screen, to swipe through and to zoom into. */
export function ImageViewer() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const gallery = useRef<GalleryRefType>(null)
  const { imageUrls, initialIndex } = useScreenParams(Screens.IMAGE_VIEWER)

  // One pull can be reported several times.
  const close = () => {
    if (navigation.isFocused()) navigation.goBack()
  }
  // Swipes and pans may also be attempts to move a zoomed picture about, so they close only at
  // scale 1. While the ref is still null the comparison fails and nothing closes.
  const closeUnlessZoomed = () => {
    if (gallery.current?.getState().scale === 1) close()
  }
  // This runs on the UI thread, so `close`, which works with navigation, has to be handed to the
  // JS thread. Until the finger is lifted `released` is false, and the pull can still be taken
  // back.
  const handlePull = ({ translateY, released }: VerticalPullOptions) => {
    'worklet'
    if (released && translateY > CLOSING_PULL) scheduleOnRN(close)
  }

  return (
    <Box flex={1} backgroundColor={COLORS.black}>
      <StatusBar style="light" />
      <Gallery
        ref={gallery}
        data={imageUrls}
        initialIndex={initialIndex}
        renderItem={(url, index) => (
          <ViewedPicture
            url={url}
            alt={t('Picture {{number}} of {{total}}', { number: index + 1, total: imageUrls.length })}
          />
        )}
        tapOnEdgeToItem={false}
        onTap={close}
        onVerticalPull={handlePull}
        onSwipe={direction => {
          if (direction === 'down') closeUnlessZoomed()
        }}
        // Browsers hide a touch's first steps from the gallery, which then takes no pull for one.
        onPanEnd={({ translationX, translationY }) => {
          // The pull must also be longer than it is wide: 150 down with 120 sideways closes, 150
          // down with 180 sideways does not.
          if (translationY > Math.max(CLOSING_PULL, Math.abs(translationX))) closeUnlessZoomed()
        }}
      />
      <CornerButton
        side="right"
        icon={PlavernIcon.CrossOutline_20}
        onPress={close}
        accessibilityLabel={t('Close')}
      />
    </Box>
  )
}

function ViewedPicture({ url, alt }: { url: string; alt: string }) {
  const { width, height } = useWindowDimensions()
  const picture = useLoadablePicture(url)
  // Turns false with `onLoad`. Without a source the icon is drawn instead, and this flag has no
  // effect.
  const [isLoading, setLoading] = useState(true)

  return (
    <Box width={width} height={height} alignItems="center" justifyContent="center">
      {picture.source ? (
        <>
          <Picture
            {...picture}
            alt={alt}
            contentFit="contain"
            onLoad={() => setLoading(false)}
            style={styles.picture}
          />
          {isLoading && <LoadingIcon backgroundColor={COLORS.blacks[300]} foregroundColor={COLORS.white} />}
        </>
      ) : (
        <Icon name={ImageIcon} size="3xl" color={COLORS.white} />
      )}
    </Box>
  )
}

/**
 * Taken out of the layout, so that the spinner is centred over the picture and not placed below
 * it.
 */
const styles = createStyles({ picture: { position: 'absolute', width: '100%', height: '100%' } })
