/**
 * Gives the page style rules for elements that React Native does not render: for the many small ones of a
 * list a class costs less than styles of their own. Browser halves only.
 */
export const addPageRules = (rules: string) => {
  if (typeof document === 'undefined') return // unit tests
  const style = document.createElement('style')
  style.textContent = rules
  document.head.append(style)
}
