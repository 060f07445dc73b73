import { config, IS_BRANDED_APP, IS_CORPORATE_APP } from '@/config/whitelabel'

/** The hosts that a new member follows from the start. Only a build for one host decides that itself. */
export const getSignUpHostIds = (chosenHostIds?: number[]): number[] | undefined => {
  if (IS_BRANDED_APP && config.HOST_IDS?.length === 1) return config.HOST_IDS
  return IS_BRANDED_APP || IS_CORPORATE_APP ? undefined : chosenHostIds
}
