import { useAnnouncement } from '@ui/platform/useAnnouncement'
import { createStyles } from '@ui/styles/createStyles'

import { Text } from './Text'

/** For screen readers only: said whenever it changes. */
export function Announcement({ children }: { children: string }) {
  const announced = useAnnouncement(children)
  return (
    <Text {...announced} style={styles.unseen}>
      {children}
    </Text>
  )
}

const styles = createStyles({
  // Of what takes no room at all, Android says nothing.
  unseen: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', color: 'transparent' },
})
