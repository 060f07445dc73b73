/*
 * Opens the system's share sheet; only iOS gets the address as a link, elsewhere it's sent as the
 * message.
 */
import { Platform, Share as ShareSheet } from 'react-native'

import type { Share } from './types'

export const share: Share = {
  open: async ({ title, dialogTitle, url, message }) => {
    const isLink = url !== undefined && Platform.OS === 'ios'
    // Android passes on texts only.
    await ShareSheet.share(isLink ? { title, url } : { title, message: message ?? url }, {
      dialogTitle,
      subject: title,
    })
    return true
  },
}
