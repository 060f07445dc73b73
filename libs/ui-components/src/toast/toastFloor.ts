import { useEffect, useRef, type RefObject } from 'react'
import type { View } from 'react-native'

const floors = new Set<RefObject<View | null>>()

/** For a footer or a sheet: toasts rest above the upper edge of the view that takes this ref. */
export const useToastFloor = () => {
  const view = useRef<View>(null)

  useEffect(() => {
    floors.add(view)
    return () => void floors.delete(view)
  }, [])

  return view
}

/** How far the highest of them reaches up from the window's lower edge. */
export const measureToastFloor = (windowHeight: number) =>
  Math.max(
    0,
    ...[...floors].map(({ current }) => {
      const edge = current?.getBoundingClientRect?.()
      // What another screen hides has no width.
      return edge?.width ? windowHeight - edge.top : 0
    }),
  )
