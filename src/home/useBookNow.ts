import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import { isHalvornCorporateApp } from '@/customizations/hostSwitches'
import { useMemberHosts } from '@/host/memberHosts/MemberHostsContext'
import type { TappedHost } from '@/host/selector/useListedHosts'
import { HostTabs } from '@/navigation/hostTabs'
import { Screens } from '@/navigation/screens'
import { Sheets } from '@/navigation/sheets'
import { showSheet } from '@/navigation/showSheet'

/** Opens a host where it can be booked; with several hosts the member says which. */
export const useBookNow = () => {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { hostIds } = useMemberHosts()

  const chooseHost = async (): Promise<TappedHost | undefined> => {
    const [hostId, ...others] = hostIds
    // That app's one host goes by the names of several places.
    if (hostId && others.length === 0 && !isHalvornCorporateApp) return { hostId }
    return showSheet(Sheets.SINGLE_HOST_SELECTOR, { payload: { title: t('Select a host') } })
  }

  return async () => {
    const host = await chooseHost()
    if (!host) return
    navigation.navigate(Screens.HOST, {
      ...host,
      initialTab: [HostTabs.SESSIONS, HostTabs.APPOINTMENTS],
      screen: Screens.HOST_ROOT,
    })
  }
}
