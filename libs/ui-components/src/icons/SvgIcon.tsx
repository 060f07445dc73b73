import type { ComponentType } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

interface SvgIconDrawingProps {
  width?: number
  height?: number
  fontSize?: number
  strokeWidth?: number
  color?: string
  style?: StyleProp<ViewStyle>
}

/** Names of icons that are vector drawings instead of glyphs of the font. There is none so far. */
export const PlavernSvgIcon = {} as const satisfies Record<string, string>

export type PlavernSvgIcon = (typeof PlavernSvgIcon)[keyof typeof PlavernSvgIcon]

const drawings: Partial<Record<string, ComponentType<SvgIconDrawingProps>>> = {}

const svgIconNames = new Set<unknown>(Object.values(PlavernSvgIcon))

export const isSvgIcon = (name: unknown): name is PlavernSvgIcon => svgIconNames.has(name)

export function SvgIcon({ name, ...props }: SvgIconDrawingProps & { name: string }) {
  const Drawing = drawings[name]
  return Drawing ? <Drawing {...props} /> : null
}
