/*
 * Frames the room's drawing in a window that a button switches between normal and double size. One
 * animated number, the zoom, sets the window's aspect ratio, and the drawing grows with the
 * window's height. A plain state beside it decides scrolling and the button's icon and label. The
 * skeleton takes the same shape as the window before zooming.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Platform, ScrollView, View } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'

import { ButtonSize, ButtonVariant } from '@ui/buttons/buttonLooks'
import { IconButton } from '@ui/buttons/IconButton'
import { shadowMixin } from '@ui/cards/shadowMixin'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { createStyles } from '@ui/styles/createStyles'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import { RoomMapContent, type RoomMapContentProps } from './RoomMapContent'

/**
 * Width to height of the window at zoom 1, shared by the content and the skeleton so that their
 * proportions agree.
 */
const MAP_VIEWPORT_BASE_ASPECT_RATIO = 1.8
const DEFAULT_ZOOM_VALUE = 1
const MAX_ZOOM_VALUE = 2

/** A room's map, which can be enlarged and moved. */
export function RoomMap(props: RoomMapContentProps) {
  const { t } = useTranslation()
  const [isZoomedIn, setIsZoomedIn] = useState(false)
  const zoom = useSharedValue(DEFAULT_ZOOM_VALUE)
  // The width is fixed, so dividing the ratio makes the window taller. At 360 wide, zoom 1 gives
  // 1.8 and a height of 200; zoom 2 gives 0.9 and 400. Content that keeps its ratio of 1.8 at that
  // height is then 720 wide, twice the window.
  const windowStyle = useAnimatedStyle(() => ({ aspectRatio: MAP_VIEWPORT_BASE_ASPECT_RATIO / zoom.get() }))

  // The zoom glides to its new value, while the state switches at once: scrolling and the icon
  // change as the animation starts.
  const toggleZoom = () => {
    zoom.set(withTiming(isZoomedIn ? DEFAULT_ZOOM_VALUE : MAX_ZOOM_VALUE))
    setIsZoomedIn(!isZoomedIn)
  }

  return (
    <View style={[styles.map, { backgroundColor: props.mapColors.canvasColor[500] }]}>
      <Animated.View style={[styles.window, windowStyle]}>
        <ScrollView
          scrollEnabled={isZoomedIn}
          // On an iPhone the content's width alone decides, and moving up and down stays possible.
          horizontal={Platform.OS !== 'ios'}
          contentContainerStyle={styles.content}
        >
          <View style={styles.drawing}>
            <RoomMapContent {...props} />
          </View>
        </ScrollView>
      </Animated.View>
      <View style={styles.zoomButton}>
        <IconButton
          size={ButtonSize.SMALL}
          variant={ButtonVariant.BEZELED}
          icon={isZoomedIn ? PlavernIcon.ZoomOutOutline_20 : PlavernIcon.ZoomInOutline_20}
          accessibilityLabel={isZoomedIn ? t('Zoom out') : t('Zoom in')}
          onPress={toggleZoom}
        />
      </View>
    </View>
  )
}

export function RoomMapSkeleton() {
  return <Skeleton width="100%" height="auto" style={styles.skeleton} />
}

/**
 * The drawing's ratio of 2 matches the 800 by 400 view box of RoomMapContent, so the drawing fills
 * its box without bars. It is a little flatter than the content: 360 wide makes it 180 high within
 * 200. The map clips its overflow to keep the rounded corners.
 */
const styles = createStyles({
  map: {
    ...shadowMixin,
    width: '100%',
    alignItems: 'flex-end',
    borderRadius: RADIUS_PX.xl,
    overflow: 'hidden',
  },
  window: { width: '100%' },
  content: { height: '100%', aspectRatio: MAP_VIEWPORT_BASE_ASPECT_RATIO },
  drawing: { width: '100%', aspectRatio: 2 },
  // Below the window: within it, it would cover places.
  zoomButton: { marginRight: SPACES[4], marginBottom: SPACES[4] },
  skeleton: {
    aspectRatio: MAP_VIEWPORT_BASE_ASPECT_RATIO,
    borderRadius: RADIUS_PX.xl,
    marginBottom: SPACES[36],
  },
})
