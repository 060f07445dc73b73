import { drawBox, type BoxProps } from './Box'

interface StackProps extends BoxProps {
  direction?: 'row' | 'column'
}

export function Stack({ direction = 'column', ...props }: StackProps) {
  return drawBox({ flexDirection: direction, ...props })
}

export function VStack(props: BoxProps) {
  return drawBox({ flexDirection: 'column', ...props })
}

export function HStack(props: BoxProps) {
  return drawBox({ flexDirection: 'row', ...props })
}
