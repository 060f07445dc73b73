import type { Splash } from './types'

const SPLASH_ID = 'boot-splash'
const FADE_MS = 200

// The page itself holds the splash, so that it stands before the first script has run.
export const splash: Splash = {
  keep: () => undefined,
  hide: () => {
    const element = globalThis.document?.getElementById(SPLASH_ID)
    if (!element) return
    element.style.opacity = '0'
    setTimeout(() => element.remove(), FADE_MS)
  },
}
