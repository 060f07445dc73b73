/** Given to a view around a button: a browser takes the focus from the input before the press arrives. */
export const keepFocus = { onMouseDown: (event: Event) => event.preventDefault() }
