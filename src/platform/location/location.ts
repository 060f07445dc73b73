/*
 * Reads and follows the phone's position through expo-location, translating the app's options into
 * the library's.
 */
import {
  Accuracy,
  getCurrentPositionAsync,
  getLastKnownPositionAsync,
  watchPositionAsync,
} from 'expo-location'

import type { Location, PositionOptions } from './types'

const toAccuracy = ({ enableHighAccuracy }: PositionOptions) =>
  enableHighAccuracy ? Accuracy.High : Accuracy.Balanced

export const location: Location = {
  // A known position no older than maximumAge is answered at once; only null makes the device
  // measure.
  getCurrentPosition: async options =>
    (await getLastKnownPositionAsync({ maxAge: options.maximumAge })) ??
    getCurrentPositionAsync({ accuracy: toAccuracy(options) }),

  watchPosition: (options, onPosition, onError) => {
    const { interval, distanceFilter } = options
    const subscription = watchPositionAsync(
      { accuracy: toAccuracy(options), timeInterval: interval, distanceInterval: distanceFilter },
      onPosition,
      reason => onError(new Error(reason)),
    )
    subscription.catch(onError)
    // The watch starts asynchronously, so stopping waits for its subscription. A failed start has
    // already gone to onError.
    return () => void subscription.then(({ remove }) => remove()).catch(() => undefined)
  },
}
