import { type ComponentType, createElement } from 'react'
import { AppRegistry } from 'react-native'

import { preloadScreens } from '@/components/screens/preloadScreens'

import { DEFAULT_CLIENT, startServer } from '../../../dev/server/createServer'

/** The server that the app finds in its build's values. */
export const startServerOfApp = async () => {
  const server = await startServer()
  Object.assign(process.env, {
    EXPO_PUBLIC_SERVER_URL: server.url,
    EXPO_PUBLIC_SERVER_READONLY_URL: server.url,
    EXPO_PUBLIC_API_VERSION: 'v1',
    EXPO_PUBLIC_MOBILE_CLIENT_ID: DEFAULT_CLIENT.id,
    EXPO_PUBLIC_MOBILE_CLIENT_SECRET: DEFAULT_CLIENT.secret,
    EXPO_PUBLIC_UNIQUE_WHITELABEL_ID: 'plavern',
  })
  return server
}

/** Loads the app as a phone does, and gives its root, which nothing shows yet. */
export const loadApp = async () => {
  // Between the presses it goes on by itself.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false })
  const register = jest.spyOn(AppRegistry, 'registerComponent')
  // Only now: the build's values are read when these files load.
  await import('../entry')
  const getRoot = register.mock.lastCall?.[1] as (() => ComponentType) | undefined
  if (!getRoot) throw new Error('The app has registered no root')
  return createElement(getRoot())
}

/** Ends what the app has begun behind the visible screen. */
export const loadAllScreens = async () => {
  const [{ rootScreens }, { sessionHostScreens }, { hostScreens }] = await Promise.all([
    import('../rootScreens'),
    import('@/sessions/sessionScreens'),
    import('@/hostPage/hostScreens'),
  ])
  await preloadScreens([...rootScreens, ...sessionHostScreens, ...hostScreens])
}
