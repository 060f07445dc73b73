/*
 * Lets the member search and select hosts, then passes the selected ids on to the success screen.
 * One discovery object feeds the search field, the list and the footer, so they work on the same
 * text and selection. The footer reports the ids through onContinue, which decides where to go
 * next.
 */
import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import { HostDiscoveryFooter } from '@/auth/hostDiscovery/HostDiscoveryFooter'
import { HostSearchField } from '@/auth/hostDiscovery/HostSearchField'
import { HostDiscoveryHostList } from '@/auth/hostDiscovery/search/HostDiscoveryHostList'
import { useHostDiscoveryData } from '@/auth/hostDiscovery/search/useHostDiscoveryData'
import { ModalInfiniteScreenLayout } from '@/components/modals/ModalInfiniteScreenLayout'
import { Screens } from '@/navigation/screens'
import { SheetProviderContexts } from '@/navigation/sheets'
import { COLORS } from '@ui/theme/colors'

export function HostDiscoverySearch() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  // Called once here and handed down, because a second call would hold a search text and selection
  // of its own.
  const discovery = useHostDiscoveryData()

  // With [] there is nothing to connect, so the parent navigator goes back and the modal closes.
  // With [4, 9] the success screen opens with these ids.
  const handleContinue = (hostIds: number[]) => {
    if (hostIds.length === 0) navigation.getParent()?.goBack()
    else navigation.navigate(Screens.HOST_DISCOVERY_SUCCESS, { hostIds })
  }

  return (
    <ModalInfiniteScreenLayout
      title={t('Hosts around you')}
      navigation={navigation}
      backgroundColor={COLORS.white}
      headerBackgroundColor={COLORS.white}
      footerContent={
        <HostDiscoveryFooter
          selectedHosts={discovery.selectedHosts}
          setSelectedHosts={discovery.setSelectedHosts}
          onContinue={handleContinue}
          sheetContext={SheetProviderContexts.HOST_DISCOVERY_MODAL}
        />
      }
    >
      <HostSearchField value={discovery.searchValue} onChangeText={discovery.setSearchValue} />
      <HostDiscoveryHostList discovery={discovery} />
    </ModalInfiniteScreenLayout>
  )
}
