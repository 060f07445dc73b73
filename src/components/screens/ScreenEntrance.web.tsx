import { useLayoutEffect, useRef } from 'react'

import { focusStart } from '@ui/platform/focusStart'

import type { ScreenEntranceProps } from './ScreenEntrance'

const TIMING = { duration: 200, easing: 'ease-out' }

const moves = {
  side: [{ transform: 'translateX(30%)', opacity: 0 }, {}],
  below: [{ transform: 'translateY(30%)', opacity: 0 }, {}],
  place: [],
}

/**
 * React Native replaces one screen by the next in a single frame: here the new one moves in over the old one,
 * takes the focus, and gives it back when it leaves.
 */
export function ScreenEntrance({ from, children }: ScreenEntranceProps) {
  const marker = useRef<HTMLDivElement>(null)

  useLayoutEffect(() => {
    const screen = from && findScreen(marker.current)
    if (!screen) return
    const opener = document.activeElement
    focusStart(screen)
    if (!matchMedia('(prefers-reduced-motion: reduce)').matches) {
      screen.animate(moves[from], TIMING)
      // It has just been hidden.
      screen.previousElementSibling?.animate({ display: ['flex', 'flex'] }, TIMING)
    }
    // The screen below is shown again only after this one has left.
    return () => void setTimeout(() => giveBackFocus(opener))
    // eslint-disable-next-line react-hooks/exhaustive-deps -- a screen arrives once
  }, [])

  return (
    <>
      <div ref={marker} hidden />
      {children}
    </>
  )
}

const giveBackFocus = (opener: Element | null) => {
  const isFree = document.activeElement === document.body
  if (isFree && opener instanceof HTMLElement) opener.focus({ preventScroll: true })
}

/** The stack lays its screens over each other; nothing between them and their content is laid so. */
const findScreen = (node: HTMLElement | null) => {
  let screen = node?.parentElement
  while (screen && getComputedStyle(screen).position !== 'absolute') screen = screen.parentElement
  return screen
}
