/**
 * Listens for keys on the whole document: Space clicks a focused radio, checkbox or tab, and the
 * arrows move the focus within a radio group.
 */
const arrowSteps = new Map([
  ['ArrowLeft', -1],
  ['ArrowUp', -1],
  ['ArrowRight', 1],
  ['ArrowDown', 1],
])

/** What a browser does for its own controls, and React Native only for its buttons. */
export const listenToControlKeys = () =>
  globalThis.document?.addEventListener('keydown', event => {
    const { key, target } = event
    if (!(target instanceof HTMLElement)) return

    if (key === ' ' && target.matches('[role=radio], [role=checkbox], [role=tab]')) {
      // Space would otherwise scroll the page as well.
      event.preventDefault()
      target.click()
    }

    const step = arrowSteps.get(key)
    const group = target.closest('[role=radiogroup]')
    if (!step || !group) return
    event.preventDefault()
    const options = [...group.querySelectorAll<HTMLElement>('[role=radio]:not([aria-disabled=true])')]
    // Past either end there is no option, so the focus stays put.
    options[options.indexOf(target) + step]?.focus()
  })
