/*
 * Derives drag and momentum events from the touch, wheel, key and scroll events of a scroll
 * element. One effect keeps a phase that goes from rest to drag, released and momentum, and back
 * to rest when a timer runs out. Input moves it to drag and released; a scroll event moves it on
 * only from released, so scrolling that no input preceded reports nothing.
 */
import { useEffect, useEffectEvent, type RefObject } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewProps } from 'react-native'

import { getScrollerNode } from './scrollerNode'

type PhaseHandlers = Pick<
  ScrollViewProps,
  'onScrollBeginDrag' | 'onScrollEndDrag' | 'onMomentumScrollBegin' | 'onMomentumScrollEnd'
>
type PhaseName = keyof PhaseHandlers

const DRAG_SLOP = 8
const REST_MS = 120
const SCROLL_KEYS = new Set([
  'ArrowUp',
  'ArrowDown',
  'ArrowLeft',
  'ArrowRight',
  'PageUp',
  'PageDown',
  'Home',
  'End',
  ' ',
])

const readScroll = (node: HTMLElement) => ({
  contentOffset: { x: node.scrollLeft, y: node.scrollTop },
  contentSize: { width: node.scrollWidth, height: node.scrollHeight },
  layoutMeasurement: { width: node.clientWidth, height: node.clientHeight },
})

/**
 * Reports a member's drag and the fling after it, as phones do. A drag at the very end of the content
 * counts, although nothing moves; scrolling by the program or by a change of size never does.
 */
export const useScrollPhases = (
  scroller: RefObject<unknown>,
  { isHorizontal, ...handlers }: PhaseHandlers & { isHorizontal: boolean },
) => {
  // A boolean as dependency: the listeners are attached again when the first handler appears or
  // the last one goes, not whenever a handler is a new function.
  const isWanted = Object.values(handlers).some(Boolean)

  const report = useEffectEvent((name: PhaseName, node: HTMLElement) => {
    const event = { nativeEvent: readScroll(node) } as NativeSyntheticEvent<NativeScrollEvent>
    handlers[name]?.(event)
  })

  useEffect(() => {
    const node = getScrollerNode(scroller)
    if (!node || !isWanted) return

    let phase: 'rest' | 'drag' | 'released' | 'momentum' = 'rest'
    let touchStart: { along: number; across: number } | undefined
    let restTimer: ReturnType<typeof setTimeout> | undefined

    const readTouch = ({ touches }: TouchEvent) => {
      const { clientX = 0, clientY = 0 } = touches[0] ?? {}
      return isHorizontal ? { along: clientX, across: clientY } : { along: clientY, across: clientX }
    }
    const waitForRest = () => {
      clearTimeout(restTimer)
      restTimer = setTimeout(() => {
        if (phase === 'momentum') report('onMomentumScrollEnd', node)
        // If no scroll followed the release, the phase returns to rest without any momentum event.
        // A drag begun while the timer ran keeps its phase.
        if (phase !== 'drag') phase = 'rest'
      }, REST_MS)
    }
    const beginDrag = () => {
      // A new drag during a fling ends the fling first, so each momentum begin gets its end before
      // the next drag is reported.
      if (phase === 'momentum') report('onMomentumScrollEnd', node)
      phase = 'drag'
      report('onScrollBeginDrag', node)
    }
    const release = () => {
      phase = 'released'
      report('onScrollEndDrag', node)
      waitForRest()
    }

    const handleTouchStart = (event: TouchEvent) => {
      touchStart = readTouch(event)
    }
    const handleTouchMove = (event: TouchEvent) => {
      if (!touchStart || phase === 'drag') return
      const touch = readTouch(event)
      const along = Math.abs(touch.along - touchStart.along)
      // 10 along and 4 across begins a drag; exactly 8 along does not, nor does a move that goes
      // mostly across.
      if (along > DRAG_SLOP && along > Math.abs(touch.across - touchStart.across)) beginDrag()
    }
    const handleTouchEnd = () => {
      touchStart = undefined
      if (phase === 'drag') release()
    }
    // A wheel or a key has no finger to lift: it drags and lets go at once.
    const handleStep = () => {
      // Only the first step of a turn reports a drag. Later ones just put off the rest, so a long
      // turn of the wheel stays one drag and one fling.
      if (phase === 'rest') {
        beginDrag()
        release()
      } else waitForRest()
    }
    const handleWheel = ({ deltaX, deltaY }: WheelEvent) => {
      if (isHorizontal ? deltaX : deltaY) handleStep()
    }
    const handleKey = ({ key }: KeyboardEvent) => {
      if (SCROLL_KEYS.has(key)) handleStep()
    }
    const handleScroll = () => {
      if (phase === 'released') {
        phase = 'momentum'
        report('onMomentumScrollBegin', node)
      }
      // Every scroll event starts the wait anew; the fling ends once none has come for `REST_MS`.
      if (phase === 'momentum') waitForRest()
    }

    const listening = new AbortController()
    const options = { passive: true, signal: listening.signal }
    node.addEventListener('touchstart', handleTouchStart, options)
    node.addEventListener('touchmove', handleTouchMove, options)
    node.addEventListener('touchend', handleTouchEnd, options)
    node.addEventListener('touchcancel', handleTouchEnd, options)
    node.addEventListener('wheel', handleWheel, options)
    node.addEventListener('keydown', handleKey, options)
    node.addEventListener('scroll', handleScroll, options)
    return () => {
      clearTimeout(restTimer)
      listening.abort()
    }
  }, [scroller, isWanted, isHorizontal])
}
