import type { ReactNode } from 'react'

// Popovers lie above all else on the page, React Native's modals included.
const showAsPopover = (layer: HTMLDivElement | null) => layer?.showPopover?.()

// While it stands the browser lets nobody into the rest of the page, open modals included.
const showAsDialog = (layer: HTMLDialogElement | null) => {
  const closing = new AbortController()
  const first = { capture: true, signal: closing.signal }
  globalThis.addEventListener('keydown', dropEscape, first)
  globalThis.addEventListener('keyup', dropEscape, first)
  layer?.showModal()
  return () => {
    closing.abort()
    layer?.close()
  }
}

// It would close this layer, and the topmost of React Native's modals below.
const dropEscape = (event: KeyboardEvent) => {
  if (event.key !== 'Escape') return
  event.stopPropagation()
  event.preventDefault()
}

const layerStyle = {
  position: 'fixed',
  inset: 0,
  width: '100%',
  maxWidth: 'none',
  height: '100%',
  maxHeight: 'none',
  margin: 0,
  padding: 0,
  border: 0,
  outline: 'none',
  background: 'none',
  overflow: 'hidden',
  pointerEvents: 'none',
} as const

/** A layer above everything on the page. What it holds takes touches, it takes none itself. */
export function WindowOverlay({ isModal = false, children }: { isModal?: boolean; children: ReactNode }) {
  return isModal ? (
    <dialog closedby="none" ref={showAsDialog} style={layerStyle}>
      {children}
    </dialog>
  ) : (
    <div popover="manual" ref={showAsPopover} style={layerStyle}>
      {children}
    </div>
  )
}
