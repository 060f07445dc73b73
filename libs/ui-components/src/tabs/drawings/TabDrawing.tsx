/*
 * Sets up the 24-unit canvas that the tab icons draw on.
 */
import type { ReactNode } from 'react'
import { Svg, type SvgProps } from 'react-native-svg'

export interface TabDrawingProps extends Omit<SvgProps, 'color' | 'children'> {
  color?: string
}

export const PLAIN_COLOR = '#99989E'
export const SELECTED_COLOR = '#6F4CF1'

/**
 * Props follow the defaults, so a caller's height or fill wins. Shapes stay unfilled unless they
 * set a fill.
 */
export function TabDrawing({ children, ...props }: TabDrawingProps & { children: ReactNode }) {
  return (
    <Svg viewBox="0 0 24 24" height="24" fill="none" {...props}>
      {children}
    </Svg>
  )
}
