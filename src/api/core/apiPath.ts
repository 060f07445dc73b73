import { buildConfig } from '@/config/buildConfig'

import { API_HOSTS, API_MEMBERS } from './pathSegments'

type PathPiece = string | number

/**
 * Joins path pieces with "/" and encodes each one: an id can come from a link, and must never
 * reach another path than the one meant.
 */
export const apiPath = (...pieces: PathPiece[]) => pieces.map(encodePathPiece).join('/')

/** Of a call to the member interface that needs no member; it starts at the server's root. */
export const publicPath = (...pieces: PathPiece[]) => apiPath('mobile', buildConfig.API_VERSION, ...pieces)

export const memberPath = (user: { memberId: number }, ...pieces: PathPiece[]) =>
  apiPath(API_MEMBERS, user.memberId, ...pieces)

export const memberHostPath = (user: { memberId: number }, hostId: PathPiece, ...pieces: PathPiece[]) =>
  memberPath(user, API_HOSTS, hostId, ...pieces)

const encodePathPiece = (piece: PathPiece) => {
  const text = String(piece)
  // Encoding leaves dots alone, and a piece of dots alone would climb out of the path.
  return /^\.+$/.test(text) ? text.replace(/\./g, '%252E') : encodeURIComponent(text)
}
