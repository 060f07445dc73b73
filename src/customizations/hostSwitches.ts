import { config, IS_CORPORATE_APP } from '@/config/whitelabel'

import { customerSettings } from './customerSettings'

const isSameId = (id: number, setting: number | undefined) => setting !== undefined && id === setting

export const isTindrel = (hostId: number) => isSameId(hostId, customerSettings.tindrelHostId)

export const isMarvishHost = (hostIds: readonly number[]) =>
  hostIds.some(hostId => isSameId(hostId, customerSettings.marvishHostId))

export const isOmbrelClubHost = (hostId: number) => isSameId(hostId, customerSettings.ombrelClubHostId)

export const isCorvaneHost = (hostId: number) => isSameId(hostId, customerSettings.corvaneHostId)

/** The host is treated as one without member home locations. */
export const isHomeLocationSelectorDisabled = (hostId: number) =>
  isSameId(hostId, customerSettings.homeLocationDisabledHostId)

export const isMainTabHidden = (hostId: number) => isSameId(hostId, customerSettings.videoOnDemandHostId)

export const isHalvornCorporateApp =
  IS_CORPORATE_APP && isSameId(config.CORPORATE?.id ?? 0, customerSettings.halvornCorporateId)

/** The stores' reviewers sign in with this account and must not meet purchases outside their stores. */
export const isHiddenForTestAccount = (email: string) =>
  Boolean(customerSettings.storeReviewAccount) && email === customerSettings.storeReviewAccount
