import { Platform } from 'react-native'

import { Pressable, type PressableProps } from '@ui/buttons/Pressable'
import { createStyles } from '@ui/styles/createStyles'
import { SPACES } from '@ui/theme/spaces'

/** An icon to press at the right of a screen's header. */
export function HeaderButton(props: PressableProps) {
  return <Pressable {...props} style={[styles.button, props.style]} />
}

const styles = createStyles({
  // The phones' own headers have a margin.
  button: Platform.select({ web: { marginRight: SPACES[16] }, default: {} }),
})
