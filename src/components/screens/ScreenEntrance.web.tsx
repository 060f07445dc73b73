import { useLayoutEffect, useRef } from 'react'

import type { ScreenEntranceProps } from './ScreenEntrance'

const TIMING = { duration: 200, easing: 'ease-out' }

const moves = {
  side: [{ transform: 'translateX(30%)', opacity: 0 }, {}],
  below: [{ transform: 'translateY(30%)', opacity: 0 }, {}],
}

/** React Native replaces one screen by the next in a single frame: here the new one moves in over the old one. */
export function ScreenEntrance({ from, children }: ScreenEntranceProps) {
  const marker = useRef<HTMLDivElement>(null)

  useLayoutEffect(() => {
    const screen = from && findScreen(marker.current)
    if (!screen || matchMedia('(prefers-reduced-motion: reduce)').matches) return
    screen.animate(moves[from], TIMING)
    // It has just been hidden.
    screen.previousElementSibling?.animate({ display: ['flex', 'flex'] }, TIMING)
    // eslint-disable-next-line react-hooks/exhaustive-deps -- a screen arrives once
  }, [])

  return (
    <>
      <div ref={marker} hidden />
      {children}
    </>
  )
}

/** The stack lays its screens over each other; nothing between them and their content is laid so. */
const findScreen = (node: HTMLElement | null) => {
  let screen = node?.parentElement
  while (screen && getComputedStyle(screen).position !== 'absolute') screen = screen.parentElement
  return screen
}
