declare module 'react-dom' {
  /** Renders the updates made inside at once, before the browser paints. */
  export const flushSync: (update: () => void) => void
}
