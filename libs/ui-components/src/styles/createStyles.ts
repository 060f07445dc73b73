/*
 * Lets styles be written with the theme's px texts, and turns these into the numbers that React
 * Native takes. `convertStyle` and `convertValue` call each other to reach nested objects.
 */
import { StyleSheet } from 'react-native'
import type { ImageStyle, TextStyle, ViewStyle } from 'react-native'

import type { PxText } from './px'

/** React Native's style entries, where a number may also be a length of the theme. */
export type ThemedStyle<Style> = {
  [Name in keyof Style]: Style[Name] | (number extends Style[Name] ? PxText : never) | ThemedPart<Style[Name]>
}
type ThemedPart<Value> = Value extends { width: number; height: number } ? ThemedStyle<Value> : never

/**
 * Mirrors `convertValue` in types; the two must change together.
 */
type Converted<Value> = Value extends PxText
  ? number
  : Value extends readonly unknown[]
    ? Value
    : Value extends object
      ? { [Name in keyof Value]: Converted<Value[Name]> }
      : Value

type StyleRules = Record<string, ThemedStyle<ViewStyle> | ThemedStyle<TextStyle> | ThemedStyle<ImageStyle>>

/**
 * Must match the whole text: "-0.5px" gives -0.5, but a text that merely contains a length stays a
 * text.
 */
const PX_TEXT = /^-?(\d+\.?\d*|\.\d+)px$/

/**
 * Arrays are returned untouched, so lengths inside `transform` entries must already be numbers.
 */
const convertValue = (value: unknown): unknown => {
  if (typeof value === 'string') return PX_TEXT.test(value) ? parseFloat(value) : value
  return typeof value === 'object' && value !== null && !Array.isArray(value) ? convertStyle(value) : value
}

export const convertStyle = <Style extends object>(style: Style) =>
  Object.fromEntries(
    Object.entries(style).map(([name, value]) => [name, convertValue(value)]),
  ) as Converted<Style>

const register = StyleSheet.create as <Styles>(styles: Styles) => Styles

/** Makes the style sheet of a component, once, when its file loads. */
export const createStyles = <Rules extends StyleRules>(rules: Rules) => register(convertStyle(rules))
