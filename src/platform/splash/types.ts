export type Splash = {
  /** Call it before the first frame. */
  keep: () => void
  /** Hiding again is harmless. */
  hide: () => void
}
