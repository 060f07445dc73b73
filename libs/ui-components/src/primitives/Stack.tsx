import { Box, type BoxProps } from './Box'

export interface StackProps extends BoxProps {
  direction?: 'row' | 'column'
}

export function Stack({ direction = 'column', ...props }: StackProps) {
  return <Box flexDirection={direction} {...props} />
}

export function VStack(props: BoxProps) {
  return <Box flexDirection="column" {...props} />
}

export function HStack(props: BoxProps) {
  return <Box flexDirection="row" {...props} />
}
