/*
 * Draws a pill with a label and, around it, an optional avatar, icons, extra content and a
 * caption. The same container serves two uses: without onPress it is returned as it is, and with
 * onPress it is wrapped in a scaling button that also tells screen readers whether it is chosen.
 * The state reaches both the container's look and what is announced, so the two agree.
 */
import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

import { ScalePressable } from '@ui/buttons/ScalePressable'
import { tellChosen } from '@ui/buttons/tellChosen'
import { SelectableContainer, SelectionState } from '@ui/cards/SelectableContainer'
import { Icon, type IconName } from '@ui/icons/Icon'
import { Avatar } from '@ui/images/Avatar'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import type { IconSize } from '@ui/theme/sizes'
import { SPACES } from '@ui/theme/spaces'
import type { TextVariant } from '@ui/theme/typography'

export const ChipSize = { MEDIUM: 'medium', LARGE: 'large' } as const
export type ChipSize = (typeof ChipSize)[keyof typeof ChipSize]

interface ChipIcon {
  icon: IconName
  size?: IconSize
  color?: string
  /**
   * Separate from the chip's own onPress, so that an icon can have an action of its own even in a
   * chip that can't be pressed.
   */
  onPress?: () => void
}

interface ChipProps {
  label: string
  state?: SelectionState
  size?: ChipSize
  /**
   * Whether an avatar is shown doesn't depend on the image, so a person without a picture still
   * gets one.
   */
  avatar?: { isShown: boolean; imageUri?: string | null }
  leadingIcon?: ChipIcon
  trailingIcon?: ChipIcon
  caption?: string
  onPress?: () => void
  labelVariant?: TextVariant
  textColor?: string
  /** Rendered after the label. */
  children?: ReactNode
  /** What screen readers say of a chip that can be pressed, where its label doesn't say it. */
  accessibilityLabel?: string
  /**
   * Applied to the pill itself, not to the pressable around it. Outer layout such as flex
   * therefore acts inside the pressable when there is an onPress.
   */
  style?: StyleProp<ViewStyle>
}

/** A choice or an action in the shape of a pill. */
export function Chip({
  label,
  state = SelectionState.Unselected,
  size = ChipSize.MEDIUM,
  avatar,
  leadingIcon,
  trailingIcon,
  caption,
  onPress,
  labelVariant = 'footnote',
  textColor,
  children,
  accessibilityLabel,
  style,
}: ChipProps) {
  // Anything but medium takes the larger avatar and the larger vertical padding; the text variant
  // stays the same unless labelVariant is given.
  const isMedium = size === ChipSize.MEDIUM

  const chip = (
    <SelectableContainer
      $state={state}
      flexShrink={1}
      flexDirection="row"
      alignItems="center"
      justifyContent="center"
      gap={SPACES[4]}
      minHeight={SPACES[36]}
      paddingH={SPACES[16]}
      paddingV={isMedium ? SPACES[6] : SPACES[8]}
      borderRadius={RADIUS_PX['3xl']}
      style={style}
    >
      {avatar?.isShown && (
        <Avatar sourceUri={avatar.imageUri} size={isMedium ? 'sm' : 'md'} style={styles.avatar} />
      )}
      {leadingIcon && <ChipGlyph {...leadingIcon} />}
      <Text variant={labelVariant} color={textColor} numberOfLines={1} style={styles.label}>
        {label}
      </Text>
      {children}
      {!!caption && (
        <Text variant="caption2" color={COLORS.primary[500]} numberOfLines={1} style={styles.caption}>
          {caption}
        </Text>
      )}
      {trailingIcon && <ChipGlyph {...trailingIcon} />}
    </SelectableContainer>
  )

  // An Actionable chip is an action and has no chosen state, so tellChosen gets undefined rather
  // than false. Selected gives true and the remaining states give false. The accessibilityLabel is
  // used only from here on.
  if (!onPress) return chip
  return (
    <ScalePressable
      role="button"
      {...tellChosen(state === SelectionState.Actionable ? undefined : state === SelectionState.Selected)}
      accessibilityLabel={accessibilityLabel}
      onPress={onPress}
      style={styles.pressable}
    >
      {chip}
    </ScalePressable>
  )
}

/**
 * Fills in size and colour, so that a caller can give just the icon's name.
 */
function ChipGlyph({ icon, size = 'md', color = COLORS.blacks[500], onPress }: ChipIcon) {
  return <Icon name={icon} size={size} color={color} onPress={onPress} />
}

/**
 * Pressable, container and label all shrink, which lets a long label be cut to one line in a
 * narrow row; the caption keeps its width. The negative margin pulls the avatar into the pill's
 * left padding.
 */
const styles = createStyles({
  pressable: { flexShrink: 1 },
  avatar: { marginLeft: -8, marginRight: SPACES[4] },
  label: { flexShrink: 1 },
  caption: { flexShrink: 0 },
})
