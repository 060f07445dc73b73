/*
 * Chooses the screen that follows the survey, depending on whether the membership can be
 * transferred. It is shared by the listed reasons and the free text.
 */
import { useNavigation } from '@react-navigation/native'

import { Screens } from '@/navigation/screens'

import type { FullReason } from '../actionsParams'
import { useCanTransferMembership } from '../transfer/useCanTransferMembership'

type Answered = { boughtMembershipId: number; membershipId: number; fullReason: FullReason }

/** Leads on from the survey: another plan is offered first, where the member may move to one. */
export const useCancellationReasonConfirmation = ({ boughtMembershipId }: { boughtMembershipId: number }) => {
  const navigation = useNavigation()
  const { canTransferMembership, isLoadingTransferMembership } = useCanTransferMembership({
    boughtMembershipId,
  })

  // Callers should hold back onConfirm while isLoadingConfirmation is true, because the choice is
  // made from canTransferMembership as it stands at that moment.
  return {
    onConfirm: (params: Answered) =>
      canTransferMembership
        ? navigation.navigate(Screens.BOUGHT_MEMBERSHIP_CANCEL_TRANSFER_OFFER, params)
        : navigation.navigate(Screens.BOUGHT_MEMBERSHIP_CANCEL_CONFIRMATION, params),
    isLoadingConfirmation: isLoadingTransferMembership,
  }
}
