/*
 * Fits the browser's callback geolocation to the app's Location type, with real Error objects and
 * small moves left out.
 */
import { getDistanceInMeters } from '@shared/getDistanceInMeters'

import type { Location, Position } from './types'

const toError = ({ message }: GeolocationPositionError) => new Error(message)

export const location: Location = {
  getCurrentPosition: options =>
    new Promise((resolve, reject) =>
      navigator.geolocation.getCurrentPosition(resolve, error => reject(toError(error)), options),
    ),

  watchPosition: (options, onPosition, onError) => {
    let reported: Position | undefined

    // Browsers report every tremble of the position.
    const reportMoves = (position: Position) => {
      // Measured from the last reported position, not the last received one, so slow drift adds
      // up: with a filter of 10, straight steps of 4 metres are reported at the third, after 12.
      if (reported && getDistanceInMeters(reported.coords, position.coords) < options.distanceFilter) return
      reported = position
      onPosition(position)
    }
    const watch = navigator.geolocation.watchPosition(reportMoves, error => onError(toError(error)), options)
    return () => navigator.geolocation.clearWatch(watch)
  },
}
