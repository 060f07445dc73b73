/*
 * Fills the confirmation screen from the moment the transfer is sent. The parent renders it while
 * the change is running and after it has succeeded, but not after a failure, so `isSuccess` being
 * false means that the answer is still awaited.
 */
import { useTranslation } from 'react-i18next'

import { ProgressIcon } from '@/components/states/ProgressIcon'
import { InfoBox } from '@ui/notes/InfoBox'
import { VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { SPACES } from '@ui/theme/spaces'

import { FetchedBasicMembershipCard } from '../../plan/FetchedBasicMembershipCard'
import { useSubscriptionText } from '../useSubscriptionText'

interface MembershipTransferLoadingProps {
  isSuccess: boolean
  newMembershipId: number
  /**
   * Used after success alone. Without a date the new plan's card is still shown, just without the
   * note below it.
   */
  formattedTransferDate?: string
}

export function MembershipTransferLoading({
  isSuccess,
  newMembershipId,
  formattedTransferDate,
}: MembershipTransferLoadingProps) {
  const { t } = useTranslation()
  const { membershipType } = useSubscriptionText()

  // The icon and the status text stay mounted in both phases and change in place; the card and the
  // note join them on success.
  return (
    <VStack gap={SPACES[24]} paddingTop={SPACES[24]}>
      <VStack gap={SPACES[16]}>
        <ProgressIcon isDone={isSuccess} />
        <Text variant="title2" textAlign="center" role="status">
          {isSuccess ? t('Success!') : t('Just a second...')}
        </Text>
      </VStack>
      {isSuccess && (
        <>
          <FetchedBasicMembershipCard membershipId={newMembershipId} />
          {!!formattedTransferDate && (
            <InfoBox>
              {t('host.boughtMembership.transfer.success.infoText', {
                membershipType,
                formattedTransferDate,
              })}
            </InfoBox>
          )}
        </>
      )}
    </VStack>
  )
}
