/*
 * Animates one toast from its rise to its removal. It rests above the keyboard and above whatever
 * measureToastFloor reports, and leaves after a timeout, a swipe, the close button or a call from
 * its parent. All these ways end in leave, which reports to onGone once the animation has
 * finished, so that the parent can show the next toast. Shared values carry the position, because
 * gestures and animations run on the UI thread; calls back into React go through scheduleOnRN.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'

import { useAnnouncement } from '@ui/platform/useAnnouncement'
import { useKeyboard } from '@ui/platform/useKeyboard'
import { createStyles } from '@ui/styles/createStyles'
import { SPACES } from '@ui/theme/spaces'

import { BlurBanner } from './BlurBanner'
import type { ToastPayload } from './toastContext'
import { measureToastFloor } from './toastFloor'

export interface Toast {
  payload: ToastPayload
  autoHide: boolean
  raisedAt: number
  /** 0 for a toast that rises alone; counts up while toasts replace each other. */
  turn: number
}

interface ToastBannerProps {
  toast: Toast
  /** It's out of date, or another toast waits for its place. */
  mustLeave: boolean
  onGone: (toast: Toast) => void
}

const AUTO_HIDE_MS = 5000

// Distances of the banner's lower edge from the window's, or from the keyboard's upper one.
const RESTING = 100
/**
 * Added to the measured floor, so the banner doesn't touch the footer or sheet below it.
 */
const GAP_ABOVE_FLOOR = 12
/** However tall the sheet below is, the banner stays in sight. */
const ROOM_FOR_BANNER = 120
/** Sheets rise, footers grow and screens change while a banner rests above them. */
const FLOOR_CHECK_MS = 250
const GONE_DOWN = -100
const GONE_UP = 200

const TRANSPARENT_AFTER = 80
const DISMISSED_AFTER = 200

export function ToastBanner({ toast, mustLeave, onGone }: ToastBannerProps) {
  const { payload, autoHide, turn } = toast
  const announced = useAnnouncement(payload.text)
  const { keyboardHeight, windowHeight } = useKeyboard()
  // A toast that rises alone starts at the edge; a successor starts 100 below it.
  const bottom = useSharedValue(turn === 0 ? 0 : GONE_DOWN)
  const opacity = useSharedValue(0)
  const bottomAtTouch = useSharedValue(RESTING)
  const isDismissed = useSharedValue(false)
  const [isTouched, setTouched] = useState(false)
  const isLeaving = useSharedValue(false)
  const resting = useSharedValue(0)

  // May be called again on the way out. The newer animation cancels the older one, whose callback
  // then gets false, so onGone is called only for the one that ends.
  const leave = (end: typeof GONE_DOWN | typeof GONE_UP) => {
    isLeaving.set(true)
    opacity.set(withTiming(0))
    bottom.set(
      withTiming(end, undefined, isFinished => {
        if (isFinished) scheduleOnRN(onGone, toast)
      }),
    )
  }

  useEffect(() => {
    opacity.set(withTiming(turn === 0 ? 1 : 0.95))
  }, [opacity, turn])

  // With a window of 800 and a floor of 300 the banner rests at min(312, 680) = 312. A keyboard of
  // 250 leaves 62, which RESTING lifts to 100 above the keyboard.
  const rest = useEffectEvent(() => {
    const aboveFloor = measureToastFloor(windowHeight) + GAP_ABOVE_FLOOR
    const inSight = Math.min(aboveFloor, windowHeight - ROOM_FOR_BANNER)
    const height = Math.max(RESTING, inSight - keyboardHeight.get())
    // Without the first check the timer would pull a leaving banner back; without the second it
    // would restart the same animation at every tick.
    if (isLeaving.get() || height === resting.get()) return
    resting.set(height)
    bottom.set(withTiming(height))
  })

  useEffect(() => {
    // From the first touch the finger owns the position. It isn't handed back, since a swipe ends
    // in leave.
    if (isTouched) return
    rest()
    const timer = setInterval(rest, FLOOR_CHECK_MS)
    return () => clearInterval(timer)
  }, [isTouched])

  const leaveByItself = useEffectEvent(() => leave(GONE_DOWN))

  useEffect(() => {
    // Comes before the autoHide check, so an error that would otherwise stay also makes room.
    if (mustLeave) return leaveByItself()
    if (!autoHide || isTouched) return
    const timer = setTimeout(leaveByItself, AUTO_HIDE_MS)
    return () => clearTimeout(timer)
  }, [autoHide, isTouched, mustLeave])

  const swipe = Gesture.Pan()
    .onStart(() => {
      bottomAtTouch.set(bottom.get())
      isDismissed.set(false)
      scheduleOnRN(setTouched, true)
    })
    .onUpdate(({ translationY }) => {
      // After the dismissal the finger may still move, and setting the position would cancel the
      // way out.
      if (isDismissed.get()) return
      bottom.set(bottomAtTouch.get() - translationY)
      // A drag of 40 in either direction gives 1 - 40 / 80 = 0.5; from 80 on the banner is
      // invisible.
      opacity.set(Math.max(0, 1 - Math.abs(translationY) / TRANSPARENT_AFTER))
      if (translationY > DISMISSED_AFTER) {
        isDismissed.set(true)
        scheduleOnRN(leave, GONE_DOWN)
      }
    })
    .onEnd(({ translationY }) => {
      if (!isDismissed.get()) scheduleOnRN(leave, translationY < 0 ? GONE_UP : GONE_DOWN)
    })

  // Upwards is negative here, so both heights are subtracted and the banner follows the keyboard
  // without a new resting height.
  const placement = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ translateY: -bottom.get() - keyboardHeight.get() }],
  }))

  return (
    <GestureDetector gesture={swipe}>
      <Animated.View style={[styles.banner, placement]} {...announced}>
        <BlurBanner iconName={payload.iconName} onClose={() => leave(GONE_DOWN)}>
          {payload.text}
        </BlurBanner>
      </Animated.View>
    </GestureDetector>
  )
}

const styles = createStyles({
  banner: { position: 'absolute', bottom: 0, left: SPACES[24], right: SPACES[24], pointerEvents: 'auto' },
})
