import type { ReactNode } from 'react'
import { Platform } from 'react-native'

import { Pressable } from '@ui/buttons/Pressable'
import { createStyles } from '@ui/styles/createStyles'
import { SPACES } from '@ui/theme/spaces'

interface NavigationBarButtonContainerProps {
  'aria-label': string
  onPress: () => void
  children: ReactNode
}

/** The frame of an icon that can be pressed in the navigation bar. */
export function NavigationBarButtonContainer(props: NavigationBarButtonContainerProps) {
  return <Pressable {...props} style={styles.frame} />
}

const styles = createStyles({
  frame: {
    width: 34,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    // The phones' own headers have a margin.
    ...Platform.select({ web: { marginRight: SPACES[12] }, default: {} }),
  },
})
