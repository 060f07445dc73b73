import { useEffect } from 'react'
import { AccessibilityInfo, Platform } from 'react-native'

// Text on phones knows `aria-live` only by this name.
const liveRegion = { role: 'alert', accessibilityLiveRegion: 'polite' } as const

/** Has screen readers say what appears on the page by itself. Give the answer to the view that shows the text. */
export const useAnnouncement = (text?: string) => {
  useEffect(() => {
    // Android and browsers announce the live region by themselves.
    if (Platform.OS === 'ios' && text) {
      AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true })
    }
  }, [text])

  return liveRegion
}
