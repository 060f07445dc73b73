/*
 * Lists the hosts from the payload, with a check mark on those still selected, and toggles one
 * with each press on its row. The changes stay in local state until Save closes the sheet with
 * them as the answer for whoever opened it.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ScrollView } from 'react-native-actions-sheet'

import { ScreenHeader } from '@/components/modals/ScreenHeader'
import { ActionSheet } from '@/components/sheets/ActionSheet'
import { closeSheet } from '@/components/sheets/closeSheet'
import type { SheetPayload } from '@/navigation/sheetTypes'
import type { SheetViewProps } from '@/navigation/sheetViews'
import { Button } from '@ui/buttons/Button'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { Avatar } from '@ui/images/Avatar'
import { VStack } from '@ui/primitives/Stack'
import { TableView } from '@ui/tables/TableView'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { toggleHost } from './search/useHostDiscoveryData'

/** Shows the selected hosts and lets the member take some of them out. */
export function SignUpHostSelectionSheet({
  sheetId,
  payload: { hosts = [], safeAreaBottom } = {},
}: SheetViewProps<SheetPayload<'signup-host-selector'>>) {
  const { t } = useTranslation()
  // The payload only gives the starting value; presses change this state and leave the payload
  // alone.
  const [selection, setSelection] = useState(hosts)

  // Built from the payload and not from the selection, so a host that was taken out keeps its row
  // and can be put back before saving.
  const rows = hosts.map(host => ({
    key: String(host.id),
    text: host.name,
    leftElement: <Avatar size="md" sourceUri={host.profileImage} />,
    rightElement: selection.some(({ id }) => id === host.id) && <Icon name={PlavernIcon.CheckOutline_20} />,
    // The updater form makes quick presses build on each other instead of on an outdated
    // selection.
    onPress: () => setSelection(current => toggleHost(current, host)),
  }))

  // LIST_HEIGHT is declared below the component, which works because it is read only on rendering,
  // after the module has loaded.
  return (
    <ActionSheet id={sheetId} useBottomSafeAreaPadding={safeAreaBottom}>
      <ScreenHeader title={t('Selected hosts')} backgroundColor={COLORS.white} />
      <ScrollView style={{ maxHeight: LIST_HEIGHT }}>
        <TableView items={rows} marginH={SPACES[24]} />
      </ScrollView>
      <VStack padding={SPACES[24]}>
        <Button onPress={() => void closeSheet(sheetId, { hosts: selection })}>{t('Save')}</Button>
      </VStack>
    </ActionSheet>
  )
}

/** A longer list scrolls. */
const LIST_HEIGHT = 400
