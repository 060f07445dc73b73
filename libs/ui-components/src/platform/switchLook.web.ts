import { COLORS } from '@ui/theme/colors'

import { addPageRules } from './addPageRules'

// The browser's own control, unseen above the drawn one: 44 px around its 40 × 20.
addPageRules('input[role=switch]{top:-12px;left:-2px;width:44px;height:44px}')

export const getSwitchLook = (isDisabled: boolean) => {
  const thumb = isDisabled ? COLORS.gray[100] : COLORS.white
  return {
    trackColor: {
      true: isDisabled ? COLORS.green[300] : COLORS.green[500],
      false: isDisabled ? COLORS.gray[200] : COLORS.gray[300],
    },
    thumbColor: thumb,
    activeThumbColor: thumb,
  }
}
