/*
 * Binds the logo to the host from the context, so callers choose only its size.
 */
import { useHost } from '@/host/context/useHost'
import type { AvatarSize } from '@ui/theme/sizes'

import { HostLogo } from './HostLogo'

/** The current host's logo. */
export function HostAvatar({ size }: { size?: AvatarSize }) {
  const { host } = useHost()
  return <HostLogo host={host} size={size} />
}
