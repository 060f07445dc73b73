import { useTranslation } from 'react-i18next'

import { LoadingIcon } from '@ui/buttons/LoadingIcon'
import { InfoBox } from '@ui/notes/InfoBox'
import { VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { FetchedBasicMembershipCard } from '../../plan/FetchedBasicMembershipCard'
import { useSubscriptionText } from '../useSubscriptionText'

interface MembershipTransferLoadingProps {
  isSuccess: boolean
  newMembershipId: number
  formattedTransferDate?: string
}

export function MembershipTransferLoading({
  isSuccess,
  newMembershipId,
  formattedTransferDate,
}: MembershipTransferLoadingProps) {
  const { t } = useTranslation()
  const { membershipType } = useSubscriptionText()

  return (
    <VStack gap={SPACES[24]} paddingTop={SPACES[24]}>
      <VStack gap={SPACES[16]}>
        <LoadingIcon
          checked={isSuccess}
          backgroundColor={COLORS.primary[300]}
          foregroundColor={COLORS.primary[500]}
          checkmarkStrokeColor={COLORS.green[500]}
        />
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
