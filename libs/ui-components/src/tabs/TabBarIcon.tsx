/*
 * Draws an icon on a 24 by 24 canvas from a table of drawings looked up by name. A selected
 * drawing reuses the outline of its plain counterpart and adds a filling. The component paints the
 * filling first, through a gradient, and then the outline over it. Whether a filling exists also
 * decides the default colour and the stroke width, so no separate flag for selection is needed.
 */
import { useId, type ReactNode } from 'react'
import { Circle, Defs, G, LinearGradient, Path, Rect, Stop, Svg } from 'react-native-svg'

import { ICONS, type IconSize } from '@ui/theme/sizes'

/**
 * Shapes normally carry no paint of their own and inherit it from the group they are rendered in,
 * which lets one shape serve as outline and as filling.
 */
interface Drawing {
  /** Stroked in the icon's colour. */
  outline: (color: string) => ReactNode
  /** Lies under the outline of a selected tab: clear at the height `from`, thickest at `to`. */
  filling?: { shape: ReactNode; from: number; to: number }
}

const HomeIcon: Drawing = {
  outline: () => (
    <Path
      d="M8.7 21.94H4.41A1.98 1.98 0 0 1 2.43 19.96V10.47A2.2 2.2 0 0 1 3.272 8.74L10.643 2.963A2.2 2.2 0 0 1 13.357 2.963L20.728 8.74A2.2 2.2 0 0 1 21.57 10.47V19.96A1.98 1.98 0 0 1 19.59 21.94H15.3V16A3.3 3.3 0 0 0 8.7 16Z"
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  ),
}
/**
 * The outline leaves a doorway open at the bottom; this shape runs straight across, so the doorway
 * is tinted too.
 */
const HomeIconSelected: Drawing = {
  ...HomeIcon,
  filling: {
    shape: (
      <Path d="M4.41 21.94A1.98 1.98 0 0 1 2.43 19.96V10.47A2.2 2.2 0 0 1 3.272 8.74L10.643 2.963A2.2 2.2 0 0 1 13.357 2.963L20.728 8.74A2.2 2.2 0 0 1 21.57 10.47V19.96A1.98 1.98 0 0 1 19.59 21.94Z" />
    ),
    from: 1.81,
    to: 21.94,
  },
}

/**
 * Both cards share this geometry. The second ends at 13.925 + 7.15 = 21.075, which is where the
 * gradient of the selected icon ends.
 */
const card = { x: 2.65, width: 18.7, height: 7.15, rx: 1.925 }
const cards = (
  <>
    <Rect {...card} y={2.925} />
    <Rect {...card} y={13.925} />
  </>
)
const FeedIcon: Drawing = { outline: () => cards }
const FeedIconSelected: Drawing = { ...FeedIcon, filling: { shape: cards, from: 2.925, to: 21.075 } }

const BUBBLE =
  'M12 2.2C17.8 2.2 22.5 6.25 22.5 11.25C22.5 13.6 21.5 15.7 19.9 17.3C20.1 19 21 20.4 22.4 21.6C20 21.6 17.8 20.9 16.2 19.6C14.9 20.1 13.5 20.3 12 20.3C6.2 20.3 1.5 16.25 1.5 11.25C1.5 6.25 6.2 2.2 12 2.2Z'
const BUBBLE_INSIDE =
  'M12 3.8C7.1 3.8 3.1 7.15 3.1 11.25C3.1 15.35 7.1 18.7 12 18.7C13.5 18.7 14.9 18.4 16.1 17.9L16.6 17.7C17.4 18.5 18.3 19.1 19.2 19.5C18.6 18.6 18.3 17.6 18.2 16.7L18.4 16.4C20 15.1 20.9 13.3 20.9 11.25C20.9 7.15 16.9 3.8 12 3.8Z'
const InboxIcon: Drawing = {
  // Two closed contours in one path: the even-odd rule leaves the inner one empty, and the ring
  // between them looks like a line, 3.8 - 2.2 = 1.6 thick at the top. It is filled, not stroked,
  // so it needs the colour itself and must switch off the group's stroke.
  outline: color => <Path d={BUBBLE + BUBBLE_INSIDE} fill={color} fillRule="evenodd" stroke="none" />,
}
const InboxIconSelected: Drawing = {
  ...InboxIcon,
  filling: { shape: <Path d={BUBBLE_INSIDE} />, from: 2.18, to: 21.637 },
}

const head = <Circle cx={12} cy={9.43} r={3.6} />
const ProfileIcon: Drawing = {
  outline: () => (
    <>
      <Circle cx={12} cy={12} r={10.6} />
      {head}
      <Path d="M4.61 19.6C6.2 17.5 8.9 16.2 12 16.2S17.8 17.5 19.39 19.6" />
    </>
  ),
}
/**
 * The shoulders are closed by an arc of radius 10.6, the same as the outer circle, so the filling
 * ends on that circle.
 */
const ProfileIconSelected: Drawing = {
  ...ProfileIcon,
  filling: {
    shape: (
      <>
        {head}
        <Path d="M4.61 19.6C6.2 17.5 8.9 16.2 12 16.2S17.8 17.5 19.39 19.6A10.6 10.6 0 0 1 4.61 19.6Z" />
      </>
    ),
    from: 5.803,
    to: 22.587,
  },
}

const icons = {
  profile: ProfileIcon,
  'profile-selected': ProfileIconSelected,
  inbox: InboxIcon,
  'inbox-selected': InboxIconSelected,
  feed: FeedIcon,
  'feed-selected': FeedIconSelected,
  home: HomeIcon,
  'home-selected': HomeIconSelected,
}

/**
 * Derived from the table, so a new entry there becomes a valid name by itself.
 */
export type TabBarIconName = keyof typeof icons

interface TabBarIconProps {
  name: TabBarIconName
  size?: IconSize
  color?: string
}

export function TabBarIcon({ name, size = 'md', color: ownColor }: TabBarIconProps) {
  const { outline, filling } = icons[name]
  // A colour from the caller wins for plain and selected icons alike.
  const color = ownColor ?? (filling ? '#6F4CF1' : '#99989E')
  const { width, height } = ICONS[size]
  // Each instance has its own id, so its filling refers to its own gradient and not to that of an
  // icon in another colour.
  const gradientId = useId()

  // `userSpaceOnUse` makes `from` and `to` canvas heights, so one fade spans all parts of a
  // filling; otherwise each card of the feed icon would fade separately. The group's opacity
  // multiplies the gradient: halfway down the home icon, at 11.875, it gives 0.5 × 0.3 = 0.15.
  return (
    <Svg viewBox="0 0 24 24" width={width} height={height} fill="none">
      {filling && (
        <>
          <Defs>
            <LinearGradient
              id={gradientId}
              gradientUnits="userSpaceOnUse"
              x1={12}
              y1={filling.from}
              x2={12}
              y2={filling.to}
            >
              <Stop offset={0} stopColor={color} stopOpacity={0} />
              <Stop offset={1} stopColor={color} />
            </LinearGradient>
          </Defs>
          <G opacity={0.3} fill={`url(#${gradientId})`} fillRule="evenodd">
            {filling.shape}
          </G>
        </>
      )}
      <G stroke={color} strokeWidth={filling ? 1.5 : 1.6}>
        {outline(color)}
      </G>
    </Svg>
  )
}
