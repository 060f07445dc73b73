import type { CSSProperties } from 'react'
import { StyleSheet } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'

import { addPageRules } from '@ui/platform/addPageRules'

type Direction = 'vertical' | 'inverted' | 'horizontal'

addPageRules(`
  .rows{display:flex;flex-shrink:0}
  .rows.vertical{flex-direction:column}
  .rows.inverted{flex-direction:column-reverse}
  .rows.horizontal{flex-direction:row}
`)

/** Of the element that holds the rows, and of each row. */
export const getRowsClass = (direction: Direction) => `rows ${direction}`

export const snapPoint: CSSProperties = { scrollSnapAlign: 'start', scrollSnapStop: 'always' }

/** Leaves room for the rows that are not rendered. */
export const getRowsPadding = (direction: Direction, before: number, after: number): CSSProperties => {
  if (direction === 'horizontal') return { paddingLeft: before, paddingRight: after }
  if (direction === 'inverted') return { paddingBottom: before, paddingTop: after }
  return { paddingTop: before, paddingBottom: after }
}

/** Items stop where the first one begins, not at the list's edge. */
export const getScrollPadding = (contentStyle: StyleProp<ViewStyle>) => {
  const { paddingLeft, paddingTop } = StyleSheet.flatten(contentStyle) ?? {}
  return { scrollPaddingLeft: paddingLeft, scrollPaddingTop: paddingTop } as object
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
