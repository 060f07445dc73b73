/*
 * Gathers the measures of each button size in one table, built from the shared spaces and radii,
 * so a change to those reaches the buttons too.
 */
import { RADIUS_PX } from './radii'
import { SPACES } from './spaces'

/**
 * Kept const so that names such as 'subhead' stay literal types. The icon size is a name, while
 * the loading icon's is a number.
 */
export const STYLED_BUTTONS = {
  size: {
    small: {
      height: SPACES[32],
      paddingH: SPACES[8],
      paddingV: SPACES[4],
      borderRadius: RADIUS_PX.xl,
      iconSize: 'sm',
      textVariant: 'footnoteBold',
      loadingIconSize: 18,
    },
    'medium-small': {
      height: SPACES[36],
      paddingH: SPACES[14],
      paddingV: SPACES[4],
      borderRadius: RADIUS_PX.xl,
      iconSize: 'md',
      textVariant: 'footnoteBold',
      loadingIconSize: 18,
    },
    medium: {
      height: SPACES[44],
      paddingH: SPACES[14],
      paddingV: SPACES[4],
      borderRadius: RADIUS_PX.xl,
      iconSize: 'md',
      textVariant: 'subhead',
      loadingIconSize: 18,
    },
    large: {
      height: SPACES[50],
      paddingH: SPACES[14],
      paddingV: SPACES[7],
      borderRadius: RADIUS_PX['2xl'],
      iconSize: 'md',
      textVariant: 'headline',
      loadingIconSize: 22,
    },
  },
} as const
