import { STYLED_AVATAR_SIZES } from './avatars'
import { STYLED_BUTTONS } from './buttons'
import { COLORS } from './colors'
import { ICONS } from './icons'
import { STYLED_INPUTS } from './inputs'
import { RADIUS_PX } from './radii'
import { SPACES } from './spaces'
import { STYLED_TYPOGRAPHY } from './typography'

export const styledTheme = {
  colors: COLORS,
  radii: RADIUS_PX,
  spaces: SPACES,
  typography: STYLED_TYPOGRAPHY,
  iconSizes: ICONS,
  avatarSizes: STYLED_AVATAR_SIZES,
  buttons: STYLED_BUTTONS,
  inputs: STYLED_INPUTS,
}
