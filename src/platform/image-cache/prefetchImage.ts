/*
 * Loads a picture ahead of its display; the library's answer is dropped.
 */
import { Image } from 'expo-image'

export const prefetchImage = async (url: string): Promise<void> => {
  await Image.prefetch(url)
}
