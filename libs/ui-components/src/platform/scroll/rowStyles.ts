import type { CSSProperties } from 'react'
import { StyleSheet } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'

export type Direction = 'vertical' | 'inverted' | 'horizontal'

export const rowStyles = {
  vertical: { display: 'flex', flexDirection: 'column', flexShrink: 0 },
  inverted: { display: 'flex', flexDirection: 'column-reverse', flexShrink: 0 },
  horizontal: { display: 'flex', flexDirection: 'row', flexShrink: 0 },
} satisfies Record<Direction, CSSProperties>

export const snapPoint: CSSProperties = { scrollSnapAlign: 'start', scrollSnapStop: 'always' }

/** Leaves room for the rows that are not drawn. */
export const getRowsStyle = (direction: Direction, before: number, after: number): CSSProperties => {
  const style = rowStyles[direction]
  if (direction === 'horizontal') return { ...style, paddingLeft: before, paddingRight: after }
  if (direction === 'inverted') return { ...style, paddingBottom: before, paddingTop: after }
  return { ...style, paddingTop: before, paddingBottom: after }
}

/** In an inverted list "top" means the end where it begins: the lower one. */
export const turnOver = (style: StyleProp<ViewStyle>): StyleProp<ViewStyle> => {
  const { paddingTop, paddingBottom, ...rest } = StyleSheet.flatten(style) ?? {}
  return [listStyles.inverted, rest, { paddingTop: paddingBottom, paddingBottom: paddingTop }]
}

export const listStyles = StyleSheet.create({
  // The list holds the visible rows in place itself; two corrections would add up.
  scroller: { overflowAnchor: 'none' } as object,
  inverted: { flexDirection: 'column-reverse' },
  snapX: { scrollSnapType: 'x mandatory' } as object,
  snapY: { scrollSnapType: 'y mandatory' } as object,
  columns: { flexDirection: 'row' },
})
