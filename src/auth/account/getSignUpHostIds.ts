import { config, IS_GENERIC_APP } from '@/config/whitelabel'

/** The hosts that a new member follows from the start. Only a build for one host decides that itself. */
export const getSignUpHostIds = (chosenHostIds?: number[]): number[] | undefined => {
  if (config.HOST_IDS?.length === 1) return config.HOST_IDS
  return IS_GENERIC_APP ? chosenHostIds : undefined
}
