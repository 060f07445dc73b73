import { Box } from '@ui/primitives/Box'

/** The gap between two items of a list, whichever way the list runs. */
export function ListItemSeparator({ size }: { size: number }) {
  return <Box width={size} height={size} />
}
