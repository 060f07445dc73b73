/*
 * Turns a location into a handler that opens it in a map app. The apps found for the point become
 * menu options, and a single one is opened at once without a menu. `canOpenMap` tells the caller
 * whether there is a point at all.
 */
import { useTranslation } from 'react-i18next'
import { Linking } from 'react-native'

import { useOptionMenu } from '@/components/sheets/useOptionMenu'
import { mapApps } from '@/platform/maps/mapApps'
import type { MapPoint } from '@/platform/maps/types'

/** Lets the member choose an app that shows the place. */
export const useOpenLocationMap = (location?: { gpsLocation: MapPoint | null } | null) => {
  const { t } = useTranslation()
  const showOptionMenu = useOptionMenu()
  const point = location?.gpsLocation

  const openMap = async () => {
    if (!point) return
    const apps = await mapApps.find(point)
    const options = apps.map(({ name, link }) => ({
      text: name,
      onChoose: () => void Linking.openURL(link),
    }))
    // With one app found, `others` is empty and its link opens directly; with two, one is left in
    // `others` and the menu appears.
    const [only, ...others] = options
    if (only && others.length === 0) return only.onChoose()

    showOptionMenu({ title: t('Open in Maps'), message: t('What app would you like to use?'), options })
  }

  return { openMap, canOpenMap: !!point }
}
