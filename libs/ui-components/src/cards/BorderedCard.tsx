/*
 * Draws an animated view with a white, rounded background and, if asked, a shadow. The caller's
 * style stands last and so wins over the card's own, while `$withShadow` is taken out before the
 * props reach the view.
 */
import type { ComponentProps } from 'react'
import Animated from 'react-native-reanimated'

import { createStyles } from '@ui/styles/createStyles'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'

import { shadowMixin } from './shadowMixin'

type BorderedCardProps = ComponentProps<typeof Animated.View> & { $withShadow?: boolean }

/** A white card whose style can be animated. */
export function BorderedCard({ $withShadow, style, ...props }: BorderedCardProps) {
  return <Animated.View {...props} style={[styles.card, $withShadow && styles.shadow, style]} />
}

const styles = createStyles({
  card: { backgroundColor: COLORS.white, borderRadius: RADIUS_PX['2xl'] },
  shadow: shadowMixin,
})
