/*
 * Walks the member through two steps in one sheet: first the region, then its hosts. The local
 * `step` decides which one is mounted, and only saving in the second step closes the sheet from
 * here. The chosen region is not passed between the steps, as both read shared contexts.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useWindowDimensions } from 'react-native'

import { ScreenHeader } from '@/components/modals/ScreenHeader'
import { ActionSheet } from '@/components/sheets/ActionSheet'
import { closeSheet } from '@/components/sheets/closeSheet'
import type { SheetViewProps } from '@/navigation/sheetViews'
import { COLORS } from '@ui/theme/colors'

import { RegionHostsSelection } from './RegionHostsSelection'
import { RegionSelection } from './RegionSelection'

/** Leads a member of a corporate app to a region and to its hosts. It stays until both are settled. */
export function HostManagementSheet({ sheetId }: SheetViewProps) {
  const { t } = useTranslation()
  const { height } = useWindowDimensions()
  // Switching the step unmounts the other one, so hosts picked but not saved are lost on the way
  // back to the regions.
  const [step, setStep] = useState<'region' | 'hosts'>('region')

  // The height is capped at nine tenths of the window: at 800 that is 720, and the lists scroll
  // within it.
  return (
    <ActionSheet
      id={sheetId}
      mustAnswer
      useBottomSafeAreaPadding
      containerStyle={{ maxHeight: height * 0.9 }}
    >
      {step === 'region' ? (
        <>
          <ScreenHeader title={t('Region selection')} backgroundColor={COLORS.white} />
          <RegionSelection
            onNext={() => setStep('hosts')}
            note={t('You can later change your region selection in Account -> Settings -> Regions.')}
          />
        </>
      ) : (
        <>
          <ScreenHeader
            title={t('Hosts selection')}
            backgroundColor={COLORS.white}
            onBack={() => setStep('region')}
          />
          <RegionHostsSelection onSave={() => void closeSheet(sheetId)} />
        </>
      )}
    </ActionSheet>
  )
}
