export type MailApp = {
  /** Fails where no mail app can be opened. */
  openInbox: () => Promise<void>
}
