import type { BottomTabBarButtonProps } from '@react-navigation/bottom-tabs'
import { PlatformPressable } from '@react-navigation/elements'

/** A tab gives no feedback while it's pressed: its icon changes at once. */
export function TabButton(props: BottomTabBarButtonProps) {
  return <PlatformPressable {...props} pressOpacity={1} pressColor="transparent" />
}
