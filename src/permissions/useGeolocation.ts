/*
 * Turns the location permission and the device's position into one result that a screen can branch
 * on. useRequestPermission follows the permission; once it's granted, and the screen is focused
 * and active, an effect asks for the current position and starts a watch, both feeding the same
 * state. getResult looks at the permission first, so the watched state counts only while access is
 * granted.
 */
import { useIsFocused } from '@react-navigation/native'
import { useEffect, useState } from 'react'

import { location } from '@/platform/location/location'
import type { Position, PositionOptions } from '@/platform/location/types'

import { EXACT_LOCATION_PERMISSION, LOCATION_PERMISSION, useRequestPermission } from './useRequestPermission'

export const GeolocationStatus = {
  INITIALIZING: 'initializing',
  MISSING_PERMISSIONS: 'missing-permissions',
  ERROR: 'error',
  READY: 'ready',
} as const
export type GeolocationStatus = (typeof GeolocationStatus)[keyof typeof GeolocationStatus]

export type GeolocationResult =
  | { status: typeof GeolocationStatus.INITIALIZING | typeof GeolocationStatus.MISSING_PERMISSIONS }
  | { status: typeof GeolocationStatus.ERROR; error: Error }
  | { status: typeof GeolocationStatus.READY; data: Position }

const DEFAULT_OPTIONS: PositionOptions = {
  interval: 1000,
  fastestInterval: 1000,
  timeout: 30_000,
  maximumAge: 5000,
  enableHighAccuracy: false,
  distanceFilter: 5,
}

/**
 * As a constant this stays the same object, so setting it again changes nothing in the state.
 */
const INITIALIZING: GeolocationResult = { status: GeolocationStatus.INITIALIZING }
const MISSING_PERMISSIONS: GeolocationResult = { status: GeolocationStatus.MISSING_PERMISSIONS }

interface GeolocationArgs {
  isActive: boolean
  requestPermissionsOnLoad: boolean
  /** A position that is off by streets won't do. */
  isExact?: boolean
  /** A constant: other options start another watch. */
  geolocationOptions?: Partial<PositionOptions>
}

/** Watches the device's position while its screen is focused and the member allows it. */
export const useGeolocation = ({
  isActive,
  requestPermissionsOnLoad,
  isExact = false,
  geolocationOptions,
}: GeolocationArgs) => {
  const isFocused = useIsFocused()
  const { permissionStatus, retryPermission } = useRequestPermission(
    isExact ? EXACT_LOCATION_PERMISSION : LOCATION_PERMISSION,
    requestPermissionsOnLoad,
  )
  const [watched, setWatched] = useState<GeolocationResult>(INITIALIZING)
  // The number has no meaning of its own: raising it reruns the effect, which ends the old watch
  // and starts another.
  const [attempt, setAttempt] = useState(1)
  const isWatching = isFocused && isActive && permissionStatus === 'granted'

  useEffect(() => {
    if (!isWatching) return
    const options = { ...DEFAULT_OPTIONS, ...geolocationOptions }
    // Answers can still arrive after the cleanup, as from getCurrentPosition, which isn't
    // cancelled. The flag drops them, so an old attempt can't overwrite the state of a newer one.
    let isOver = false

    const handlePosition = (data: Position) => {
      if (!isOver) setWatched({ status: GeolocationStatus.READY, data })
    }
    // The watch reports its own failures.
    location.getCurrentPosition(options).then(handlePosition, () => undefined)
    const stopWatch = location.watchPosition(options, handlePosition, error => {
      if (!isOver) setWatched({ status: GeolocationStatus.ERROR, error })
    })

    return () => {
      isOver = true
      stopWatch()
      // Forgets the old position, so a screen that regains focus starts from INITIALIZING and not
      // from where the device was before.
      setWatched(INITIALIZING)
    }
  }, [isWatching, geolocationOptions, attempt])

  const getResult = (): GeolocationResult => {
    // Undefined means not read yet, which mustn't show as a missing permission. Any other status
    // but granted does, Android's recheck state included.
    if (permissionStatus === undefined) return INITIALIZING
    return permissionStatus === 'granted' ? watched : MISSING_PERMISSIONS
  }
  return {
    geolocationResult: getResult(),
    retryPermission,
    /** A watch that failed, as with location services off, may be over. */
    retryPosition: () => setAttempt(attempt + 1),
  }
}
