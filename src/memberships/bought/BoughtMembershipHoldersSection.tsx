import { useTranslation } from 'react-i18next'

import type { BoughtMembership } from '@/api/records/memberships'
import { useMemberHosts } from '@/host/memberHosts/MemberHostsContext'
import { getHolderAccountsForBoughtMembership } from '@/host/memberships/cards/membershipHolders'
import { Avatar } from '@ui/images/Avatar'
import { VStack } from '@ui/primitives/Stack'
import { TableView } from '@ui/tables/TableView'
import { Text } from '@ui/text/Text'
import { SPACES } from '@ui/theme/spaces'

import { useMembershipTypeText } from '../useMembershipTypeText'

/** The accounts that may use the membership, its owner first. */
export function BoughtMembershipHoldersSection({ boughtMembership }: { boughtMembership: BoughtMembership }) {
  const { t } = useTranslation()
  const { allMemberAccounts: memberAccounts } = useMemberHosts()
  const membershipType = useMembershipTypeText({ membershipType: boughtMembership.type })
  const holders = getHolderAccountsForBoughtMembership({ boughtMembership, memberAccounts })

  return (
    <VStack gap={SPACES[8]}>
      <Text variant="headline" role="heading">
        {t('{{membershipType}} holders', { membershipType, count: holders.length })}
      </Text>
      <TableView
        items={holders.map(({ id, firstName, lastName, pictureUrl }) => ({
          key: String(id),
          leftElement: <Avatar size="lg" sourceUri={pictureUrl} />,
          text: `${firstName} ${lastName}`,
        }))}
      />
    </VStack>
  )
}
