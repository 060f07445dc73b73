import type { PropsWithChildren } from 'react'
import { View } from 'react-native'

import { createStyles } from '@ui/styles/createStyles'
import { COLORS } from '@ui/theme/colors'

import { useIsAfterFrame } from './useIsAfterFrame'

/**
 * For what takes long to render: an empty page answers the touch that opens it, and the content follows while that
 * moves in. Reads that stand around it are sent in the touch.
 */
export function AfterFrame({ children }: PropsWithChildren) {
  return useIsAfterFrame(true) ? children : <View style={styles.empty} />
}

const styles = createStyles({
  // Most pages are grey: white in between would flash.
  empty: { flex: 1, backgroundColor: COLORS.gray[100] },
})
