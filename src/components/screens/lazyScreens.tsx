import { type ComponentType, useEffect, useState } from 'react'

type ScreenGroup = Record<string, ComponentType>

const RETRY_DELAY_MS = 1000

const sleep = (duration: number) => new Promise(resolve => setTimeout(resolve, duration))

/**
 * Screens that share one piece of code, loaded when the first of them is shown or `preload` is called.
 * Give it a function that imports the file with the group's screens.
 */
export const lazyScreens = <Group extends ScreenGroup>(load: () => Promise<Group>) => {
  let group: Group | undefined

  const preload = async (): Promise<Group> => {
    try {
      return (group = await load())
    } catch {
      // A browser fetches the code: without a connection it comes later.
      await sleep(RETRY_DELAY_MS)
      return preload()
    }
  }

  const pick = (name: keyof Group & string) => {
    function LazyScreen() {
      const [loaded, setLoaded] = useState(group)

      useEffect(() => {
        if (!loaded) void preload().then(setLoaded)
      }, [loaded])

      const Screen: ComponentType | undefined = loaded?.[name]
      return Screen ? <Screen /> : null
    }
    LazyScreen.displayName = `Lazy(${name})`
    return LazyScreen
  }

  return { pick, preload }
}
