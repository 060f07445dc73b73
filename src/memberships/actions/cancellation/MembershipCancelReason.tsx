/*
 * Second step of the survey: lists the reasons within the category chosen before. A listed reason
 * completes the answer and leads on at once, while the category's catch-all goes first to the
 * screen for the member's own words. Both ids travel along in the params either way.
 */
import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import type { MemberBoughtMembershipsCancelRenewalDtoReasonType } from '@/api/enumerations/generated'
import { ModalScreenLayout } from '@/components/modals/ModalScreenLayout'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'

import { ActionTitle } from '../ActionTitle'
import { useSubscriptionText } from '../useSubscriptionText'
import { getCancellationReasonsForCategory, isOtherReason } from './cancellationReasons'
import { ReasonTable } from './ReasonTable'
import { useCancellationReasonConfirmation } from './useCancellationReasonConfirmation'
import { useCancellationReasonTexts } from './useCancellationReasonTexts'

export function MembershipCancelReason() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { reasonCategory, ...ids } = useScreenParams(Screens.BOUGHT_MEMBERSHIP_CANCEL_REASON)
  const { membershipType } = useSubscriptionText()
  const { getCancellationReasonText } = useCancellationReasonTexts()
  // Called here although some choices go elsewhere: hooks can't be called conditionally, and the
  // transfer check then already runs while the member reads the list.
  const { onConfirm, isLoadingConfirmation } = useCancellationReasonConfirmation(ids)

  // With the cost category, SAVING_MONEY goes to onConfirm as a fullReason without customText,
  // whereas COST_OTHER opens the text screen with that code as its reason.
  const choose = (reason: MemberBoughtMembershipsCancelRenewalDtoReasonType) =>
    isOtherReason(reason)
      ? navigation.navigate(Screens.BOUGHT_MEMBERSHIP_CANCEL_REASON_OTHER, { ...ids, reason })
      : onConfirm({ ...ids, fullReason: { reason } })

  return (
    <ModalScreenLayout navigation={navigation}>
      <ActionTitle>
        {t('host.boughtMembership.cancellation.reasonDetail.title', { membershipType })}
      </ActionTitle>
      <ReasonTable
        reasons={getCancellationReasonsForCategory(reasonCategory)}
        getText={getCancellationReasonText}
        onChoose={choose}
        isLoading={isLoadingConfirmation}
      />
    </ModalScreenLayout>
  )
}
