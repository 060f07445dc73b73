import { type KeyboardEvent, type MouseEvent } from 'react'
import { View } from 'react-native'

import type { ActivatableViewProps } from './ActivatableView'

export function ActivatableView({ onActivate, ...props }: ActivatableViewProps) {
  // React Native's types know neither.
  const browserProps = {
    onKeyDown: (event: KeyboardEvent) => {
      if (event.key !== ' ' && event.key !== 'Enter') return
      event.preventDefault()
      if (!event.repeat) onActivate()
    },
    // Screen readers click without a pointer. A click with one ends a drawing.
    onClick: ({ detail }: MouseEvent) => {
      if (detail === 0) onActivate()
    },
  }
  return <View role="button" aria-live="polite" tabIndex={0} {...browserProps} {...props} />
}
