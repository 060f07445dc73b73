export type Position = {
  coords: {
    latitude: number
    longitude: number
    /** Metres. */
    accuracy: number | null
  }
  /** Milliseconds since 1970. */
  timestamp: number
}

/** Times in milliseconds. */
export type PositionOptions = {
  interval: number
  fastestInterval: number
  timeout: number
  /** Of a position that the device already knows. */
  maximumAge: number
  enableHighAccuracy: boolean
  /** Metres: smaller moves aren't reported. */
  distanceFilter: number
}

/** Needs the location permission. */
export type Location = {
  getCurrentPosition: (options: PositionOptions) => Promise<Position>
  /** Returns how to stop. */
  watchPosition: (
    options: PositionOptions,
    onPosition: (position: Position) => void,
    onError: (error: Error) => void,
  ) => () => void
}
