import type { Ref } from 'react'
import { View, type ViewProps } from 'react-native'

import { splitBoxProps, type BoxStyleProps } from './boxStyle'

export type BoxProps = BoxStyleProps & Omit<ViewProps, keyof BoxStyleProps> & { ref?: Ref<View> }

export function Box({ style, ...props }: BoxProps) {
  const { boxStyle, viewProps } = splitBoxProps(props)
  return <View {...viewProps} style={style ? [boxStyle, style] : boxStyle} />
}
