export type SharedContent = { title?: string; dialogTitle?: string } & (
  { url: string; message?: undefined } | { url?: undefined; message: string }
)

export type Share = {
  /** Ends when the member has chosen or closed the list; false where the system has no such list. */
  open: (content: SharedContent) => Promise<boolean>
}
