import { addPageRules } from './addPageRules'

// A heading only takes the focus so that reading starts there. Headers without a title leave theirs empty.
addPageRules('[role=heading]:focus{outline:none} [role=heading]:empty{display:none}')

const LONGEST_WAIT_MS = 5000

const findTopDialog = () => {
  const dialog = [...document.querySelectorAll('[role=dialog]')].at(-1)
  // First comes the backdrop. Without this the focus would stop there, at nothing with a name.
  dialog?.querySelector('[tabindex]:not([role])')?.removeAttribute('tabindex')
  return dialog
}

/**
 * Has screen readers and the Tab key start at the heading of what has just appeared, a page or else the topmost
 * sheet, as soon as there is one. A field that takes the focus by itself keeps it, and a member who has already
 * gone on isn't called back.
 */
export const focusStart = (container: Element | null | undefined = findTopDialog()) => {
  if (!container) return

  const hasStart = () => {
    if (container.querySelector('input:focus, textarea:focus')) return true
    const headings = [...container.querySelectorAll<HTMLElement>('[role=heading]:not(:empty)')]
    return headings.some(heading => {
      heading.setAttribute('tabindex', '-1')
      heading.focus({ preventScroll: true })
      // One that isn't shown doesn't take it.
      return document.activeElement === heading
    })
  }
  if (hasStart()) return

  const observer = new MutationObserver(() => {
    if (hasStart()) stopWaiting()
  })
  const waiting = new AbortController()
  const stopWaiting = () => {
    observer.disconnect()
    waiting.abort()
  }
  observer.observe(container, { childList: true, subtree: true })
  // It may be there, but still covered by something else.
  observer.observe(document, { attributeFilter: ['aria-hidden'], subtree: true })
  const whileWaiting = { capture: true, signal: waiting.signal }
  document.addEventListener('keydown', stopWaiting, whileWaiting)
  document.addEventListener('pointerdown', stopWaiting, whileWaiting)
  setTimeout(stopWaiting, LONGEST_WAIT_MS)
}

/** A menu that is about to appear starts at its first option. */
export const focusMenu = () => void setTimeout(() => findTopDialog()?.querySelector('button')?.focus())
