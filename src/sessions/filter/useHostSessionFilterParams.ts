/*
 * Turns the applied filter and the chosen home locations into request parameters for one kind of
 * session list, derived anew on each render.
 */
import { getHostSessionFilterParams, type SpecialSessionType } from './filterParams'
import { useSessionFilter } from './SessionFilterContext'
import { useSelectedHomeLocationIds } from './useSelectedHomeLocationIds'

export const useHostSessionFilterParams = (specialSessionType: SpecialSessionType) => {
  const { filter } = useSessionFilter()
  const locationIds = useSelectedHomeLocationIds()

  return getHostSessionFilterParams(filter, locationIds, specialSessionType)
}
