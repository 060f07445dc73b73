/*
 * First step of the transfer: the member picks a plan and is taken to the confirmation. The ids
 * that opened this screen travel on together with the picked one, so the confirmation needs
 * nothing else to load both plans and send the change.
 */
import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import { ModalInfiniteScreenLayout } from '@/components/modals/ModalInfiniteScreenLayout'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'
import { COLORS } from '@ui/theme/colors'

import { ActionTitle } from '../ActionTitle'
import { useSubscriptionText } from '../useSubscriptionText'
import { MembershipTransferList } from './MembershipTransferList'

export function MembershipTransferSelection() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  // Holds the bought membership's id and its plan's id, two different numbers: the first names
  // what the member owns, the second marks the current plan in the list.
  const ids = useScreenParams(Screens.BOUGHT_MEMBERSHIP_TRANSFER_SELECTION)
  const { membershipType } = useSubscriptionText()

  return (
    <ModalInfiniteScreenLayout
      navigation={navigation}
      noBackButton
      headerBackgroundColor={COLORS.gray[50]}
      backgroundColor={COLORS.gray[50]}
    >
      <ActionTitle>{t('host.boughtMembership.transfer.selection.title', { membershipType })}</ActionTitle>
      <MembershipTransferList
        currentMembershipId={ids.membershipId}
        onSelectMembership={newMembershipId =>
          navigation.navigate(Screens.BOUGHT_MEMBERSHIP_TRANSFER_CONFIRMATION, { ...ids, newMembershipId })
        }
      />
    </ModalInfiniteScreenLayout>
  )
}
