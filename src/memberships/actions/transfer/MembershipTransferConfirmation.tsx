/*
 * Asks for the last consent to a transfer, sends it and shows how it went, all within one screen.
 * The two flags of `useMembershipChange` drive everything: neither set shows the comparison,
 * `isLoading` the waiting view, `isSuccess` the result. The same flags decide what the main button
 * does and whether the member can go back or close. A failed change leaves both flags unset, so
 * the comparison returns and the transfer can be sent again.
 */
import { useNavigation } from '@react-navigation/native'
import dayjs from 'dayjs'
import { useTranslation } from 'react-i18next'

import { DATE_TIME_FORMAT } from '@/api/core/dateFormats'
import { transferMembership } from '@/api/operations/boughtMemberships'
import { STALE_TIME_15MIN } from '@/api/queries/staleTimes'
import { ModalScreenLayout } from '@/components/modals/ModalScreenLayout'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'
import { COLORS } from '@ui/theme/colors'

import { useBoughtMembership } from '../../bought/useBoughtMembership'
import { usePlan } from '../../plan/usePlan'
import { useMembershipChange } from '../useMembershipChange'
import { useSubscriptionText } from '../useSubscriptionText'
import { MembershipTransferComparison } from './MembershipTransferComparison'
import { MembershipTransferLoading } from './MembershipTransferLoading'

/** Moves the subscription to the chosen plan, from its next renewal. */
export function MembershipTransferConfirmation() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { boughtMembershipId, membershipId, newMembershipId } = useScreenParams(
    Screens.BOUGHT_MEMBERSHIP_TRANSFER_CONFIRMATION,
  )
  const { data: boughtMembership } = useBoughtMembership({ boughtMembershipId })
  // Read here for the button alone, which stays disabled until the plan has arrived; the cards
  // below get just the id.
  const { data: newPlan } = usePlan({ membershipId: newMembershipId }, { staleTime: STALE_TIME_15MIN })
  const { subscriptionTitle, membershipType } = useSubscriptionText()
  // No `afterwards` is passed, so success by itself leaves the cached record as it was. The
  // scheduled plan shows up once the invalidated queries are read again.
  const { send, close, isLoading, isSuccess } = useMembershipChange(
    transferMembership,
    t('host.boughtMembership.transfer.error.text', {
      membershipTypeText: subscriptionTitle,
      membershipTypeTextLowerCase: membershipType,
    }),
  )

  // `send` drops the earlier screens of the flow before it mutates, so after a failure the
  // selection is no longer there to go back to.
  const transfer = () => send({ boughtMembershipId, targetMembershipId: newMembershipId })
  const endDate = boughtMembership?.endDate
  // The transfer happens at the next renewal, which is the end of the current period.
  const formattedTransferDate = endDate ? dayjs(endDate).format(DATE_TIME_FORMAT) : undefined
  const isReady = !isLoading && !isSuccess

  return (
    <ModalScreenLayout
      navigation={navigation}
      headerBackgroundColor={COLORS.gray[50]}
      backgroundColor={COLORS.gray[50]}
      noBackButton={!isReady}
      noCloseButton={isLoading}
      primaryButtonLabel={
        isSuccess
          ? t('host.boughtMembership.transfer.confirmation.doneButton.label')
          : t('host.boughtMembership.transfer.confirmation.transferButton.label')
      }
      // Nobody agrees to a plan that they don't see.
      primaryButtonDisabled={isReady && !newPlan}
      primaryButtonOnPressAction={isLoading ? undefined : isSuccess ? close : transfer}
    >
      {isReady ? (
        <MembershipTransferComparison
          formattedTransferDate={formattedTransferDate}
          membershipId={membershipId}
          newMembershipId={newMembershipId}
        />
      ) : (
        <MembershipTransferLoading
          isSuccess={isSuccess}
          formattedTransferDate={formattedTransferDate}
          newMembershipId={newMembershipId}
        />
      )}
    </ModalScreenLayout>
  )
}
