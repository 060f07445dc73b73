/*
 * Derives how much of the page a soft keyboard covers from the browser's visual viewport, and
 * keeps the result in a shared value that follows viewport events without a render.
 */
import { useEffect } from 'react'
import { useWindowDimensions } from 'react-native'
import { useSharedValue } from 'react-native-reanimated'

import type { Keyboard } from './types'

/** Phone browsers leave the page's size alone and only shrink the part of it that can be seen. */
export const useKeyboard = (): Keyboard => {
  const keyboardHeight = useSharedValue(0)
  const { height } = useWindowDimensions()

  useEffect(() => {
    const viewport = globalThis.visualViewport
    if (!viewport) return

    const measure = () => {
      // Zooming in shrinks the visible part too, and would otherwise count as a keyboard.
      const isZoomed = viewport.scale > 1.01
      // A page 800 high with 500 visible from offset 20 has 800 - 500 - 20 = 280 covered.
      const covered = pageHeight() - viewport.height - viewport.offsetTop
      keyboardHeight.set(isZoomed ? 0 : Math.max(0, Math.round(covered)))
    }
    measure()
    viewport.addEventListener('resize', measure)
    viewport.addEventListener('scroll', measure)
    return () => {
      viewport.removeEventListener('resize', measure)
      viewport.removeEventListener('scroll', measure)
    }
  }, [keyboardHeight])

  return { keyboardHeight, windowHeight: pageHeight() || height }
}

const pageHeight = () => globalThis.document?.documentElement.clientHeight ?? 0
