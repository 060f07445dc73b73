/*
 * Draws a still map with react-native-maps. StaticMap sets the region and turns gestures off,
 * while MapMarker and MapCircle are passed as its children and place themselves by coordinates.
 */
import { Platform, StyleSheet } from 'react-native'
import MapView, { Circle, Marker } from 'react-native-maps'

import { MAP_ASPECT_RATIO, type MapCircleProps, type MapMarkerProps, type StaticMapProps } from './types'

/** A build for Android may lack the key of the map service: its map would take the app down. */
export const hasMap = Platform.OS !== 'android' || Boolean(process.env.EXPO_PUBLIC_HAS_ANDROID_MAPS)

export function StaticMap({ center, latitudeDelta, androidZoomLevel, children, testID }: StaticMapProps) {
  // An iPhone's map would follow it too.
  const zoomLevel = Platform.OS === 'android' ? androidZoomLevel : undefined

  // The map is twice as wide as high, so half the latitude span easily fits across and the height
  // decides the scale: a latitudeDelta of 0.02 asks for 0.01 of longitude. Equal zoom limits pin
  // Android to one step.
  return (
    <MapView
      region={{ ...center, latitudeDelta, longitudeDelta: latitudeDelta / 2 }}
      minZoomLevel={zoomLevel}
      maxZoomLevel={zoomLevel}
      scrollEnabled={false}
      zoomEnabled={false}
      rotateEnabled={false}
      pitchEnabled={false}
      toolbarEnabled={false}
      userInterfaceStyle="light"
      pointerEvents="none"
      style={styles.map}
      testID={testID}
    >
      {children}
    </MapView>
  )
}

export function MapMarker({ latitude, longitude, children }: MapMarkerProps) {
  return (
    <Marker coordinate={{ latitude, longitude }} anchor={MIDDLE}>
      {children}
    </Marker>
  )
}

export function MapCircle({ center, radiusMeters, fillColor, strokeColor }: MapCircleProps) {
  return (
    <Circle
      center={center}
      radius={radiusMeters}
      fillColor={fillColor}
      strokeColor={strokeColor}
      strokeWidth={0.5}
    />
  )
}

/**
 * Parts of the marker's own width and height, counted from its top left corner.
 */
const MIDDLE = { x: 0.5, y: 0.5 }

const styles = StyleSheet.create({ map: { width: '100%', aspectRatio: MAP_ASPECT_RATIO } })
