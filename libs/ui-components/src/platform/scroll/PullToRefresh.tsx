/*
 * Turns a touch drag or wheel turn that begins at the top of a scroll element into a spinner that
 * follows the pull, and calls `onRefresh` if the pull was long enough when it ended. The gesture
 * lives in local variables of one effect; only the distance is copied to state, for drawing. Touch
 * and wheel both move it through `pullTo` and end in `letGo`, which hands it to `release`.
 */
import { useEffect, useEffectEvent, useState, type RefObject } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import type { RefreshControlProps } from 'react-native'

import { getScrollerNode } from './scrollerNode'

const SPINNER_SIZE = 36
/**
 * Compared with the damped distance: a finger travels 128 pixels to reach 64, and from 192 on the
 * pull stays at 96.
 */
const REFRESH_PULL = 64
const MAX_PULL = 96
const RESTING_PULL = 56
const WHEEL_REST_MS = 150

interface PullToRefreshProps extends RefreshControlProps {
  scroller: RefObject<unknown>
}

/** The refresh spinner at the top of a scroll view, pulled down by a finger or a wheel. */
export function PullToRefresh({
  scroller,
  refreshing,
  onRefresh,
  progressViewOffset = 0,
  enabled = true,
  tintColor,
}: PullToRefreshProps) {
  const [pull, setPull] = useState(0)

  // As an effect event this sees the current `refreshing` and `onRefresh` without being a
  // dependency, so new props do not remove the listeners in the middle of a pull.
  const release = useEffectEvent((distance: number) => {
    setPull(0)
    if (distance >= REFRESH_PULL && !refreshing) onRefresh?.()
  })

  useEffect(() => {
    const node = getScrollerNode(scroller)
    if (!node || !enabled) return

    let start: { x: number; y: number } | undefined
    let distance = 0
    let wheelTimer: ReturnType<typeof setTimeout> | undefined
    let isWheelPull: boolean | undefined

    const pullTo = (next: number) => {
      distance = Math.min(MAX_PULL, Math.max(0, next))
      setPull(distance)
    }
    const letGo = () => {
      if (distance > 0) release(distance)
      distance = 0
      start = undefined
    }

    const handleTouchStart = ({ touches }: TouchEvent) => {
      const touch = touches[0]
      // A touch that starts further down has no `start`, so its moves are ignored even once it has
      // scrolled to the top.
      start = touch && node.scrollTop <= 0 ? { x: touch.clientX, y: touch.clientY } : undefined
    }
    const handleTouchMove = (event: TouchEvent) => {
      const touch = event.touches[0]
      if (!start || !touch) return
      const down = touch.clientY - start.y
      // Direction is judged only while nothing is pulled: 10 down with 15 sideways gives the touch
      // up, but a pull under way may drift sideways.
      if (distance === 0 && (down <= 0 || Math.abs(touch.clientX - start.x) > down)) {
        start = undefined // The finger scrolls up or sideways: not a pull.
        return
      }
      // Keeps the browser from scrolling with the same finger, which it allows only because this
      // listener is registered with `passive: false`.
      if (event.cancelable) event.preventDefault()
      pullTo(down / 2)
    }
    const handleWheel = ({ deltaY }: WheelEvent) => {
      // Only a turn that begins at the top pulls; one that arrives there just stops.
      isWheelPull ??= node.scrollTop <= 0 && deltaY < 0
      // Turning up gives a negative `deltaY`: -100 adds 25 to the pull, and turning back takes it
      // off again.
      if (isWheelPull) pullTo(distance - deltaY / 4)
      clearTimeout(wheelTimer)
      // A wheel sends no event when it stops, so a pause of this length counts as letting go.
      wheelTimer = setTimeout(() => {
        isWheelPull = undefined
        letGo()
      }, WHEEL_REST_MS)
    }

    const listening = new AbortController()
    const { signal } = listening
    node.addEventListener('touchstart', handleTouchStart, { passive: true, signal })
    node.addEventListener('touchmove', handleTouchMove, { passive: false, signal })
    node.addEventListener('touchend', letGo, { passive: true, signal })
    node.addEventListener('touchcancel', letGo, { passive: true, signal })
    node.addEventListener('wheel', handleWheel, { passive: true, signal })
    return () => {
      clearTimeout(wheelTimer)
      listening.abort()
    }
  }, [scroller, enabled])

  // A pull of 28 shows the spinner at half opacity; from 56 on it is opaque.
  const shown = refreshing ? RESTING_PULL : pull
  return (
    <View
      pointerEvents="none"
      aria-hidden={!refreshing}
      style={[
        styles.track,
        pull === 0 && styles.settling,
        {
          top: progressViewOffset - SPINNER_SIZE,
          opacity: Math.min(1, shown / RESTING_PULL),
          transform: [{ translateY: shown }],
        },
      ]}
    >
      <View style={styles.spinner}>
        <ActivityIndicator animating={refreshing} hidesWhenStopped={false} color={tintColor ?? '#99989E'} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  track: { position: 'absolute', left: 0, right: 0, zIndex: 1, alignItems: 'center' },
  settling: { transitionProperty: 'transform, opacity', transitionDuration: '200ms' } as object,
  spinner: {
    width: SPINNER_SIZE,
    height: SPINNER_SIZE,
    borderRadius: SPINNER_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'white',
    boxShadow: '0px 1px 6px rgba(21, 17, 33, 0.2)',
  },
})
