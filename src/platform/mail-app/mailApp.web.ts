import type { MailApp } from './types'

// A page can start a new message, but not open an inbox.
export const mailApp: MailApp = {
  openInbox: () => Promise.reject(new Error('A browser has no mail app to open')),
}
