/*
 * Lets the user pick a spot for the ticket named in the route, on a map or in a list.
 * SpotSelection holds the choice as a pending pair, and SpotPicker loads the room and reports
 * presses back through onSelect. The checkout state changes when Continue calls selectSpot, so
 * going back before that leaves the earlier spot in place. A pair is a spot and its label: index 0
 * gives the id to compare, index 1 the text to show.
 */
import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'

import type { SpotLabelPair } from '@/checkout/core/cart/cartTypes'
import { useCheckout } from '@/checkout/core/useCheckout'
import { ModalScreenLayout } from '@/components/modals/ModalScreenLayout'
import { LoadFailed } from '@/components/states/LoadFailed'
import { useHostContext } from '@/host/context/HostContext'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'
import { haptics } from '@/platform/haptics/haptics'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { VStack } from '@ui/primitives/Stack'
import { OptionTabs } from '@ui/selects/OptionTabs'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { TableViewSkeleton } from '@ui/tables/TableViewSkeleton'
import { Text } from '@ui/text/Text'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import { AvailableSpotsList } from './AvailableSpotsList'
import { RoomMap, RoomMapSkeleton } from './RoomMap'
import { useMapColors } from './useMapColors'
import { useRoomSpots } from './useRoomSpots'

/**
 * A constant object and a type of the same name: the first gives the values, the second the union
 * 'list' | 'map' for the state.
 */
const ListMapToggleOptions = { LIST: 'list', MAP: 'map' } as const
type ListMapToggleOptions = (typeof ListMapToggleOptions)[keyof typeof ListMapToggleOptions]

/** Chooses the place in the room for one ticket. */
export function SpotSelection() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { ticketId } = useScreenParams(Screens.HOST_CHECKOUT_SPOT_SELECTION)
  const roomId = useCheckout(({ derivedData }) => derivedData.roomId)
  const sessionId = useCheckout(({ entityIdVariable }) => entityIdVariable.sessionId)
  const { selectedSpots, selectSpot } = useCheckout(({ selectedSpotsState }) => selectedSpotsState)
  // Starts from the spot that the ticket already has, so reopening the page shows it and Continue
  // is enabled at once. The initial value is read on the first render; later changes of
  // selectedSpots don't replace the pending pair.
  const [pendingPair, setPendingPair] = useState(selectedSpots.get(ticketId))

  const handleContinue = () => {
    if (pendingPair) selectSpot(ticketId, pendingPair)
    navigation.goBack()
  }
  // Spots held by the other tickets of this booking, which the server's lists needn't know yet.
  // With ticket A on spot 4 and ticket B on spot 7, choosing for B gives [4]; B's own 7 is left
  // out, so that it isn't blocked by its own choice.
  const otherTicketsSpotIds = [...selectedSpots].flatMap(([id, [spot]]) => (id === ticketId ? [] : [spot.id]))

  // The picker is mounted once both ids are known, so its queries never run with undefined. The
  // comparison is with undefined, not by truth, so an id of 0 would pass.
  return (
    <ModalScreenLayout
      title={t('host.checkout.spotSelection.title')}
      navigation={navigation}
      primaryButtonLabel={
        pendingPair
          ? t('host.checkout.spotSelection.continueButton.selectedLabel', { spotName: pendingPair[1].text })
          : t('host.checkout.spotSelection.continueButton.notSelectedLabel')
      }
      primaryButtonDisabled={!pendingPair}
      primaryButtonOnPressAction={handleContinue}
    >
      {roomId !== undefined && sessionId !== undefined && (
        <SpotPicker
          roomId={roomId}
          sessionId={sessionId}
          otherTicketsSpotIds={otherTicketsSpotIds}
          pendingPair={pendingPair}
          onSelect={setPendingPair}
        />
      )}
    </ModalScreenLayout>
  )
}

interface SpotPickerProps {
  roomId: number
  sessionId: number
  otherTicketsSpotIds: number[]
  pendingPair?: SpotLabelPair
  onSelect: (pair: SpotLabelPair) => void
}

function SpotPicker({ roomId, sessionId, otherTicketsSpotIds, pendingPair, onSelect }: SpotPickerProps) {
  const { t } = useTranslation()
  const { hostId } = useHostContext()
  const [view, setView] = useState<ListMapToggleOptions>(ListMapToggleOptions.MAP)
  // Colours come from a query of their own; while it loads, just the map gives way to a skeleton
  // and the list can be used already.
  const { isColorsLoading, ...mapColors } = useMapColors(hostId)
  const { room, goneSpotIds, isError, refetch } = useRoomSpots({ hostId, roomId, sessionId })

  // No room means that it or one of the spot lists hasn't arrived. The error is checked within
  // this branch, so a room that can be shown is kept even if a read reports an error.
  if (!room) return isError ? <LoadFailed onRetry={refetch} /> : <SpotSelectionSkeleton />

  // The map, the list and the count share this one array, so they agree on what is free. With 20
  // pairs, spots 1, 2 and 3 gone and spot 4 held by another ticket, the text counts 16 of 20.
  const unavailableSpots = [...goneSpotIds, ...otherTicketsSpotIds]
  const pairs = room.spotLabelPairs
  const spots = { unavailableSpots, selectedSpotId: pendingPair?.[0].id }
  // The map reports a bare id, while the state needs the pair with its label. An id that has no
  // pair is ignored, without a haptic. The list hands over whole pairs and so calls onSelect
  // directly.
  const handleSpotPress = (spotId: number) => {
    const pair = pairs.find(([spot]) => spot.id === spotId)
    if (!pair) return
    haptics.selection()
    onSelect(pair)
  }

  return (
    <VStack gap={SPACES[16]} paddingV={SPACES[16]}>
      {view === ListMapToggleOptions.MAP &&
        (isColorsLoading ? (
          <RoomMapSkeleton />
        ) : (
          <RoomMap room={room} mapColors={mapColors} {...spots} onSpotPress={handleSpotPress} />
        ))}
      <Text variant="caption1" textAlign="center">
        {t('host.checkout.spotSelection.availability.text', {
          count: pairs.filter(([spot]) => !unavailableSpots.includes(spot.id)).length,
          totalCount: pairs.length,
        })}
      </Text>
      <OptionTabs
        equalWidths
        withShadow
        selectedOptionValue={view}
        onPress={setView}
        options={[
          {
            value: ListMapToggleOptions.LIST,
            label: t('host.checkout.spotSelection.list.label'),
            icon: PlavernIcon.ListOutline_20,
          },
          {
            value: ListMapToggleOptions.MAP,
            label: t('host.checkout.spotSelection.map.label'),
            icon: PlavernIcon.MapOutline_20,
          },
        ]}
      />
      <AvailableSpotsList pairs={pairs} {...spots} onSpotLabelPress={onSelect} />
    </VStack>
  )
}

/**
 * Placeholders in the order of the loaded page: map, tabs, list. The gap and padding match those
 * of SpotPicker, which limits the jump when the data arrives.
 */
function SpotSelectionSkeleton() {
  return (
    <VStack gap={SPACES[16]} paddingV={SPACES[16]}>
      <Skeleton height="203px" style={{ borderRadius: RADIUS_PX.xl }} />
      <Skeleton height="44px" style={{ borderRadius: RADIUS_PX.full }} />
      <TableViewSkeleton />
    </VStack>
  )
}
