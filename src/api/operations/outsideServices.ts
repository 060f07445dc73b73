import type { AxiosInstance } from 'axios'

import { buildConfig } from '@/config/buildConfig'
import { phoneSystem } from '@/platform/device/device'

/** The newest version in the app's store; what the store doesn't tell is missing. */
export type StoreVersion = { version?: string; storeUrl?: string }

type AppStoreAnswer = { results?: { version: string; trackViewUrl: string }[] }

// The store's page holds the version as [[["1.2.3"]], or with a third closing bracket.
const VERSION_IN_STORE_PAGE = /\[\[\[['"]((?:\d+\.)+\d+)['"]\]{2,3},/

export const findVersionInStorePage = (page: string) => VERSION_IN_STORE_PAGE.exec(page)?.[1]

const readAppStore = async (api: AxiosInstance, applicationId: string): Promise<StoreVersion> => {
  const { data } = await api.get<AppStoreAnswer>(`${buildConfig.API_ITUNES}/lookup`, {
    params: { bundleId: applicationId },
  })
  const [listing] = data.results ?? []
  return { version: listing?.version, storeUrl: listing?.trackViewUrl }
}

const readGooglePlay = async (api: AxiosInstance, applicationId: string): Promise<StoreVersion> => {
  const storeUrl = `${buildConfig.API_GOOGLE_PLAY}/store/apps/details?id=${encodeURIComponent(applicationId)}`
  const { data } = await api.get<string>(storeUrl)
  return { version: findVersionInStorePage(data), storeUrl }
}

/** A build that names no address of its store knows of no newer version. */
export const getLatestStoreVersion =
  (api: AxiosInstance) =>
  async (applicationId: string): Promise<StoreVersion> => {
    const isAndroid = phoneSystem === 'android'
    if (!(isAndroid ? buildConfig.API_GOOGLE_PLAY : buildConfig.API_ITUNES)) return {}
    return isAndroid ? readGooglePlay(api, applicationId) : readAppStore(api, applicationId)
  }

/** The service's record of the device's public address. Apart from `ip_address` it's passed on unread. */
export type IpInfo = { ip_address: string } & Record<string, unknown>

export const getIpInfo = (api: AxiosInstance) => async (lookupKey: string) => {
  const { data } = await api.get<IpInfo>(`${buildConfig.API_IP_FIND}/me`, { params: { auth: lookupKey } })
  return data
}
