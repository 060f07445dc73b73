import { StyleSheet } from 'react-native'
import type { FlexStyle, ViewStyle } from 'react-native'

import { convertStyle, type ThemedStyle } from '@ui/styles/createStyles'

const STYLE_NAMES = [
  'flex',
  'flexDirection',
  'flexGrow',
  'flexShrink',
  'flexBasis',
  'flexWrap',
  'alignContent',
  'alignItems',
  'alignSelf',
  'justifyContent',
  'width',
  'height',
  'minWidth',
  'minHeight',
  'maxWidth',
  'maxHeight',
  'aspectRatio',
  'position',
  'top',
  'right',
  'bottom',
  'left',
  'zIndex',
  'overflow',
  'opacity',
  'pointerEvents',
  'backgroundColor',
  'borderColor',
  'borderWidth',
  'borderTopWidth',
  'borderBottomWidth',
  'borderRadius',
  'padding',
  'paddingTop',
  'paddingBottom',
  'paddingLeft',
  'paddingRight',
  'margin',
  'marginTop',
  'marginBottom',
  'marginLeft',
  'marginRight',
  'gap',
  'rowGap',
  'columnGap',
] as const satisfies (keyof ViewStyle)[]

const SHORT_NAMES = {
  paddingH: 'paddingHorizontal',
  paddingV: 'paddingVertical',
  marginH: 'marginHorizontal',
  marginV: 'marginVertical',
} as const satisfies Record<string, keyof FlexStyle>

export type BoxStyleProps = Partial<
  ThemedStyle<Pick<ViewStyle, (typeof STYLE_NAMES)[number]>> &
    ThemedStyle<{ [Name in keyof typeof SHORT_NAMES]: FlexStyle[(typeof SHORT_NAMES)[Name]] }>
> & {
  /** An elevation level. */
  shadow?: number
}

const TARGETS = new Map<string, string>([
  ...STYLE_NAMES.map(name => [name, name] as const),
  ...Object.entries(SHORT_NAMES),
  ['shadow', 'boxShadow'],
])

// Equal boxes share one registered style: nothing is built or compared again for the next row of a
// list. The limit is for boxes whose size follows a gesture or a window.
const CACHE_LIMIT = 1000
const cache = new Map<string, ViewStyle>()

/** One pixel down and three of blur for each elevation level. */
const getShadow = (level: number) => `0px ${level}px ${level * 3}px rgba(21, 17, 33, 0.1)`

const makeStyle = (props: Record<string, unknown>, names: string[]): ViewStyle =>
  convertStyle(
    Object.fromEntries(
      names.map(name => [
        TARGETS.get(name),
        name === 'shadow' ? getShadow(Number(props[name])) : props[name],
      ]),
    ),
  )

/** Parts the style settings of a box from what goes on to the platform's view. */
export const splitBoxProps = (props: Record<string, unknown>) => {
  const viewProps: Record<string, unknown> = {}
  const names: string[] = []
  let key = ''
  for (const name in props) {
    const value = props[name]
    if (!TARGETS.has(name)) viewProps[name] = value
    else if (value !== undefined && value !== null) {
      names.push(name)
      key += `${name}:${String(value)};`
    }
  }

  let boxStyle = cache.get(key)
  if (!boxStyle) {
    boxStyle = makeStyle(props, names)
    if (cache.size < CACHE_LIMIT) {
      boxStyle = StyleSheet.create({ box: boxStyle }).box
      cache.set(key, boxStyle)
    }
  }
  return { boxStyle, viewProps }
}
