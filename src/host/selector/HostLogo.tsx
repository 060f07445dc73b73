import type { ListedHost } from './useListedHosts'
import { Avatar } from '@ui/images/Avatar'
import type { AvatarSize } from '@ui/theme/sizes'

interface HostLogoProps {
  host?: Pick<ListedHost, 'profileImage' | 'profilePictureOverride'>
  size?: AvatarSize
}

/** A host's logo; one that comes with the app wins over the server's. */
export function HostLogo({ host, size }: HostLogoProps) {
  return host?.profilePictureOverride ? (
    <Avatar source={host.profilePictureOverride} size={size} />
  ) : (
    <Avatar sourceUri={host?.profileImage} size={size} />
  )
}
