/*
 * Opens the phone's mail app: an iPhone by the message scheme, Android by an intent for the email
 * category. A failure rejects the promise for the caller to handle.
 */
import { startActivityAsync } from 'expo-intent-launcher'
import { Linking, Platform } from 'react-native'

import type { MailApp } from './types'

// Without it the mail app would open inside ours.
const FLAG_ACTIVITY_NEW_TASK = 0x10000000

export const mailApp: MailApp = {
  openInbox: async () => {
    if (Platform.OS === 'ios') await Linking.openURL('message://')
    else {
      await startActivityAsync('android.intent.action.MAIN', {
        category: 'android.intent.category.APP_EMAIL',
        flags: FLAG_ACTIVITY_NEW_TASK,
      })
    }
  },
}
