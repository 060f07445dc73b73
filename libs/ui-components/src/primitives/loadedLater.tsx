import { type ComponentType, useEffect, useState } from 'react'

import { loadCode } from '@shared/loadCode'

/** A view whose code is loaded when it first shows. Until then nothing stands in its place. */
export const loadedLater = <Props extends object>(load: () => Promise<ComponentType<Props>>) => {
  let loadedView: ComponentType<Props> | undefined
  const preload = async () => (loadedView = await loadCode(load))

  function LoadedLater(props: Props) {
    const [View, setView] = useState(() => loadedView)

    useEffect(() => {
      if (View) return
      void preload().then(view => setView(() => view))
    }, [View])

    return View ? <View {...props} /> : null
  }
  return Object.assign(LoadedLater, { preload })
}
