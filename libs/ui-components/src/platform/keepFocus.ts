/** Given to a view around a button that belongs to a focused input: phones leave the focus alone. */
export const keepFocus = {}
