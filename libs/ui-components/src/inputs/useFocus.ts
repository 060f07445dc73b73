import { useState } from 'react'

interface FocusOptions {
  onFocus?: () => void
  onBlur?: () => void
}

/** Whether an input has the focus, with the handlers that tell. */
export const useFocus = ({ onFocus, onBlur }: FocusOptions) => {
  const [isFocused, setIsFocused] = useState(false)

  return {
    isFocused,
    setIsFocused,
    handleFocus: () => {
      setIsFocused(true)
      onFocus?.()
    },
    handleBlur: () => {
      setIsFocused(false)
      onBlur?.()
    },
  }
}
