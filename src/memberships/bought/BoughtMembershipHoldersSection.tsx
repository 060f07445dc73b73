/*
 * Lists who may use a membership, with picture and full name. The record and the member's own
 * accounts are matched by `getHolderAccountsForBoughtMembership`, and its order is kept in the
 * table.
 */
import { useTranslation } from 'react-i18next'

import type { BoughtMembership } from '@/api/records/memberships'
import { formatFullName } from '@/components/formatting/formatFullName'
import { useMemberHosts } from '@/host/memberHosts/MemberHostsContext'
import { getHolderAccountsForBoughtMembership } from '@/host/memberships/cards/membershipHolders'
import { TitledSection } from '@ui/cards/TitledSection'
import { Avatar } from '@ui/images/Avatar'
import { TableView } from '@ui/tables/TableView'

import { useMembershipTypeText } from '../useMembershipTypeText'

/** The accounts that may use the membership, its owner first. */
export function BoughtMembershipHoldersSection({ boughtMembership }: { boughtMembership: BoughtMembership }) {
  const { t } = useTranslation()
  // The accounts come from the shared context, so this section starts no request of its own.
  const { allMemberAccounts: memberAccounts } = useMemberHosts()
  const membershipType = useMembershipTypeText({ membershipType: boughtMembership.type })
  // The length of this list also goes into the title as `count`, which lets the translation choose
  // between singular and plural. The account's id serves as the row's key, so an account must not
  // occur twice.
  const holders = getHolderAccountsForBoughtMembership({ boughtMembership, memberAccounts })

  return (
    <TitledSection title={t('{{membershipType}} holders', { membershipType, count: holders.length })}>
      <TableView
        items={holders.map(({ id, firstName, lastName, pictureUrl }) => ({
          key: String(id),
          leftElement: <Avatar size="lg" sourceUri={pictureUrl} />,
          text: formatFullName({ firstName, lastName }),
        }))}
      />
    </TitledSection>
  )
}
