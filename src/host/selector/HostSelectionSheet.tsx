/*
 * Opens a sheet with the listed hosts and closes it with the member's answer. The payload supplies
 * the title and subtitle, and a tap travels from the row through `onSelect` into `closeSheet`,
 * which carries the host as the sheet's result. Closing from the header passes no host, so whoever
 * opened the sheet has to cope with having no answer.
 */
import { useWindowDimensions } from 'react-native'
import { ScrollView } from 'react-native-actions-sheet'

import { ScreenHeader } from '@/components/modals/ScreenHeader'
import { ActionSheet } from '@/components/sheets/ActionSheet'
import { closeSheet } from '@/components/sheets/closeSheet'
import type { SheetPayload } from '@/navigation/sheetTypes'
import type { SheetViewProps } from '@/navigation/sheetViews'
import { VStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { TableView } from '@ui/tables/TableView'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { HostLogo } from './HostLogo'
import { getListedHostKey, type TappedHost, toTappedHost, useListedHosts } from './useListedHosts'

/** Asks the member for one of the hosts; it answers with the one tapped. */
export function HostSelectionSheet({
  sheetId,
  payload,
}: SheetViewProps<SheetPayload<'single-host-selector'>>) {
  const { height } = useWindowDimensions()

  // The sheet takes at most nine tenths of the window's height. Its `ScrollView` is the one from
  // the sheet library, which makes scrolling and dragging the sheet work together.
  return (
    <ActionSheet id={sheetId} useBottomSafeAreaPadding containerStyle={{ maxHeight: height * 0.9 }}>
      <ScreenHeader
        title={payload?.title}
        backgroundColor={COLORS.white}
        onClose={() => void closeSheet(sheetId)}
      />
      <ScrollView contentContainerStyle={styles.content}>
        <HostSelectionList title={payload?.subtitle} onSelect={host => void closeSheet(sheetId, host)} />
      </ScrollView>
    </ActionSheet>
  )
}

interface HostSelectionListProps {
  title?: string
  onSelect: (host: TappedHost) => void
}

/**
 * Knows nothing of the sheet: it only reports the tap, and the caller closes.
 */
function HostSelectionList({ title, onSelect }: HostSelectionListProps) {
  const hosts = useListedHosts()

  return (
    <VStack gap={SPACES[16]}>
      {!!title && <Text variant="callout">{title}</Text>}
      <TableView
        items={hosts.map((host, position) => ({
          key: getListedHostKey(host, position),
          leftElement: <HostLogo host={host} size="md" />,
          text: host.name,
          // Hands on the row's own name and picture, because the id alone can't tell apart rows
          // that share one.
          onPress: () => onSelect(toTappedHost(host)),
        }))}
      />
    </VStack>
  )
}

const styles = createStyles({ content: { padding: SPACES[24], paddingTop: SPACES[8] } })
