/*
 * Shows expo-image's picture and hands `onLoad` the loaded source instead of the whole event.
 */
import { Image } from 'expo-image'

import type { PictureProps } from './pictureTypes'

export function Picture({ onLoad, ...props }: PictureProps) {
  return <Image {...props} onLoad={({ source }) => onLoad?.(source)} />
}
