import type { Ref } from 'react'
import { View, type ViewProps } from 'react-native'

import { splitBoxProps, type BoxStyleProps } from './boxStyle'

export type BoxProps = BoxStyleProps & Omit<ViewProps, keyof BoxStyleProps> & { ref?: Ref<View> }

/** A plain function: stacks are as common as boxes, and need no component in between. */
export const renderBox = ({ style, ...props }: BoxProps) => {
  const { boxStyle, viewProps } = splitBoxProps(props)
  return <View {...viewProps} style={style ? [boxStyle, style] : boxStyle} />
}

export function Box(props: BoxProps) {
  return renderBox(props)
}
