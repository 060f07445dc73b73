/** Phones have fingers. */
export const letMouseDragRows = (): void => undefined
