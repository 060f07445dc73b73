import { Appearance } from 'react-native'

import { pushNotifications } from '@/platform/push-notifications/pushNotifications'

import { startApp } from './startApp'

// The app is light everywhere: what the system adds, such as a field's text or a dialog, must match it.
Appearance.setColorScheme('light')
startApp()

pushNotifications.setBackgroundTask(async answered => {
  const { runInBackground } = await import('./push/runInBackground')
  await runInBackground(answered)
})
