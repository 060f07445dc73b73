/*
 * Offers other plans before the cancellation is confirmed, and branches from there. Picking a plan
 * moves to the transfer confirmation, while the footer button carries on with the cancellation.
 * The screen sends nothing itself; it only passes params on.
 */
import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import { ModalInfiniteScreenLayout } from '@/components/modals/ModalInfiniteScreenLayout'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'
import { Button } from '@ui/buttons/Button'
import { ButtonSize, ButtonVariant } from '@ui/buttons/buttonLooks'
import { COLORS } from '@ui/theme/colors'

import { ActionTitle } from '../ActionTitle'
import { MembershipTransferList } from '../transfer/MembershipTransferList'
import { useSubscriptionText } from '../useSubscriptionText'

/** Who chooses a plan here keeps a subscription: nothing is cancelled then. */
export function MembershipCancelTransferOffer() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  // membershipId is the plan the member has now, and boughtMembershipId the purchase of it. The
  // list needs the first as the current plan, and the cancellation needs the second.
  const { boughtMembershipId, membershipId, fullReason } = useScreenParams(
    Screens.BOUGHT_MEMBERSHIP_CANCEL_TRANSFER_OFFER,
  )
  const { membershipType } = useSubscriptionText()

  // The two exits carry different params. Skipping hands on the survey's fullReason, which the
  // confirmation must have to send its request. Choosing a plan leaves the reason behind and
  // passes the new plan's id beside the current ids.
  return (
    <ModalInfiniteScreenLayout
      navigation={navigation}
      headerBackgroundColor={COLORS.gray[50]}
      backgroundColor={COLORS.gray[50]}
      footerContent={
        <Button
          variant={ButtonVariant.SUBTLE}
          size={ButtonSize.LARGE}
          onPress={() =>
            navigation.navigate(Screens.BOUGHT_MEMBERSHIP_CANCEL_CONFIRMATION, {
              boughtMembershipId,
              fullReason,
            })
          }
        >
          {t('host.boughtMembership.cancellation.transferOffer.skipButton.text')}
        </Button>
      }
    >
      <ActionTitle>
        {t('host.boughtMembership.cancellation.transferOffer.title', { membershipType })}
      </ActionTitle>
      <MembershipTransferList
        currentMembershipId={membershipId}
        onSelectMembership={newMembershipId =>
          navigation.navigate(Screens.BOUGHT_MEMBERSHIP_TRANSFER_CONFIRMATION, {
            newMembershipId,
            boughtMembershipId,
            membershipId,
          })
        }
      />
    </ModalInfiniteScreenLayout>
  )
}
