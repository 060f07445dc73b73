/** Phones work their controls from a keyboard by themselves. */
export const listenToControlKeys = (): void => undefined
