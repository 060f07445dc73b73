/*
 * Lays two views in a row, turned ten degrees in opposite directions and partly overlapping.
 */
import type { ReactNode } from 'react'
import { View } from 'react-native'

import type { BoxProps } from '@ui/primitives/Box'
import { HStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'

interface RotatedViewPairProps extends Omit<BoxProps, 'children'> {
  leftView: ReactNode
  rightView: ReactNode
}

/** Two pictures tilted against each other, the left one on top. */
export function RotatedViewPair({ leftView, rightView, ...row }: RotatedViewPairProps) {
  return (
    <HStack {...row}>
      <View style={styles.left}>{leftView}</View>
      <View style={styles.right}>{rightView}</View>
    </HStack>
  )
}

/**
 * The negative margin draws the right view 12 units under the left. Later siblings are painted
 * over earlier ones, so without `zIndex` the right one would lie on top.
 */
const styles = createStyles({
  left: { transform: [{ rotate: '-10deg' }], marginRight: -12, zIndex: 1 },
  right: { transform: [{ rotate: '10deg' }] },
})
