import { type ComponentType, useEffect, useState } from 'react'

import { loadCode } from '@shared/loadCode'

type ScreenGroup = Record<string, ComponentType>

/**
 * Screens that share one piece of code, loaded when the first of them is shown or `preload` is called.
 * Give it a function that imports the file with the group's screens.
 */
export const lazyScreens = <Group extends ScreenGroup>(load: () => Promise<Group>) => {
  let group: Group | undefined

  const preload = async () => (group = await loadCode(load))

  const pick = (name: keyof Group & string) => {
    function LazyScreen() {
      const [loaded, setLoaded] = useState(group)

      useEffect(() => {
        if (loaded) return
        // Thrown while it renders, a failure reaches the boundary around the screen.
        preload().then(setLoaded, failure =>
          setLoaded(() => {
            throw failure
          }),
        )
      }, [loaded])

      const Screen: ComponentType | undefined = loaded?.[name]
      return Screen ? <Screen /> : null
    }
    LazyScreen.displayName = `Lazy(${name})`
    return Object.assign(LazyScreen, { preload })
  }

  return { pick, preload }
}
