/*
 * Lists apps that can show a point: on an iPhone those of a fixed list that can open their link,
 * on Android a single geo link.
 */
import { Linking, Platform } from 'react-native'

import type { MapApp, MapApps, MapPoint } from './types'

/**
 * iOS answers canOpenURL for a custom scheme only if the app declares it in Info.plist, so a new
 * scheme here needs an entry there.
 */
const getIosApps = (at: string): MapApp[] => [
  { name: 'Apple Maps', link: `https://maps.apple.com/?ll=${at}&q=${at}` },
  { name: 'Google Maps', link: `comgooglemaps://?q=${at}` },
  { name: 'Waze', link: `waze://?ll=${at}` },
  { name: 'Citymapper', link: `citymapper://directions?endcoord=${at}` },
]

const findIosApps = async (at: string) => {
  const apps = getIosApps(at)
  const areInstalled = await Promise.all(apps.map(({ link }) => Linking.canOpenURL(link)))
  return apps.filter((_, index) => areInstalled[index])
}

export const mapApps: MapApps = {
  find: async ({ latitude, longitude }: MapPoint) => {
    const at = `${latitude},${longitude}`
    // Android itself lets the member choose among the apps that know this kind of link.
    return Platform.OS === 'android' ? [{ name: 'Maps', link: `geo:${at}?q=${at}` }] : findIosApps(at)
  },
}
