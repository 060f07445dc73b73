import { COLORS } from '@ui/theme/colors'

const LOOK = { trackColor: { true: COLORS.green[500] } }

/** Off or disabled, a switch has the phone's own colours. */
export const getSwitchLook = (_isDisabled: boolean) => LOOK
