/*
 * Picks the text for an unavailable membership: the incompatibility's own words when there are
 * some, a translated sentence otherwise, and undefined without an unavailability.
 */
import { useTranslation } from 'react-i18next'

import { type MembershipUnavailability, MembershipAvailabilityType } from './membershipAvailability'

export const useMembershipUnavailabilityMessage = (unavailability?: MembershipUnavailability) => {
  const { t } = useTranslation()
  if (!unavailability) return undefined
  return unavailability.type === MembershipAvailabilityType.INCOMPATIBLE_BASE
    ? unavailability.incompatibility
    : t('This subscription does not support guest passes')
}
