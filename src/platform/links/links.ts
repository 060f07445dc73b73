/*
 * Hands over the opening link and later ones, taking the bare address from each event.
 */
import { Linking } from 'react-native'

import type { Links } from './types'

export const links: Links = {
  readFirst: () => Linking.getInitialURL(),
  subscribe: onLink => {
    const subscription = Linking.addEventListener('url', ({ url }) => onLink(url))
    return () => subscription.remove()
  },
}
