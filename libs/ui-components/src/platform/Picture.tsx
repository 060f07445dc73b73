import { Image } from 'expo-image'

import type { PictureProps } from './pictureTypes'

export function Picture(props: PictureProps) {
  return <Image {...props} />
}
