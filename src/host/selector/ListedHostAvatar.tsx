/*
 * Shows a listed host's picture, preferring the override to the image address; unlike `HostLogo`,
 * it requires a host.
 */
import { Avatar, type AvatarSize } from '@ui'

import type { ListedHost } from './useListedHosts'

export function ListedHostAvatar({ host, size }: { host: ListedHost; size?: AvatarSize }) {
  const { profilePictureOverride, profileImage } = host
  return profilePictureOverride ? (
    <Avatar source={profilePictureOverride} size={size} />
  ) : (
    <Avatar sourceUri={profileImage} size={size} />
  )
}
