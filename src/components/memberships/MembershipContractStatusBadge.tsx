/*
 * Maps a contract status to a translated badge: success for a signed contract, danger for either
 * status that needs a signature. A missing status or `no-contract` falls to the default and
 * renders nothing.
 */
import { useTranslation } from 'react-i18next'

import { MembershipBadge } from './MembershipBadge'
import { MembershipContractStatus } from './membershipStatus'

export function MembershipContractStatusBadge({ status }: { status?: MembershipContractStatus }) {
  const { t } = useTranslation()
  switch (status) {
    case MembershipContractStatus.SIGNED:
      return <MembershipBadge schema="success" text={t('Signed contract')} />
    case MembershipContractStatus.NEEDS_SIGNATURE:
    case MembershipContractStatus.NEEDS_RE_SIGNATURE:
      return <MembershipBadge schema="danger" text={t('Needs signature')} />
    default:
      return null
  }
}
