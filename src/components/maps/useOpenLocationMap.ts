import { useActionSheet } from '@expo/react-native-action-sheet'
import { useTranslation } from 'react-i18next'
import { Linking } from 'react-native'

import { mapApps } from '@/platform/maps/mapApps'
import type { MapPoint } from '@/platform/maps/types'

/** Lets the member choose an app that shows the place. */
export const useOpenLocationMap = (location?: { gpsLocation: MapPoint | null } | null) => {
  const { t } = useTranslation()
  const { showActionSheetWithOptions } = useActionSheet()
  const point = location?.gpsLocation

  const openMap = async () => {
    if (!point) return
    const apps = await mapApps.find(point)
    const open = (index = 0) => {
      const app = apps[index]
      if (app) void Linking.openURL(app.link)
    }
    if (apps.length === 1) return open()

    showActionSheetWithOptions(
      {
        title: t('Open in Maps'),
        message: t('What app would you like to use?'),
        options: [...apps.map(({ name }) => name), t('Cancel')],
        cancelButtonIndex: apps.length,
      },
      open,
    )
  }

  return { openMap, canOpenMap: !!point }
}
