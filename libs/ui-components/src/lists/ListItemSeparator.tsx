import { View } from 'react-native'

/** The gap between two items of a list, whichever way the list runs. */
export function ListItemSeparator({ size }: { size: number }) {
  return <View style={{ width: size, height: size }} />
}
