import { createContext, use } from 'react'

import type { PictureSource } from '@ui/platform/pictureTypes'

export type HostContextValue = {
  hostId: number
  /** The name that the member tapped. */
  hostNameOverride?: string
  /** A logo that comes with the app. */
  hostProfilePictureOverride?: PictureSource
  /** The zone in which this visit shows the host's times. */
  timezone: string
  setTimezone: (timezone: string) => void
  /** The device's zone. */
  defaultTimezone: string
}

export const HostContext = createContext<HostContextValue | undefined>(undefined)

export const useHostContext = () => {
  const value = use(HostContext)
  if (!value?.hostId) {
    throw new Error('useHostContext hook can be used only inside HostContextProvider and it must have an id')
  }
  return value
}
