/*
 * Sets the plan that the member holds above the plan that was chosen, with an arrow between them,
 * so that both can be compared before the transfer is confirmed. The confirmation screen renders
 * it until the change is sent, and again when the change has failed. It holds no state of its own:
 * the ids pick the cards and the date arrives already formatted. The warning at the bottom doesn't
 * depend on the date.
 */
import { useTranslation } from 'react-i18next'

import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { InfoBox } from '@ui/notes/InfoBox'
import { Box } from '@ui/primitives/Box'
import { VStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { FetchedBasicMembershipCard } from '../../plan/FetchedBasicMembershipCard'
import { ActionTitle } from '../ActionTitle'
import { useSubscriptionText } from '../useSubscriptionText'

interface MembershipTransferComparisonProps {
  /**
   * Missing while the record is still being read, or when it has no end date; the note that names
   * the date is then left out.
   */
  formattedTransferDate?: string
  membershipId: number
  newMembershipId: number
}

export function MembershipTransferComparison({
  formattedTransferDate,
  membershipId,
  newMembershipId,
}: MembershipTransferComparisonProps) {
  const { t } = useTranslation()
  const { membershipType } = useSubscriptionText()

  return (
    <VStack gap={SPACES[8]} paddingBottom={SPACES[16]}>
      <ActionTitle>{t('host.boughtMembership.transfer.confirmation.title', { membershipType })}</ActionTitle>
      <VStack gap={SPACES[16]} alignItems="center" paddingBottom={SPACES[16]}>
        <Box style={styles.current}>
          <FetchedBasicMembershipCard membershipId={membershipId} />
        </Box>
        <Icon name={PlavernIcon.ArrowDownOutline_20} size="lg" color={COLORS.darkGrayAlpha[600]} />
        <Box width="100%">
          <FetchedBasicMembershipCard membershipId={newMembershipId} />
        </Box>
      </VStack>
      {!!formattedTransferDate && (
        <InfoBox>
          {t('host.boughtMembership.transfer.confirmation.infoText', {
            membershipType,
            formattedTransferDate,
          })}
        </InfoBox>
      )}
      <InfoBox variant="error">
        {t('host.boughtMembership.transfer.confirmation.warningText', { membershipType })}
      </InfoBox>
    </VStack>
  )
}

/**
 * Fades the plan that is being left, so that the new one stands out below it.
 */
const styles = createStyles({ current: { width: '100%', opacity: 0.75 } })
