import { useHost } from '@/host/context/useHost'
import { Avatar, type AvatarSize } from '@ui'

/** The current host's logo; one that came with the route wins over the server's. */
export function HostAvatar({ size }: { size?: AvatarSize }) {
  const { host } = useHost()
  const shipped = host?.profilePictureOverride

  return shipped ? (
    <Avatar source={shipped} size={size} />
  ) : (
    <Avatar sourceUri={host?.profileImage} size={size} />
  )
}
