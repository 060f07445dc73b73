import { type DerivedValue, useDerivedValue } from 'react-native-reanimated'

import { useCollapsibleHeader } from '@ui/collapsing-header/CollapsibleHeaderContext'

/** How far a list scrolls before its own header sticks at the top. */
export const useCollapseDistance = (): DerivedValue<number> => {
  const { topOffset, stickToTopOffset } = useCollapsibleHeader()
  return useDerivedValue(() => topOffset.get() - stickToTopOffset.get())
}
