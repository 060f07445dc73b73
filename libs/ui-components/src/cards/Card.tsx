import type { ReactNode } from 'react'
import { Pressable, View } from 'react-native'

import { pressInDelay } from '@ui/buttons/pressInDelay'
import type { BoxProps } from '@ui/primitives/Box'
import { splitBoxProps } from '@ui/primitives/boxStyle'
import { createStyles } from '@ui/styles/createStyles'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { toInk } from '@ui/theme/readableColor'
import { SPACES } from '@ui/theme/spaces'

import { shadowMixin } from './shadowMixin'

export interface CardProps extends BoxProps {
  /** Of the whole card; it gives no sign of a press. */
  onPress?: () => void
  /** A finger has come down: what the card leads to can be fetched. */
  onPressIn?: () => void
  isSelected?: boolean
  withShadow?: boolean
  withInnerPadding?: boolean
  /** Rendered after the children. */
  bottomAction?: ReactNode
  /** Its content has buttons, one of them for `onPress`. A button can hold none: screen readers would miss them. */
  holdsButtons?: boolean
}

export function Card({
  children,
  onPress,
  onPressIn,
  isSelected,
  withShadow,
  withInnerPadding = true,
  bottomAction,
  holdsButtons = !!bottomAction,
  style,
  ref,
  ...box
}: CardProps) {
  const { boxStyle, viewProps } = splitBoxProps({
    gap: SPACES[16],
    padding: withInnerPadding ? SPACES[16] : undefined,
    ...box,
  })
  const card = {
    ...viewProps,
    ref,
    style: [styles.card, withShadow && styles.shadow, boxStyle, isSelected && styles.selected, style],
  }
  const content = (
    <>
      {children}
      {bottomAction}
    </>
  )

  return onPress ? (
    <Pressable
      accessible={!holdsButtons}
      role={holdsButtons ? undefined : 'button'}
      tabIndex={holdsButtons ? -1 : undefined}
      {...card}
      {...(onPressIn && pressInDelay)}
      onPress={onPress}
      onPressIn={onPressIn}
    >
      {content}
    </Pressable>
  ) : (
    <View {...card}>{content}</View>
  )
}

const styles = createStyles({
  card: { backgroundColor: COLORS.white, borderRadius: RADIUS_PX['2xl'] },
  shadow: shadowMixin,
  selected: { borderWidth: SPACES[1], borderColor: toInk(COLORS.primary[500]) },
})
