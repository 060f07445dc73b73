import type { ComponentType } from 'react'

type Screen = { component: ComponentType & { preload?: () => Promise<unknown> } }

const rest = () => new Promise(resolve => setTimeout(resolve, REST_MS))

/** Between two pieces of code the app answers touches. */
const REST_MS = 50

/** Loads the code of the screens to which the visible one leads, one piece after the other. */
export const preloadScreens = async (screens: readonly Screen[]) => {
  for (const preload of new Set(screens.map(({ component }) => component.preload))) {
    await preload?.()
    await rest()
  }
}
