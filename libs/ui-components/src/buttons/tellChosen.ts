/** Says of a button that it is chosen or switched on: phones tell the one state, browsers the other. */
export const tellChosen = (isChosen: boolean | undefined) => ({
  'aria-selected': isChosen,
  'aria-pressed': isChosen,
})
