/*
 * Renders the first page of held memberships as a titled card row, and nothing when that page is
 * undefined or its payload is empty. The link leads to the active memberships screen on its ALL
 * tab, whichever tab the row sits in.
 */
import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import type { PagedResponse } from '@/api/core/paging'
import type { BoughtMembership } from '@/api/records/memberships'
import { HostMembershipsTabs } from '@/navigation/hostTabs'
import { Screens } from '@/navigation/screens'

import { MembershipSection } from './MembershipSection'
import { useMembershipCards } from './useMembershipCards'

/** The first few that the member holds. */
export function HeldSection({ page }: { page?: PagedResponse<BoughtMembership> }) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { toBoughtCard } = useMembershipCards()
  // Must stay below the hooks: an earlier return would change their number between renders once
  // the page arrives.
  if (!page?.payload.length) return null

  return (
    <MembershipSection
      title={t('Active')}
      page={page}
      toCard={toBoughtCard}
      onSeeAll={() => navigation.navigate(Screens.ACTIVE_MEMBERSHIPS, { tab: HostMembershipsTabs.ALL })}
    />
  )
}
