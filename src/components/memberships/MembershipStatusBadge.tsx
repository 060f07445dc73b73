/*
 * Turns a membership or contract status into a small coloured label. Both exported badges look
 * their status up in a table and spread the entry into the shared `MembershipBadge`, which
 * translates the text and draws it. A status that is missing or has no entry spreads nothing, and
 * the shared badge then renders null.
 */
import { useTranslation } from 'react-i18next'

import { Box } from '@ui/primitives/Box'
import { Text } from '@ui/text/Text'
import { type ColorSchema, getShade } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import { MembershipContractStatus, type MembershipStatus } from './membershipStatus'

interface MembershipBadgeProps {
  schema: ColorSchema
  /** A translation key. */
  text: string
}

/**
 * As a full `Record` this must cover each `MembershipStatus`: a value added there fails to compile
 * until it has a look here.
 */
const badges: Record<MembershipStatus, MembershipBadgeProps> = {
  'not started': { text: 'Not started', schema: 'info' },
  active: { text: 'Active', schema: 'success' },
  expires: { text: 'Expires', schema: 'warning' },
  'expires-soon': { text: 'Expires soon', schema: 'danger' },
  expired: { text: 'Expired', schema: 'gray' },
  'n/a': { text: 'N/A', schema: 'gray' },
  new: { text: 'New', schema: 'primary' },
}

const NEEDS_SIGNATURE: MembershipBadgeProps = { text: 'Needs signature', schema: 'danger' }

/**
 * `Partial`, since `NO_CONTRACT` has no entry and so shows no badge. The two signature statuses
 * share one entry.
 */
const contractBadges: Partial<Record<MembershipContractStatus, MembershipBadgeProps>> = {
  [MembershipContractStatus.SIGNED]: { text: 'Signed contract', schema: 'success' },
  [MembershipContractStatus.NEEDS_SIGNATURE]: NEEDS_SIGNATURE,
  [MembershipContractStatus.NEEDS_RE_SIGNATURE]: NEEDS_SIGNATURE,
}

export function MembershipStatusBadge({ status }: { status?: MembershipStatus }) {
  return <MembershipBadge {...(status && badges[status])} />
}

export function MembershipContractStatusBadge({ status }: { status?: MembershipContractStatus }) {
  return <MembershipBadge {...(status && contractBadges[status])} />
}

/** Not every status has one. */
function MembershipBadge({ schema, text }: Partial<MembershipBadgeProps>) {
  // Has to stay above the early return: hooks must run in the same order on each render, also when
  // no badge is shown.
  const { t } = useTranslation()
  if (!schema || !text) return null

  return (
    <Box
      paddingV={SPACES[4]}
      paddingH={SPACES[6]}
      borderRadius={RADIUS_PX.md}
      backgroundColor={getShade(schema, 200)}
    >
      <Text variant="caption3" color={getShade(schema, 500)}>
        {t(text)}
      </Text>
    </Box>
  )
}
