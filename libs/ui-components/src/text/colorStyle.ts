import { StyleSheet } from 'react-native'
import type { TextStyle } from 'react-native'

// The app has a few dozen text colours; the limit is for colours that hosts choose.
const CACHE_LIMIT = 300
const cache = new Map<string, TextStyle>()

/** Equal colours share one registered style. */
export const getColorStyle = (color: string): TextStyle => {
  const known = cache.get(color)
  if (known) return known
  if (cache.size >= CACHE_LIMIT) return { color }

  const { text } = StyleSheet.create({ text: { color } })
  cache.set(color, text)
  return text
}
