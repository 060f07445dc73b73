import type { LinkingOptions } from '@react-navigation/native'

import { buildConfig } from '@/config/buildConfig'

import type { RootParamList } from './params'
import { Screens } from './screens'

const { WEB_URL, APP_SCHEME } = buildConfig

/** Which links open the app, and where. In a browser the link is the page's own address. */
export const LINKING: LinkingOptions<RootParamList> = {
  prefixes: [WEB_URL, APP_SCHEME && `${APP_SCHEME}://`].filter(Boolean),
  config: {
    initialRouteName: Screens.WELCOME,
    screens: { [Screens.FORGOTTEN_PASSWORD_CREATE_PASSWORD]: 'reset-password' },
  },
  // Only links have an address: what a member does in the app stays out of the browser's history.
  getPathFromState: () => '/',
}
