import type { ReactNode } from 'react'

// Popovers lie above all else on the page, the toolkit's modals included.
const showAsPopover = (layer: HTMLDivElement | null) => layer?.showPopover?.()

const layerStyle = {
  position: 'fixed',
  inset: 0,
  width: '100%',
  height: '100%',
  margin: 0,
  padding: 0,
  border: 0,
  background: 'none',
  overflow: 'hidden',
  pointerEvents: 'none',
} as const

/** A layer above everything on the page. What it holds takes touches, it takes none itself. */
export function WindowOverlay({ children }: { children: ReactNode }) {
  return (
    <div popover="manual" ref={showAsPopover} style={layerStyle}>
      {children}
    </div>
  )
}
