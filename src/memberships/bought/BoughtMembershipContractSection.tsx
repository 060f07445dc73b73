/*
 * Turns the state of a membership's contract into texts and shows them as a row that opens the
 * contract. The work is split in two: the hook decides whether there is anything to tell, and the
 * section just draws what it was given. The caller runs the hook first and leaves out the section,
 * along with its separator, when the result is null.
 */
import { useTranslation } from 'react-i18next'

import type { BoughtMembership } from '@/api/records/memberships'
import { MembershipContractStatus } from '@/components/memberships/membershipStatus'
import { getMembershipContractStatus } from '@/host/memberships/cards/boughtMembershipStatus'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { Box } from '@ui/primitives/Box'
import { HStack, VStack } from '@ui/primitives/Stack'
import { TableViewItem } from '@ui/tables/TableViewItem'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'

import { ClosingNote } from './ClosingNote'

type ContractStatusTexts = {
  statusText: string
  /** How long the member is bound. */
  inContractRenewalsText: string | null
}

/** How it stands with the contract; nothing without one. */
export const useContractStatusTexts = ({
  boughtMembership,
}: {
  /**
   * May be undefined, so that the hook can be called before a record is there.
   */
  boughtMembership?: BoughtMembership
}): ContractStatusTexts | null => {
  const { t } = useTranslation()
  const status = getMembershipContractStatus(boughtMembership)
  // Returns after `useTranslation`, so the order of hooks stays the same whether or not there is a
  // contract.
  if (status === MembershipContractStatus.NO_CONTRACT) return null

  // A missing count is taken as 0, which means that the member isn't bound. With 3 renewals left
  // the note is shown, with 0 it is null and the row closes the table by itself.
  const count = boughtMembership?.renewalsLeftUntilContractEnd ?? 0
  return {
    statusText: status === MembershipContractStatus.SIGNED ? t('Signed') : t('Needs signature'),
    inContractRenewalsText:
      count > 0 ? t('You are in contract and cannot cancel for {{count}} renewals', { count }) : null,
  }
}

interface BoughtMembershipContractSectionProps {
  contractStatusTexts: ContractStatusTexts
  /**
   * The section doesn't know the contract itself; the parent gathers the text and the signature
   * for the next screen.
   */
  onNavigateToContract: () => void
}

export function BoughtMembershipContractSection({
  contractStatusTexts: { statusText, inContractRenewalsText },
  onNavigateToContract,
}: BoughtMembershipContractSectionProps) {
  const { t } = useTranslation()

  return (
    <VStack>
      <TableViewItem
        isTop
        isBottom={!inContractRenewalsText}
        backgroundColor={COLORS.gray[100]}
        leftElement={<Icon name={PlavernIcon.DocumentOutline_20} />}
        text={t('Contract agreement')}
        rightElement={
          <HStack alignItems="center">
            <Box flexShrink={1}>
              <Text variant="footnote" color={COLORS.gray[700]} textAlign="center">
                {statusText}
              </Text>
            </Box>
            <Icon name={PlavernIcon.ChevronRightOutline_20} color={COLORS.gray[700]} />
          </HStack>
        }
        onPress={onNavigateToContract}
      />
      {!!inContractRenewalsText && <ClosingNote text={inContractRenewalsText} />}
    </VStack>
  )
}
