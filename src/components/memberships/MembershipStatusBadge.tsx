import { useTranslation } from 'react-i18next'

import { MembershipBadge, type MembershipBadgeProps } from './MembershipBadge'
import type { MembershipStatus } from './membershipStatus'

// The texts are translation keys.
const badges: Record<MembershipStatus, MembershipBadgeProps> = {
  'not started': { text: 'Not started', schema: 'info' },
  active: { text: 'Active', schema: 'success' },
  expires: { text: 'Expires', schema: 'warning' },
  'expires-soon': { text: 'Expires soon', schema: 'danger' },
  expired: { text: 'Expired', schema: 'gray' },
  'n/a': { text: 'N/A', schema: 'gray' },
  new: { text: 'New', schema: 'primary' },
}

export function MembershipStatusBadge({ status }: { status?: MembershipStatus }) {
  const { t } = useTranslation()
  if (!status) return null
  const { text, schema } = badges[status]
  return <MembershipBadge text={t(text)} schema={schema} />
}
