import type { ReactNode } from 'react'

export type MapPoint = { latitude: number; longitude: number }

/** A map to look at: touches go to what lies under it. It fills the width and is half as high. */
export interface StaticMapProps {
  center: MapPoint
  /** Degrees from the top to the bottom. */
  latitudeDelta: number
  /** Android maps know fixed steps only. */
  androidZoomLevel?: number
  /** `MapMarker` and `MapCircle`. */
  children?: ReactNode
  testID?: string
}

/** Its content stands with its middle on the point. */
export type MapMarkerProps = MapPoint & { children: ReactNode }

export interface MapCircleProps {
  center: MapPoint
  radiusMeters: number
  fillColor: string
  strokeColor: string
}

export const MAP_ASPECT_RATIO = 2

export type MapApp = {
  name: string
  /** Opens the app at the point. */
  link: string
}

export type MapApps = {
  /** What could show the point on this device. */
  find: (point: MapPoint) => Promise<MapApp[]>
}
