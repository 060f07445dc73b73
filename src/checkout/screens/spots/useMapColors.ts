/*
 * Turns the host's customization into the three sets of shades that the room map draws with. Until
 * the host's data is there the theme's colours are returned, so callers check isColorsLoading to
 * avoid showing them briefly.
 */
import { useHostData } from '@/host/context/useHostData'
import { COLORS, getColorShades } from '@ui/theme/colors'

type ColorShades = ReturnType<typeof getColorShades>

export type MapColors = {
  availableColor: ColorShades
  unavailableColor: ColorShades
  canvasColor: ColorShades
}

/** The host's own colours for its rooms, else the theme's. */
export const useMapColors = (hostId: number): MapColors & { isColorsLoading: boolean } => {
  const { hostData, hostQuery } = useHostData({ hostId })
  const { spotPickerSpotColor, spotPickerSpotTakenColor, spotPickerCanvasColor } =
    hostData?.customization ?? {}

  // An empty colour string counts as not set, as the checks go by truth.
  return {
    availableColor: spotPickerSpotColor ? getColorShades(spotPickerSpotColor) : COLORS.primary,
    unavailableColor: getColorShades(spotPickerSpotTakenColor || COLORS.gray[300]),
    canvasColor: getColorShades(spotPickerCanvasColor || COLORS.primary[100]),
    isColorsLoading: hostQuery.isLoading,
  }
}
