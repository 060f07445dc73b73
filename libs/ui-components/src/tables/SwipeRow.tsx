/*
 * Lets a row be dragged left to uncover a delete button lying beneath it. One shared value,
 * `shift`, places the row: 0 is closed and minus the button's width is open. The open state, the
 * preview and the drag all write to it. The parent owns `isOpen`: a finished drag animates the row
 * itself and then reports the outcome.
 */
import { useEffect, type ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'

import { Pressable } from '@ui/buttons/Pressable'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { createStyles } from '@ui/styles/createStyles'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

/**
 * Both the button's width and the distance the row slides, so the button is exactly uncovered when
 * open.
 */
const BUTTON_WIDTH = 60
const PREVIEW_WIDTH = 40
const PREVIEW_DELAY_MS = 3000
const FLING_VELOCITY = 500

interface SwipeRowProps {
  /** Says which row it is. */
  name?: string
  isTop: boolean
  isBottom: boolean
  isOpen: boolean
  isLocked: boolean
  /** Shows the edge of the button once, as a hint that rows can be swiped. */
  hasPreview: boolean
  onOpenChange: (isOpen: boolean) => void
  onDelete: () => void
  children: ReactNode
}

/** A row that slides left from over its delete button. */
export function SwipeRow({
  name,
  isTop,
  isBottom,
  isOpen,
  isLocked,
  hasPreview,
  onOpenChange,
  onDelete,
  children,
}: SwipeRowProps) {
  const { t } = useTranslation()
  const shift = useSharedValue(0)
  // A drag may begin on an open row or during an animation, and its translation counts from there.
  const shiftAtStart = useSharedValue(0)

  // Runs on mount and when `isOpen` changes, which also moves rows that the parent opens or
  // closes. A parent that ignores `onOpenChange` leaves the row where the drag ended.
  useEffect(() => {
    shift.set(withTiming(isOpen ? -BUTTON_WIDTH : 0))
  }, [isOpen, shift])

  useEffect(() => {
    if (!hasPreview) return
    // The cleanup cancels the hint if the row goes away or loses `hasPreview` during the delay.
    const timer = setTimeout(() => {
      // A row already moved by then, by a drag or by opening, is not pulled back by the hint.
      if (shift.get() !== 0) return
      shift.set(withSequence(withTiming(-PREVIEW_WIDTH), withDelay(300, withTiming(0))))
    }, PREVIEW_DELAY_MS)
    return () => clearTimeout(timer)
  }, [hasPreview, shift])

  // Ten points sideways start the drag, while ten points up or down first make it fail, which
  // leaves the movement to a scrolling list.
  const pan = Gesture.Pan()
    .enabled(!isLocked)
    .activeOffsetX([-10, 10])
    .failOffsetY([-10, 10])
    .onStart(() => {
      shiftAtStart.set(shift.get())
    })
    .onUpdate(({ translationX }) => {
      // Keeps the row between -60 and 0: from -60, a drag of 25 to the right gives -35, and one to
      // the left changes nothing.
      shift.set(Math.min(0, Math.max(-BUTTON_WIDTH, shiftAtStart.get() + translationX)))
    })
    .onEnd(({ velocityX }) => {
      // A fast release decides by its direction, a slow one by position: at -20 a fling to the
      // left opens, while without a fling -35 opens and -30 closes.
      const isFlung = Math.abs(velocityX) > FLING_VELOCITY
      const opens = isFlung ? velocityX < 0 : shift.get() < -BUTTON_WIDTH / 2
      shift.set(withTiming(opens ? -BUTTON_WIDTH : 0))
      // Gesture callbacks run on the UI thread, so the parent's function has to be scheduled on
      // React Native's. It is called after each drag, even when the state stays the same.
      scheduleOnRN(onOpenChange, opens)
    })
  const frontStyle = useAnimatedStyle(() => ({ transform: [{ translateX: shift.get() }] }))

  // The button is drawn first, so the row covers it until moved. A locked row has no button at
  // all.
  return (
    <View>
      <View style={[styles.back, isTop && styles.top, isBottom && styles.bottom]}>
        {!isLocked && (
          <Pressable
            aria-label={[t('Delete'), name].filter(Boolean).join(' ')}
            onPress={onDelete}
            // VoiceOver would touch the row that lies over it.
            onAccessibilityTap={onDelete}
            style={[styles.button, isTop && styles.buttonTop, isBottom && styles.buttonBottom]}
          >
            <Icon name={PlavernIcon.DeleteOutline_20} color={COLORS.white} />
          </Pressable>
        )}
      </View>
      <GestureDetector gesture={pan} touchAction="pan-y">
        <Animated.View style={frontStyle}>{children}</Animated.View>
      </GestureDetector>
    </View>
  )
}

/**
 * Corners are rounded on the back layer and again on the button, whose own colour would otherwise
 * fill them. A row that is both top and bottom gets both sets.
 */
const styles = createStyles({
  back: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    flexDirection: 'row',
    justifyContent: 'flex-end',
    backgroundColor: COLORS.white,
  },
  top: { borderTopLeftRadius: RADIUS_PX.xl, borderTopRightRadius: RADIUS_PX.xl },
  bottom: { borderBottomLeftRadius: RADIUS_PX.xl, borderBottomRightRadius: RADIUS_PX.xl },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: BUTTON_WIDTH,
    paddingHorizontal: SPACES[4],
    backgroundColor: COLORS.danger[500],
  },
  buttonTop: { borderTopRightRadius: RADIUS_PX.xl },
  buttonBottom: { borderBottomRightRadius: RADIUS_PX.xl },
})
