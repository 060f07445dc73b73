/*
 * Reads and follows the browser's own online flag.
 */
import type { Network } from './types'

export const network: Network = {
  readIsConnected: async () => navigator.onLine,
  subscribe: onChange => {
    // Kept in a constant because removing a listener needs the same function that was added.
    const handleChange = () => onChange(navigator.onLine)
    window.addEventListener('online', handleChange)
    window.addEventListener('offline', handleChange)
    return () => {
      window.removeEventListener('online', handleChange)
      window.removeEventListener('offline', handleChange)
    }
  },
}
