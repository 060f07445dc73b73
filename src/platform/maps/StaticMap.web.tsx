/*
 * Draws a map without map data. StaticMap turns its centre and height in degrees into a
 * Projection, draws the grid with it and shares it through context. MapMarker and MapCircle read
 * it there to turn coordinates into percentages of the map, so no size in pixels is needed.
 */
import { createContext, use } from 'react'
import { StyleSheet, View } from 'react-native'
import Svg, { Line } from 'react-native-svg'

import {
  MAP_ASPECT_RATIO,
  type MapCircleProps,
  type MapMarkerProps,
  type MapPoint,
  type StaticMapProps,
} from './types'

// No map service serves the browser: the page shows the place on a bare grid of meridians and parallels.

const METERS_PER_DEGREE = 111_320

/** Where points lie, from 0 to 1 across and down. */
type Projection = {
  toX: (longitude: number) => number
  toY: (latitude: number) => number
  /** Degrees that the map is wide and high. */
  width: number
  height: number
}

/**
 * Towards the poles a degree of longitude gets shorter, so the same width covers more of them. At
 * latitude 60 the cosine is 0.5: a latitudeDelta of 0.01 gives a width of 0.01 * 2 / 0.5 = 0.04
 * degrees.
 */
const project = (center: MapPoint, latitudeDelta: number): Projection => {
  const width = (latitudeDelta * MAP_ASPECT_RATIO) / Math.cos((center.latitude * Math.PI) / 180)
  return {
    toX: longitude => 0.5 + (longitude - center.longitude) / width,
    // Latitude grows upwards but the distance from the top grows downwards, hence the minus: the
    // northern edge gives 0, the southern 1.
    toY: latitude => 0.5 - (latitude - center.latitude) / latitudeDelta,
    width,
    height: latitudeDelta,
  }
}

/**
 * The default serves only a marker or circle drawn outside a StaticMap.
 */
const ProjectionContext = createContext<Projection>(project({ latitude: 0, longitude: 0 }, 1))

const toPercent = (part: number) => `${part * 100}%` as const

/** The round values between the edges of a map. */
const getGridValues = (center: number, extent: number, step: number) => {
  // Counts in whole steps, so lines stay on the same multiples when the centre moves. Centre 10,
  // extent 4 and step 1.5 give first 6 and last 8, thus 9, 10.5 and 12.
  const first = Math.ceil((center - extent / 2) / step)
  const last = Math.floor((center + extent / 2) / step)
  return Array.from({ length: last - first + 1 }, (_, index) => (first + index) * step)
}

export const hasMap: boolean = true

export function StaticMap({ center, latitudeDelta, children, testID }: StaticMapProps) {
  const projection = project(center, latitudeDelta)
  const { toX, toY, width, height } = projection
  // One step for both directions, a fifth of the height.
  const step = latitudeDelta / 5

  return (
    <View style={styles.map} pointerEvents="none" testID={testID}>
      <Svg width="100%" height="100%">
        {getGridValues(center.longitude, width, step).map(longitude => (
          <GridLine key={longitude} x={toPercent(toX(longitude))} />
        ))}
        {getGridValues(center.latitude, height, step).map(latitude => (
          <GridLine key={latitude} y={toPercent(toY(latitude))} />
        ))}
      </Svg>
      <ProjectionContext value={projection}>{children}</ProjectionContext>
    </View>
  )
}

/**
 * Takes either x or y; the missing one makes the line run from edge to edge.
 */
function GridLine({ x, y }: { x?: string; y?: string }) {
  return <Line x1={x ?? 0} x2={x ?? '100%'} y1={y ?? 0} y2={y ?? '100%'} stroke="white" strokeWidth={6} />
}

export function MapMarker({ latitude, longitude, children }: MapMarkerProps) {
  const { toX, toY } = use(ProjectionContext)
  return (
    <View style={[styles.marker, { left: toPercent(toX(longitude)), top: toPercent(toY(latitude)) }]}>
      {children}
    </View>
  )
}

export function MapCircle({ center, radiusMeters, fillColor, strokeColor }: MapCircleProps) {
  const { toX, toY, height } = use(ProjectionContext)
  // A share of the map's height: a radius of 556.6 metres is 0.01 degrees across, half of a map
  // 0.02 high. The style's aspectRatio then sets the width.
  const diameter = (2 * radiusMeters) / METERS_PER_DEGREE / height
  return (
    <View
      style={[
        styles.circle,
        {
          left: toPercent(toX(center.longitude)),
          top: toPercent(toY(center.latitude)),
          height: toPercent(diameter),
          backgroundColor: fillColor,
          borderColor: strokeColor,
        },
      ]}
    />
  )
}

const styles = StyleSheet.create({
  map: { width: '100%', aspectRatio: MAP_ASPECT_RATIO, overflow: 'hidden', backgroundColor: '#E9E6E0' },
  marker: { position: 'absolute', transform: [{ translateX: '-50%' }, { translateY: '-50%' }] },
  circle: {
    position: 'absolute',
    aspectRatio: 1,
    borderRadius: 9999,
    borderWidth: 1,
    transform: [{ translateX: '-50%' }, { translateY: '-50%' }],
  },
})
