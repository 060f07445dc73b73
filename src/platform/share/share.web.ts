/*
 * Shares through the browser's own list where it has one; closing that list counts as done, other
 * failures reach the caller.
 */
import type { Share } from './types'

const isClosedByMember = (error: unknown) => error instanceof DOMException && error.name === 'AbortError'

export const share: Share = {
  open: async ({ title, url, message }) => {
    if (!('share' in navigator)) return false
    try {
      await navigator.share({ title, url, text: message })
    } catch (error) {
      if (!isClosedByMember(error)) throw error
    }
    return true
  },
}
