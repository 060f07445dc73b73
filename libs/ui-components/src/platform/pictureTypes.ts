import type { ImageStyle, StyleProp, ViewProps } from 'react-native'

/** An address, a record with one, or one of the app's own pictures. */
export type PictureSource = string | { uri?: string } | number | null

export interface PictureProps extends Omit<ViewProps, 'style' | 'children'> {
  source?: PictureSource
  contentFit?: 'cover' | 'contain' | 'fill' | 'none' | 'scale-down'
  /** What the picture shows, for those who can't see it. */
  alt?: string
  style?: StyleProp<ImageStyle>
  onLoadStart?: () => void
  onLoad?: (size: { width: number; height: number }) => void
  onError?: () => void
}
