/*
 * Shows which spot in the room each booked account has, and opens the room's map on a press.
 * Labels come from the room's pairs of spot and label, looked up by the spot's id. Without any
 * booked accounts, a single button shows the spot of the logged-in member instead.
 */
import { useTranslation } from 'react-i18next'

import { formatFullName } from '@/components/formatting/formatFullName'
import { Sheets } from '@/navigation/sheets'
import { showSheet } from '@/navigation/showSheet'
import { useSessionDetail } from '@/sessions/detail/SessionDetailContext'
import { TitledSection } from '@ui/cards/TitledSection'
import { Button } from '@ui/buttons/Button'
import { ButtonVariant } from '@ui/buttons/buttonLooks'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { Avatar } from '@ui/images/Avatar'
import { HStack } from '@ui/primitives/Stack'
import { TableView } from '@ui/tables/TableView'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

/** The places in the room that the member's accounts have; each leads to the room's map. */
export function SessionSpotSection() {
  const { t } = useTranslation()
  const { basicSession, bookedForMembers, loggedInMemberSessionStatus } = useSessionDetail()
  const { room, host } = basicSession

  // Gives undefined without a room or a matching spot. Only the room may be missing here: its
  // pairs must exist, which getVisibleSections checks for isSpotSectionVisible.
  const getLabel = (spotId?: number | null) =>
    room?.spotLabelPairs.find(([spot]) => spot.id === spotId)?.[1].text
  // An account without a spot still opens the map, with neither a spot nor a name passed on.
  const showSpot = (roomSpotId?: number | null) => {
    if (!room) return
    void showSheet(Sheets.SELECTED_SPOT, {
      payload: { room, hostId: host.id, roomSpotId: roomSpotId ?? undefined, spotName: getLabel(roomSpotId) },
    })
  }

  // Used only when bookedForMembers is empty; otherwise each row brings its own spot.
  const ownSpotId = loggedInMemberSessionStatus?.roomSpotId
  // Rows are keyed by spot. Accounts without one use their position, such as "account-0" and
  // "account-1", so that two of them don't share a key.
  return (
    <TitledSection title={bookedForMembers.length > 1 ? t('Spots') : t('Spot')}>
      {bookedForMembers.length > 0 ? (
        <TableView
          items={bookedForMembers.map(({ member, roomSpotId }, index) => ({
            key: String(roomSpotId ?? `account-${index}`),
            leftElement: <Avatar size="lg" sourceUri={member.pictureUrl} />,
            text: formatFullName(member),
            rightElement: (
              <HStack alignItems="center" gap={SPACES[8]}>
                <Text variant="callout">{getLabel(roomSpotId)}</Text>
                <Icon name={PlavernIcon.ChevronRightOutline_20} color={COLORS.gray[500]} />
              </HStack>
            ),
            onPress: () => showSpot(roomSpotId),
          }))}
        />
      ) : (
        <Button variant={ButtonVariant.SUBTLE} schema="secondary" onPress={() => showSpot(ownSpotId)}>
          {getLabel(ownSpotId)}
        </Button>
      )}
    </TitledSection>
  )
}
