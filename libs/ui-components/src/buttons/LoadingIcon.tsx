/*
 * Stacks three drawings in one box: a turning ring in two colours, a full ring and a check mark.
 * Once checked, the full ring fades in over 300 ms and hides the turning one; the mark starts at
 * 400 ms and is complete at 700 ms. Both steps run on shared values, so their frames need no React
 * render.
 */
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, {
  Easing,
  useAnimatedProps,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated'
import { Path, Svg } from 'react-native-svg'

import { AnimatedPath } from '@ui/primitives/AnimatedPath'
import { RotatingView } from '@ui/primitives/RotatingView'
import { toInk } from '@ui/theme/readableColor'

/**
 * An outer circle of radius 24 and an inner one of 21 leave a ring 3 wide; the evenodd rule keeps
 * its inside empty.
 */
const RING = 'M24 0A24 24 0 1 1 24 48A24 24 0 1 1 24 0ZM24 3A21 21 0 1 0 24 45A21 21 0 1 0 24 3Z'
/**
 * Covers all but the upper right, which QUARTER fills exactly, so the two colours meet without
 * overlapping.
 */
const THREE_QUARTERS = 'M48 24A24 24 0 1 1 24 0V3A21 21 0 1 0 45 24Z'
const QUARTER = 'M24 0A24 24 0 0 1 48 24H45A21 21 0 0 0 24 3Z'

const CHECK_MARK = 'M15 24.5L21.5 31L34 17.5'
/**
 * The sum of the two strokes, about 9.2 and 18.4. It has to be measured again when CHECK_MARK
 * changes, or the mark would be drawn in part or show too early.
 */
const CHECK_MARK_LENGTH = 27.6
// Moves the undrawn line off the path's start, where its square cap would show.
const CAP = 3

const STEP = { duration: 300, easing: Easing.linear }

interface LoadingIconProps {
  /** The side, in pixels. */
  size?: number
  /** Of the ring. */
  backgroundColor?: string
  /** Of the turning quarter; a gap when absent. */
  foregroundColor?: string
  checkmarkStrokeColor?: string
  checked?: boolean
}

/** A turning ring that becomes a check mark. */
export function LoadingIcon({
  size = 48,
  backgroundColor,
  foregroundColor,
  checkmarkStrokeColor,
  checked = false,
}: LoadingIconProps) {
  const coloured = useSharedValue(0)
  const drawn = useSharedValue(0)

  // Both values start at 0, so a mark that is checked from the start plays its entrance too.
  // Unchecking runs the same steps back to 0, with the same delay.
  useEffect(() => {
    const target = checked ? 1 : 0
    coloured.set(withTiming(target, STEP))
    drawn.set(withDelay(400, withTiming(target, STEP)))
  }, [checked, coloured, drawn])

  const checkedRing = useAnimatedStyle(() => ({ opacity: coloured.get() }))
  // The offset shifts the dash back along the path. At 0 it is 30.6, which puts the whole mark in
  // the gap with 3 to spare at each end; at a half it is 15.3 and the first 12.3 are drawn; at 1
  // it is 0 and the mark is complete.
  const checkMark = useAnimatedProps(() => ({
    strokeDashoffset: (CHECK_MARK_LENGTH + CAP) * (1 - drawn.get()),
  }))

  const checkColor = checkmarkStrokeColor && toInk(checkmarkStrokeColor)
  // The viewBox stays at 48 for any size, so path coordinates and dash lengths hold. At size 24
  // the stroke of 3 comes out 1.5 wide.
  const drawing = { width: size, height: size, viewBox: '0 0 48 48', fill: 'none' }

  return (
    // The check mark says no more than the text beside it.
    <View role={checked ? undefined : 'progressbar'} style={styles.box}>
      <RotatingView rotating>
        <Svg {...drawing}>
          <Path d={THREE_QUARTERS} fill={backgroundColor} />
          <Path d={QUARTER} fill={foregroundColor && toInk(foregroundColor)} />
        </Svg>
      </RotatingView>
      <Animated.View style={[styles.layer, checkedRing]}>
        <Svg {...drawing}>
          <Path d={RING} fillRule="evenodd" fill={checkColor ?? '#000000'} />
        </Svg>
      </Animated.View>
      <View style={styles.layer}>
        <Svg {...drawing}>
          <AnimatedPath
            animatedProps={checkMark}
            d={CHECK_MARK}
            stroke={checkColor}
            strokeWidth={3}
            strokeLinecap="square"
            strokeDasharray={[CHECK_MARK_LENGTH, CHECK_MARK_LENGTH + 2 * CAP]}
          />
        </Svg>
      </View>
    </View>
  )
}

/**
 * The turning ring alone is in the normal flow and gives the box its size; the layers are
 * stretched over it.
 */
const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
})
