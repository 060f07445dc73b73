import { startActivityAsync } from 'expo-intent-launcher'
import { Linking, Platform } from 'react-native'

const CHROME = { packageName: 'com.android.chrome', className: 'com.google.android.apps.chrome.Main' }

/** For the platform's own pages: as plain links Android would hand them back to this app. */
export const openInBrowser = async (address: string) => {
  if (Platform.OS === 'android') {
    const isOpened = await startActivityAsync('android.intent.action.VIEW', {
      data: address,
      ...CHROME,
    }).then(
      () => true,
      // Without that browser the phone chooses.
      () => false,
    )
    if (isOpened) return
  }
  await Linking.openURL(address)
}
