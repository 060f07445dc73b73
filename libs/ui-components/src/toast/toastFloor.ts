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

const heights = new Set<{ height: number }>()

/** The same for what gives no view to measure: toasts rest above this height until the given function is called. */
export const raiseToastFloor = (height: number) => {
  const floor = { height }
  heights.add(floor)
  return () => void heights.delete(floor)
}

/** How far the highest of them reaches up from the window's lower edge. */
export const measureToastFloor = (windowHeight: number) =>
  Math.max(
    0,
    ...[...heights].map(({ height }) => height),
    ...[...floors].map(({ current }) => {
      const edge = current?.getBoundingClientRect?.()
      // What another screen hides has no width.
      return edge?.width ? windowHeight - edge.top : 0
    }),
  )
