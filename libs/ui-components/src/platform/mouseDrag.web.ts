const DRAG_SLOP = 6

const findRow = (target: EventTarget | null): HTMLElement | undefined => {
  let element = target instanceof Element ? target : null
  if (element?.closest('input, textarea, canvas')) return undefined
  while (element) {
    const isRow =
      element.scrollWidth > element.clientWidth && /auto|scroll/.test(getComputedStyle(element).overflowX)
    if (isRow && element instanceof HTMLElement) return element
    element = element.parentElement
  }
  return undefined
}

/** A browser scrolls sideways for fingers and trackpads only: here a mouse takes hold of a row and draws it along. */
export const letMouseDragRows = () => {
  const page = globalThis.document
  if (!page) return // unit tests

  let held: { row: HTMLElement; snapType: string; x: number; y: number; direction: number } | undefined
  let isDragging = false

  const drag = ({ clientX, clientY }: PointerEvent) => {
    if (!held) return
    const moved = held.x - clientX
    if (!isDragging && Math.abs(moved) < Math.max(DRAG_SLOP, Math.abs(held.y - clientY))) return
    isDragging = true
    // A row that comes to rest at its cells would jump back at every step.
    if (held.snapType) held.row.style.scrollSnapType = 'none'
    held.row.scrollLeft += moved
    held.x = clientX
    held.direction = Math.sign(moved) || held.direction
  }
  const letGo = () => {
    if (held && isDragging && held.snapType) {
      const { row, snapType, direction } = held
      const dragged = row.scrollLeft
      row.style.scrollSnapType = snapType
      // The nearest cell can be the one that the mouse has drawn away.
      const isBack = (row.scrollLeft - dragged) * direction < 0
      if (isBack) row.scrollBy({ left: direction, behavior: 'smooth' })
    }
    held = undefined
    // After the click that follows at once.
    setTimeout(() => {
      isDragging = false
    })
  }

  page.addEventListener('pointerdown', ({ pointerType, button, target, clientX: x, clientY: y }) => {
    const row = pointerType === 'mouse' && button === 0 ? findRow(target) : undefined
    held = row && { row, snapType: row.style.scrollSnapType, x, y, direction: 0 }
  })
  page.addEventListener('pointermove', drag)
  page.addEventListener('pointerup', letGo)
  page.addEventListener('pointercancel', letGo)
  page.addEventListener('selectstart', event => held && event.preventDefault())
  page.addEventListener('dragstart', event => held && event.preventDefault())
  // Where the mouse lets go there is often a button.
  window.addEventListener('click', event => isDragging && event.stopPropagation(), { capture: true })
}
