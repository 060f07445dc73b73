/*
 * Keeps the splash screen up before registering the root component, so it is held before anything
 * renders.
 */
import { registerRootComponent } from 'expo'

import '@/platform/crypto/installBase64'
import { splash } from '@/platform/splash/splash'

import { App } from './App'

export const startApp = () => {
  splash.keep()
  registerRootComponent(App)
}
