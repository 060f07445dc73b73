import { followSimulated } from '../simulation'
import type { Links } from './types'

/** A browser opens a link as a page of its own; that one reaches the running app is played. */
export const links: Links = {
  readFirst: async () => globalThis.location.href,
  subscribe: onLink => followSimulated('plavern-link', onLink),
}
