/*
 * Shows up to two warnings about the memberships chosen to pay: too few credits, and memberships
 * that can't be combined. The two are checked independently, so both can stand at the same time,
 * and with neither nothing is shown.
 */
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'

import {
  getMembershipCombinationIncompatibility,
  MembershipCombinationIncompatibility,
} from '@/checkout/core/payment/membershipCombination'
import { useCheckout } from '@/checkout/core/useCheckout'
import { useHostFeatureFlags } from '@/host/context/useHostFeatureFlags'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'

/** Why the chosen memberships can't pay yet. */
export function CreditsWarnings() {
  const { t } = useTranslation()
  const flags = useHostFeatureFlags()
  const { boughtMemberships, membershipType, areCreditsEnough } = useCheckout(
    ({ membershipState }) => membershipState,
  )
  // Depends on the host's feature flags as well as on the memberships, so the same choice can be
  // fine at one host and refused at another.
  const incompatibility = getMembershipCombinationIncompatibility(boughtMemberships, flags)

  return (
    <>
      {!areCreditsEnough && (
        <Warning>{t('Not enough {{unit}} selected', { unit: t(`currency-${membershipType}`) })}</Warning>
      )}
      {incompatibility && (
        <Warning>
          {incompatibility === MembershipCombinationIncompatibility.CREDIT_TYPE_MISMATCH
            ? t('host.checkout.membershipSelection.moneyCreditMismatch')
            : t('host.checkout.membershipSelection.membershipMismatch')}
        </Warning>
      )}
    </>
  )
}

/**
 * The alert role lets a screen reader announce a warning that appears after a choice.
 */
function Warning({ children }: { children: ReactNode }) {
  return (
    <Text variant="caption1" color={COLORS.warning[500]} textAlign="center" role="alert">
      {children}
    </Text>
  )
}
