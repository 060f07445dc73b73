export type Links = {
  /** The link that started the app. The phone goes on naming it for as long as the app runs. */
  readFirst: () => Promise<string | null>
  /** Links that reach the running app. Returns how to unsubscribe. */
  subscribe: (onLink: (link: string) => void) => () => void
}
