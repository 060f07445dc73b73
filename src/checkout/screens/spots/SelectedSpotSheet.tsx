/*
 * Shows a sheet with a room's map on which one spot is outlined, for looking only. The sheet's
 * payload carries the room, the host and the spot; the host's id fetches the map's colours, and a
 * skeleton holds the place until they are there.
 */
import { useTranslation } from 'react-i18next'

import { ActionSheet } from '@/components/sheets/ActionSheet'
import { closeSheet } from '@/components/sheets/closeSheet'
import type { SheetPayload } from '@/navigation/sheetTypes'
import type { SheetViewProps } from '@/navigation/sheetViews'
import { Button } from '@ui/buttons/Button'
import { VStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { RoomMap, RoomMapSkeleton } from './RoomMap'
import { useMapColors } from './useMapColors'

/** Shows where in the room a booked spot is. */
export function SelectedSpotSheet({ sheetId, payload }: SheetViewProps<SheetPayload<'selected-spot'>>) {
  // Without a payload there is nothing to draw. The check sits outside SelectedSpot so that its
  // hooks run only with a host id at hand.
  return payload ? <SelectedSpot sheetId={sheetId} {...payload} /> : null
}

type SelectedSpotProps = SheetPayload<'selected-spot'> & { sheetId: string }

function SelectedSpot({ sheetId, room, hostId, roomSpotId, spotName }: SelectedSpotProps) {
  const { t } = useTranslation()
  // Splits off the loading flag, so that what remains is the colours that RoomMap expects.
  const { isColorsLoading, ...mapColors } = useMapColors(hostId)

  // With no unavailable spots and no press handler, the map greys nothing out and ignores presses
  // on spots; selectedSpotId alone draws the outline. The minus in {{-spotName}} makes i18next
  // insert the name without HTML escaping, so an ampersand shows as typed.
  return (
    <ActionSheet id={sheetId} containerStyle={styles.sheet}>
      <VStack gap={SPACES[12]} padding={SPACES[16]}>
        {spotName ? (
          <Text variant="headline" role="heading">
            {t('{{-spotName}} is outlined below:', { spotName })}
          </Text>
        ) : null}
        {isColorsLoading ? (
          <RoomMapSkeleton />
        ) : (
          <RoomMap room={room} mapColors={mapColors} unavailableSpots={[]} selectedSpotId={roomSpotId} />
        )}
        <Button onPress={() => void closeSheet(sheetId)}>{t('Close')}</Button>
      </VStack>
    </ActionSheet>
  )
}

const styles = createStyles({ sheet: { backgroundColor: COLORS.gray[100] } })
