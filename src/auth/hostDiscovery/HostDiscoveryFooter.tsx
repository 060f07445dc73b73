/*
 * Shows the selected hosts next to the button that goes on. With a selection the ids are handed
 * over at once; without one a confirmation sheet comes first. The selection itself lives in the
 * parent and is passed through to the pile of pictures, which can change it.
 */
import { useTranslation } from 'react-i18next'

import type { HostSearchResult } from '@/api/records/hostSearch'
import { SheetProviderContexts, Sheets } from '@/navigation/sheets'
import { showSheet } from '@/navigation/showSheet'
import { Button } from '@ui/buttons/Button'
import { ButtonSize, ButtonVariant } from '@ui/buttons/buttonLooks'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { HStack } from '@ui/primitives/Stack'
import { SPACES } from '@ui/theme/spaces'

import { HostDiscoverySelectedHosts } from './HostDiscoverySelectedHosts'

interface HostDiscoveryFooterProps {
  selectedHosts: HostSearchResult[]
  setSelectedHosts: (hosts: HostSearchResult[]) => void
  /** Gets the selected ids; an empty list once the member has confirmed it. */
  onContinue: (hostIds: number[]) => void
  /**
   * Where sheets open: both the confirmation and the sheet with the selection get it.
   */
  sheetContext?: SheetProviderContexts
}

/** The selection and the way on. Who goes on without a host is asked first. */
export function HostDiscoveryFooter({
  selectedHosts,
  setSelectedHosts,
  onContinue,
  sheetContext,
}: HostDiscoveryFooterProps) {
  const { t } = useTranslation()

  const handleContinue = async () => {
    // Selected hosts with the ids 4 and 9 give onContinue([4, 9]) with no question asked.
    if (selectedHosts.length > 0) return onContinue(selectedHosts.map(({ id }) => id))

    // Waits for the member's answer. The bottom safe area is requested only in the discovery
    // modal.
    const isConfirmed = await showSheet(Sheets.CONFIRMATION, {
      payload: {
        description: t(
          'Are you sure you want to continue without adding any hosts? You will not be able to make any bookings until you add hosts to your account.',
        ),
        cancelButtonVariant: ButtonVariant.FILLED,
        safeAreaBottom: sheetContext === SheetProviderContexts.HOST_DISCOVERY_MODAL,
      },
      context: sheetContext,
    })
    // Declining leaves everything as it is. The empty list tells the caller that there is nothing
    // to connect.
    if (isConfirmed) onContinue([])
  }

  return (
    <HStack alignItems="center" gap={SPACES[16]}>
      <HostDiscoverySelectedHosts
        selectedHosts={selectedHosts}
        setSelectedHosts={setSelectedHosts}
        sheetContext={sheetContext}
      />
      <Button
        flex={1}
        size={ButtonSize.LARGE}
        trailingIcon={PlavernIcon.ArrowRightOutline_20}
        onPress={() => void handleContinue()}
      >
        {t('Continue')}
      </Button>
    </HStack>
  )
}
