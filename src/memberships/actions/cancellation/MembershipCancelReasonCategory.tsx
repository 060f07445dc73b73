/*
 * First step of the cancellation survey: the member picks a broad category. Most lead to a list of
 * finer reasons, while the catch-all goes straight to the free text screen. Nothing is sent or
 * stored here; the choice lives in the next route's params.
 */
import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import { MemberBoughtMembershipsCancelRenewalDtoReasonType } from '@/api/enumerations/generated'
import { ModalScreenLayout } from '@/components/modals/ModalScreenLayout'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'

import { ActionTitle } from '../ActionTitle'
import { useSubscriptionText } from '../useSubscriptionText'
import { MembershipCancellationReasonCategory } from './cancellationReasons'
import { ReasonTable } from './ReasonTable'
import { useCancellationReasonTexts } from './useCancellationReasonTexts'

export function MembershipCancelReasonCategory() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const ids = useScreenParams(Screens.BOUGHT_MEMBERSHIP_CANCEL_REASON_CATEGORY)
  const { membershipType } = useSubscriptionText()
  const { getCancellationReasonCategoryText } = useCancellationReasonTexts()

  // The category is the app's own value, so OTHER is swapped for the reason code that the request
  // understands. Its list would hold that single reason, so the step in between is skipped.
  const choose = (reasonCategory: MembershipCancellationReasonCategory) =>
    reasonCategory === MembershipCancellationReasonCategory.OTHER
      ? navigation.navigate(Screens.BOUGHT_MEMBERSHIP_CANCEL_REASON_OTHER, {
          ...ids,
          reason: MemberBoughtMembershipsCancelRenewalDtoReasonType.OTHER,
        })
      : navigation.navigate(Screens.BOUGHT_MEMBERSHIP_CANCEL_REASON, { ...ids, reasonCategory })

  // There is no back button because the actions stack can open directly on this screen. The rows
  // follow the order in which the categories are declared.
  return (
    <ModalScreenLayout navigation={navigation} noBackButton>
      <ActionTitle>{t('host.boughtMembership.cancellation.reason.title', { membershipType })}</ActionTitle>
      <ReasonTable
        reasons={Object.values(MembershipCancellationReasonCategory)}
        getText={getCancellationReasonCategoryText}
        onChoose={choose}
      />
    </ModalScreenLayout>
  )
}
