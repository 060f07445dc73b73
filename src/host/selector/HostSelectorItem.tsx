/*
 * Draws one host of the row, its logo above its name, and passes it up when tapped.
 */
import { usePrefetchHost } from '@/host/tabs/usePrefetchHost'
import { Pressable } from '@ui/buttons/Pressable'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { SPACES } from '@ui/theme/spaces'

import { HostLogo } from './HostLogo'
import { type ListedHost, type TappedHost, toTappedHost } from './useListedHosts'

interface HostSelectorItemProps {
  item: ListedHost
  onPress: (host: TappedHost) => void
}

export function HostSelectorItem({ item, onPress }: HostSelectorItemProps) {
  // Called as the finger goes down, so loading gets a head start on the press that follows.
  const prefetchHost = usePrefetchHost()

  return (
    <Pressable
      aria-label={item.name}
      onPressIn={() => prefetchHost(item.id)}
      onPress={() => onPress(toTappedHost(item))}
      style={styles.item}
    >
      <HostLogo host={item} size="3xl" />
      <Text variant="caption2" textAlign="center" numberOfLines={1}>
        {item.name}
      </Text>
    </Pressable>
  )
}

/**
 * The margins take 12 off the width of 76, so an item fills 64 of the row. With the row's gap of
 * 16, neighbouring names stay 4 apart.
 */
const styles = createStyles({
  // Wider than the picture: the name takes nearly all of the space between two hosts.
  item: { width: 76, marginHorizontal: -6, alignItems: 'center', gap: SPACES[8] },
})
