import type { ReactNode } from 'react'

export interface Video {
  /** Fills its container and has controls of its own. */
  view: ReactNode
  isPlaying: boolean
  hasFailed: boolean
  /** In seconds. */
  getCurrentTime: () => number
  retry: () => void
}
