// A browser window has no orientation to lock.
export const lockPortrait = () => undefined
