/*
 * Lays out children in a row or a column by calling renderBox directly, which adds no component
 * layer.
 */
import { renderBox, type BoxProps } from './Box'

interface StackProps extends BoxProps {
  direction?: 'row' | 'column'
}

export function Stack({ direction = 'column', ...props }: StackProps) {
  // Props come last, so a flexDirection among them wins over direction.
  return renderBox({ flexDirection: direction, ...props })
}

export function VStack(props: BoxProps) {
  return renderBox({ flexDirection: 'column', ...props })
}

export function HStack(props: BoxProps) {
  return renderBox({ flexDirection: 'row', ...props })
}
