/*
 * Offers the ways to change a running subscription: a transfer to another plan and a cancellation.
 * Whether a transfer is possible is decided by the parent, while the cancellation is worked out
 * here from the record, the host and the current time. Both buttons open the same nested
 * navigator, each at its own first screen and with the same ids. Nothing is sent to the server
 * from here.
 */
import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import type { BoughtMembership } from '@/api/records/memberships'
import { useNowByMinute } from '@/bookings/calendar/useNowByMinute'
import { useHost } from '@/host/context/useHost'
import { Screens } from '@/navigation/screens'
import { Button } from '@ui/buttons/Button'
import { ButtonVariant } from '@ui/buttons/buttonLooks'
import { Separator } from '@ui/cards/Separator'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { InfoBox } from '@ui/notes/InfoBox'
import { VStack } from '@ui/primitives/Stack'
import { SPACES } from '@ui/theme/spaces'

import { useMembershipTypeNoun } from '../useMembershipTypeText'
import { getRenewalCancellation } from './renewal'

interface BoughtMembershipActionsProps {
  boughtMembership: BoughtMembership
  /**
   * Comes from `useCanTransferMembership`, which the parent calls outside the content that is
   * replaced while the record is read.
   */
  canTransferMembership: boolean
}

/** What the member can do with a running subscription, or why it can't be ended. */
export function BoughtMembershipActions({
  boughtMembership,
  canTransferMembership,
}: BoughtMembershipActionsProps) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { host } = useHost()
  const membershipType = useMembershipTypeNoun({ membershipType: boughtMembership.type })
  // Has three outcomes: nothing, which hides the button; allowed, which enables it; not allowed,
  // which keeps it visible but disabled. A `refusal` adds the reason below the button and is also
  // the last part of its translation key, so a new kind of refusal needs a text of its own.
  const cancellation = getRenewalCancellation(boughtMembership, host, useNowByMinute())
  // Must stay below the hooks, which have to run on every render. It also keeps the separator from
  // standing alone with no button under it.
  if (!canTransferMembership && !cancellation) return null

  // `boughtMembershipId` is the member's own record and `membershipId` the plan behind it;
  // swapping them would still compile, as both are numbers.
  const params = { boughtMembershipId: boughtMembership.id, membershipId: boughtMembership.membership.id }

  return (
    <>
      <Separator />
      {canTransferMembership && (
        <Button
          variant={ButtonVariant.SUBTLE}
          leadingIcon={PlavernIcon.ArrowStartOutline_20}
          onPress={() =>
            navigation.navigate(Screens.BOUGHT_MEMBERSHIP_ACTIONS, {
              screen: Screens.BOUGHT_MEMBERSHIP_TRANSFER_SELECTION,
              params,
            })
          }
        >
          {t('host.boughtMembership.transferButton.label', { membershipType })}
        </Button>
      )}
      {cancellation && (
        <VStack gap={SPACES[4]}>
          <Button
            variant={ButtonVariant.SUBTLE}
            schema="secondary"
            leadingIcon={PlavernIcon.CrossOutline_20}
            disabled={!cancellation.isAllowed}
            onPress={() =>
              navigation.navigate(Screens.BOUGHT_MEMBERSHIP_ACTIONS, {
                screen: Screens.BOUGHT_MEMBERSHIP_CANCEL_REASON_CATEGORY,
                params,
              })
            }
          >
            {t('host.boughtMembership.cancel.label')}
          </Button>
          {cancellation.refusal && (
            <InfoBox>
              {t('host.boughtMembership.cannotCancel', {
                reason: t(`host.boughtMembership.cannotCancelReason.${cancellation.refusal}`),
              })}
            </InfoBox>
          )}
        </VStack>
      )}
    </>
  )
}
