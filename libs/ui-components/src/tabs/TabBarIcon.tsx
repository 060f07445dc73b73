import { ICONS, type IconSize } from '@ui/theme/icons'

import { FeedIcon } from './drawings/FeedIcon'
import { FeedIconSelected } from './drawings/FeedIconSelected'
import { HomeIcon } from './drawings/HomeIcon'
import { HomeIconSelected } from './drawings/HomeIconSelected'
import { InboxIcon } from './drawings/InboxIcon'
import { InboxIconSelected } from './drawings/InboxIconSelected'
import { ProfileIcon } from './drawings/ProfileIcon'
import { ProfileIconSelected } from './drawings/ProfileIconSelected'

const drawings = {
  profile: ProfileIcon,
  'profile-selected': ProfileIconSelected,
  inbox: InboxIcon,
  'inbox-selected': InboxIconSelected,
  feed: FeedIcon,
  'feed-selected': FeedIconSelected,
  home: HomeIcon,
  'home-selected': HomeIconSelected,
}

export type TabBarIconName = keyof typeof drawings

interface TabBarIconProps {
  name: TabBarIconName
  size?: IconSize
  color?: string
}

export function TabBarIcon({ name, size = 'md', color }: TabBarIconProps) {
  const Drawing = drawings[name]
  const { width, height } = ICONS[size]
  return <Drawing width={width} height={height} color={color} />
}
