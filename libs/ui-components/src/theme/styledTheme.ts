/*
 * Gathers the separate tables into one theme object. It refers to them without copying, so a value
 * is changed in its own table.
 */
import { COLORS } from './colors'
import { RADIUS_PX } from './radii'
import { ICONS, STYLED_AVATAR_SIZES, STYLED_BUTTONS, STYLED_INPUTS } from './sizes'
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
