import { useState } from 'react'
import type { Insets, LayoutChangeEvent, ViewProps } from 'react-native'

import type { TouchArea } from './types'

const SMALLEST_SIDE = 44

/** Given to a pressable: whatever it looks like, a finger finds at least 44 px of it. */
export const useTouchArea = (reportLayout?: ViewProps['onLayout']): TouchArea => {
  const [hitSlop, setHitSlop] = useState<Insets>()

  const onLayout = (event: LayoutChangeEvent) => {
    const { width, height } = event.nativeEvent.layout
    const x = Math.max(0, (SMALLEST_SIDE - width) / 2)
    const y = Math.max(0, (SMALLEST_SIDE - height) / 2)
    setHitSlop(x || y ? { left: x, right: x, top: y, bottom: y } : undefined)
    reportLayout?.(event)
  }

  return { hitSlop, onLayout }
}
