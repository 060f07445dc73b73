import { useNavigation } from '@react-navigation/native'
import dayjs from 'dayjs'
import { useTranslation } from 'react-i18next'

import { DATE_TIME_FORMAT } from '@/api/core/dateFormats'
import { transferMembership } from '@/api/operations/boughtMemberships'
import { useSingleMutation } from '@/api/queries/useSingleMutation'
import { ModalScreenLayout } from '@/components/modals/ModalScreenLayout'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'
import { COLORS } from '@ui/theme/colors'
import { useToast } from '@ui/toast/toastContext'

import { useBoughtMembership } from '../../bought/useBoughtMembership'
import { removeNavigatorHistory } from '../removeNavigatorHistory'
import { useInvalidateMemberships } from '../useInvalidateMemberships'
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
  const { subscriptionTitle, membershipType } = useSubscriptionText()
  const { showError } = useToast()
  const invalidateMemberships = useInvalidateMemberships()

  const { mutate, isLoading, isSuccess } = useSingleMutation(transferMembership, {
    onSuccess: () => void invalidateMemberships(),
    onError: () =>
      showError(
        t('host.boughtMembership.transfer.error.text', {
          membershipTypeText: subscriptionTitle,
          membershipTypeTextLowerCase: membershipType,
        }),
      ),
  })

  const transfer = () => {
    removeNavigatorHistory({ navigation })
    mutate({ boughtMembershipId, targetMembershipId: newMembershipId })
  }
  const close = () => navigation.getParent()?.goBack()

  const endDate = boughtMembership?.endDate
  const formattedTransferDate = endDate ? dayjs(endDate).format(DATE_TIME_FORMAT) : undefined
  const isReady = !isLoading && !isSuccess

  return (
    <ModalScreenLayout
      navigation={navigation}
      backgroundColor={COLORS.gray[50]}
      noBackButton={!isReady}
      noCloseButton={isLoading}
      primaryButtonLabel={
        isSuccess
          ? t('host.boughtMembership.transfer.confirmation.doneButton.label')
          : t('host.boughtMembership.transfer.confirmation.transferButton.label')
      }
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
