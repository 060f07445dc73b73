/*
 * Lists the add-ons of one attendee in a sheet, with a button to close it. AttendeesSection opens
 * it and has already filtered the add-ons, so they are shown as they come, without a request of
 * its own.
 */
import { useTranslation } from 'react-i18next'

import { ScreenHeader } from '@/components/modals/ScreenHeader'
import { ActionSheet } from '@/components/sheets/ActionSheet'
import { closeSheet } from '@/components/sheets/closeSheet'
import type { SheetPayload } from '@/navigation/sheetTypes'
import type { SheetViewProps } from '@/navigation/sheetViews'
import { Button } from '@ui/buttons/Button'
import { ButtonSize } from '@ui/buttons/buttonLooks'
import { VStack } from '@ui/primitives/Stack'
import { TableView } from '@ui/tables/TableView'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

/** What one attendee gets on top of the appointment. */
export function AttendeeAddonsSheet({ sheetId, payload }: SheetViewProps<SheetPayload<'apts-addons'>>) {
  const { t } = useTranslation()
  // The payload may be missing; the table is then empty instead of the sheet failing on undefined.
  const { attendeeName, attendeeAddons = [] } = payload ?? {}

  // A duration of 15 reads "15" followed by the translated "min". Zero or a missing duration gives
  // no description line, as "0 min" would tell nothing.
  return (
    <ActionSheet id={sheetId}>
      <ScreenHeader title={t('{{attendeeName}} add-ons', { attendeeName })} backgroundColor={COLORS.white} />
      <VStack gap={SPACES[16]} padding={SPACES[24]} paddingTop={SPACES[8]}>
        <TableView
          items={attendeeAddons.map(({ id, name, durationInMinutes }) => ({
            key: String(id),
            text: name,
            textVariant: 'callout',
            descriptionText: durationInMinutes ? `${durationInMinutes} ${t('min')}` : undefined,
          }))}
        />
        <Button size={ButtonSize.LARGE} onPress={() => void closeSheet(sheetId)}>
          {t('Close')}
        </Button>
      </VStack>
    </ActionSheet>
  )
}
