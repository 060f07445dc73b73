import { getStateFromPath, type LinkingOptions } from '@react-navigation/native'

import { buildConfig } from '@/config/buildConfig'
import type { RootParamList } from '@/navigation/params'
import { Screens } from '@/navigation/screens'
import { analytics } from '@/platform/analytics/analytics'
import { MixpanelEvent } from '@/platform/analytics/mixpanelEvents'
import { links } from '@/platform/links/links'

import { getLinkPath } from './getLinkPath'

const { WEB_URL, APP_SCHEME } = buildConfig
const prefixes = [WEB_URL, APP_SCHEME && `${APP_SCHEME}://`].filter(Boolean)

const config = {
  initialRouteName: Screens.WELCOME,
  screens: {
    // Only the sign-up itself says that the screen is part of it.
    [Screens.FORGOTTEN_PASSWORD_CREATE_PASSWORD]: {
      path: 'reset-password',
      parse: {
        isSignUp: () => undefined,
        // A plus that wasn't encoded arrives as a blank, which no address has.
        email: (text: string) => text.replaceAll(' ', '+'),
      },
    },
    [Screens.CHECKOUT_REDIRECT]: 'checkout/:entityType/:id',
  },
} as const

const readPath = (address: string) => {
  const path = address.replace(/^\//, '')
  const linkPath = getLinkPath(path) ?? path
  const state = getStateFromPath<RootParamList>(linkPath, config)
  if (state) {
    const [pathWithoutQuery] = linkPath.split(/[?#]/)
    analytics.trackMixpanelEvent(MixpanelEvent.DEEP_LINK_OPENED, { path: pathWithoutQuery })
  }
  return state
}

/** The screen that a link asks for. */
export const readLink = (link: string) => {
  const prefix = prefixes.find(start => link.startsWith(start))
  return prefix === undefined ? undefined : readPath(link.slice(prefix.length))?.routes.at(-1)
}

let isFirstLinkRead = false

/** Which links open the app, and where. In a browser the link is the page's own address. */
export const LINKING: LinkingOptions<RootParamList> = {
  prefixes,
  config,
  getInitialURL: () => {
    // After a maintenance the navigation starts once more, but the link has had its turn.
    if (isFirstLinkRead) return null
    isFirstLinkRead = true
    return links.readFirst()
  },
  // In a browser the navigation library would ignore them: `useLinksWhileRunning` follows them everywhere.
  subscribe: () => () => undefined,
  getStateFromPath: readPath,
  // Only links have an address: what a member does in the app stays out of the browser's history.
  getPathFromState: () => '/',
}
