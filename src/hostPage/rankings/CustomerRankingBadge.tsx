/*
 * Draws a ranking's icon on a rounded square filled with the ranking's colour. Border and icon
 * colours are both derived from that fill, so they follow whatever the host has chosen.
 */
import { adjustColor } from '@ui/theme/adjustColor'
import { Icon } from '@ui/icons/Icon'
import { CustomerRankingIcon } from '@ui/icons/semanticIcons'
import { Box } from '@ui/primitives/Box'
import { createStyles } from '@ui/styles/createStyles'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { readableColor } from '@ui/theme/readableColor'
import { SPACES } from '@ui/theme/spaces'
import { parseToHsla } from '@ui/theme/parseColor'

interface CustomerRankingBadgeProps {
  /** As the host has set it. */
  color?: string | null
  /**
   * Sets the square only; the icon stays at its "xl" size.
   */
  size?: `${number}px`
}

/** The sign of a ranking, in the ranking's colour. */
export function CustomerRankingBadge({ color, size = '64px' }: CustomerRankingBadgeProps) {
  // A missing, empty or unparseable colour falls back to the primary one here, before the fill
  // reaches adjustColor and readableColor below.
  const fill = color && parseToHsla(color) ? color : COLORS.primary[500]

  return (
    <Box
      width={size}
      height={size}
      alignItems="center"
      justifyContent="center"
      borderRadius={RADIUS_PX['2xl']}
      borderWidth={SPACES[2]}
      borderColor={adjustColor(fill, { darkenBy: 0.025 })}
      backgroundColor={fill}
      style={styles.shadow}
    >
      <Icon name={CustomerRankingIcon} size="xl" color={adjustColor(readableColor(fill), { fadeBy: 0.6 })} />
    </Box>
  )
}

const styles = createStyles({ shadow: { boxShadow: `0px 2px 6px ${COLORS.gray[300]}` } })
