/*
 * Title block for a membership: its name, a text for its type and, if a status is given, a badge.
 */
import type { MembershipTypes } from '@/api/enumerations/wire'
import { DetailTitleSection } from '@/components/detail/DetailTitleSection'
import type { MembershipStatus } from '@/components/memberships/membershipStatus'
import { MembershipStatusBadge } from '@/components/memberships/MembershipStatusBadge'

import { useMembershipTypeText } from './useMembershipTypeText'

interface MembershipTitleSectionProps {
  name: string
  type: MembershipTypes
  membershipStatus?: MembershipStatus
}

/**
 * The type text comes from a hook called inside the JSX; it must stay unconditional there, since
 * hooks have to run in the same order on each render.
 */
export function MembershipTitleSection({ name, type, membershipStatus }: MembershipTitleSectionProps) {
  return (
    <DetailTitleSection
      title={name}
      descriptorText={useMembershipTypeText({ membershipType: type })}
      badges={membershipStatus && <MembershipStatusBadge status={membershipStatus} />}
    />
  )
}
