import { Platform, TouchableOpacity, type TouchableOpacityProps } from 'react-native'

import { createStyles } from '@ui/styles/createStyles'
import { SPACES } from '@ui/theme/spaces'

/** The frame of an icon that can be pressed in the navigation bar. */
export function NavigationBarButtonContainer(props: TouchableOpacityProps) {
  return <TouchableOpacity accessibilityRole="button" {...props} style={styles.frame} />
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
