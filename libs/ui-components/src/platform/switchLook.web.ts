import { COLORS } from '@ui/theme/colors'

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
