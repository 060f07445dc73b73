/*
 * Last step of the cancellation: shows what will change, sends the request on confirmation and
 * then turns into a done screen. The survey's answer arrives through the route params, and
 * useMembershipChange supplies the sending, the closing and the state flags. Those flags drive the
 * title, the buttons and the content, so the screen needs no state of its own.
 */
import { useNavigation } from '@react-navigation/native'
import dayjs from 'dayjs'
import { useTranslation } from 'react-i18next'

import { DATE_TIME_FORMAT } from '@/api/core/dateFormats'
import { BoughtMembershipSubscriptionSeriesStatus } from '@/api/enumerations/wire'
import { cancelMembershipRenewal } from '@/api/operations/boughtMemberships'
import { MembershipStatus } from '@/components/memberships/membershipStatus'
import { MembershipStatusBadge } from '@/components/memberships/MembershipStatusBadge'
import { ModalScreenLayout } from '@/components/modals/ModalScreenLayout'
import { capitalizeSentence } from '@/i18n/capitalizeSentence'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { InfoBox } from '@ui/notes/InfoBox'
import { HStack, VStack } from '@ui/primitives/Stack'
import { SPACES } from '@ui/theme/spaces'

import { useBoughtMembership } from '../../bought/useBoughtMembership'
import { ActionTitle } from '../ActionTitle'
import { useMembershipChange } from '../useMembershipChange'
import { useSubscriptionText } from '../useSubscriptionText'
import { FetchedBoughtMembershipCard } from './FetchedBoughtMembershipCard'

/**
 * The fields as they stand once the renewal is cancelled. They serve twice: handed to
 * useMembershipChange along with the operation, and laid over the card as a preview before
 * confirming. The nulls matter, since they replace a scheduled renewal and its price that the
 * record may still hold.
 */
const AFTERWARDS = {
  renewalCancelled: true,
  subscriptionSeriesStatus: BoughtMembershipSubscriptionSeriesStatus.CANCELLED,
  scheduledRenew: null,
  scheduledRenewPrice: null,
}

/** Ends the renewal; the membership runs on until its last day. */
export function MembershipCancelConfirmation() {
  const { t, i18n } = useTranslation()
  const navigation = useNavigation()
  const { boughtMembershipId, fullReason } = useScreenParams(Screens.BOUGHT_MEMBERSHIP_CANCEL_CONFIRMATION)
  // Read here for the end date alone; the card below asks for the same membership by itself.
  const { data: boughtMembership } = useBoughtMembership({ boughtMembershipId })
  const { membershipType } = useSubscriptionText()
  // The error text is built up front, with the membership type filled in, because the hook takes
  // it as an argument.
  const { send, close, isLoading, isSuccess } = useMembershipChange(
    cancelMembershipRenewal,
    capitalizeSentence(
      t('host.boughtMembership.cancel.error.text', { membershipTypeText: membershipType }),
      i18n.language,
    ),
    AFTERWARDS,
  )

  // customText is undefined when a listed reason was picked, so the request then carries the
  // reason type without words of the member's own.
  const cancelRenewal = () =>
    send({ boughtMembershipId, reasonType: fullReason.reason, reason: fullReason.customText })
  // Undefined until the membership has loaded; the note about the end date is left out until then,
  // while the rest of the screen is already shown.
  const endDate = boughtMembership?.endDate

  // While sending, both back and close are hidden, so the member can't leave midway. After success
  // close returns but back stays hidden, and the main button calls close instead of cancelRenewal,
  // so pressing it again sends no second request. The badges, the note and the card's override go
  // as well, as they describe a change still to come.
  return (
    <ModalScreenLayout
      navigation={navigation}
      noBackButton={isLoading || isSuccess}
      noCloseButton={isLoading}
      primaryButtonLabel={
        isSuccess
          ? t('host.boughtMembership.cancellation.confirmation.doneButton.label')
          : t('host.boughtMembership.cancellation.confirmation.confirmButton.label')
      }
      primaryButtonLoading={isLoading}
      primaryButtonOnPressAction={isSuccess ? close : cancelRenewal}
    >
      <ActionTitle>
        {isSuccess
          ? t('host.boughtMembership.cancellation.done.title')
          : t('host.boughtMembership.cancellation.confirmation.title')}
      </ActionTitle>
      <VStack gap={SPACES[16]}>
        {!isSuccess && (
          <HStack gap={SPACES[8]} alignItems="center">
            <MembershipStatusBadge status={MembershipStatus.ACTIVE} />
            <Icon name={PlavernIcon.ArrowRightOutline_20} />
            <MembershipStatusBadge status={MembershipStatus.EXPIRES} />
          </HStack>
        )}
        {!isSuccess && !!endDate && (
          <InfoBox>
            {t('host.boughtMembership.cancellation.confirmation.text', {
              membershipType,
              endDate: dayjs(endDate).format(DATE_TIME_FORMAT),
            })}
          </InfoBox>
        )}
        <FetchedBoughtMembershipCard
          boughtMembershipId={boughtMembershipId}
          customMembershipOverride={isSuccess ? undefined : AFTERWARDS}
        />
      </VStack>
    </ModalScreenLayout>
  )
}
