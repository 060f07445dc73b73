/*
 * Shows what applies to paying for a lock, in a fixed order of precedence. A lock that needs no
 * purchase shows nothing, then come the notes for a free retry and for a visit in doubt, and only
 * after those the card with the payment methods. The selection is controlled: the parent holds the
 * chosen ids, and a press on a tile reports new ones.
 */
import { useTranslation } from 'react-i18next'

import { LoadFailed } from '@/components/states/LoadFailed'
import { MembershipTile } from '@/host/memberships/tiles/MembershipTile'
import { Card } from '@ui/cards/Card'
import { SelectionState } from '@ui/cards/SelectableContainer'
import { InfoBox } from '@ui/notes/InfoBox'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { Text } from '@ui/text/Text'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import { isSamePaymentMethod, type PaymentMethodIds, toPaymentMethodIds } from './lockPaymentMethods'
import { UnlockPaymentMethodTile } from './UnlockPaymentMethodTile'
import type { LockUnlockRequirements } from './useLockUnlockRequirements'

interface LockUnlockRequirementsSectionProps {
  /** The last paid visit still opens the door. */
  canRetry: boolean
  /** Absent until they have loaded. */
  unlockRequirements?: LockUnlockRequirements
  /**
   * A failure doesn't hide payment methods that are already there. The retry is then shown above
   * the tiles, and it replaces the skeleton when there are none.
   */
  hasFailed: boolean
  onReload: () => void
  selectedPaymentMethodIds?: PaymentMethodIds
  setSelectedPaymentMethodIds: (ids: PaymentMethodIds) => void
}

/** What a paid lock is opened with. */
export function LockUnlockRequirementsSection({
  canRetry,
  unlockRequirements,
  hasFailed,
  onReload,
  selectedPaymentMethodIds,
  setSelectedPaymentMethodIds,
}: LockUnlockRequirementsSectionProps) {
  const { t } = useTranslation()

  // The strict comparison keeps requirements that haven't loaded apart from a lock that is free. A
  // negation would also match undefined, and the skeleton and the failure note would never show.
  if (unlockRequirements?.purchaseRequired === false) return null
  if (unlockRequirements && canRetry) {
    return (
      <InfoBox variant="plain">
        {t('host.locks.unlockSheet.retry', {
          defaultValue:
            "You've recently opened this lock and can retry opening it without any additional charge.",
        })}
      </InfoBox>
    )
  }

  if (unlockRequirements?.visitInDoubt) {
    return (
      <InfoBox variant="plain">
        {t(
          'We don’t know yet whether your payment went through. Tap the button again. You won’t be charged twice.',
        )}
      </InfoBox>
    )
  }

  // Undefined and empty mean different things below: undefined gives the skeleton, or the failure
  // note, while an empty array gives the tile saying that no membership is available. Available
  // methods come first, so two available and one unavailable make three tiles with the unavailable
  // one last.
  const methods = unlockRequirements && [
    ...unlockRequirements.availablePaymentMethodsSorted,
    ...unlockRequirements.unavailablePaymentMethods,
  ]

  return (
    <Card withShadow gap={SPACES[8]}>
      <Text variant="headline" role="heading">
        {t('host.locks.unlockSheet.memberships.header', { defaultValue: 'Select membership' })}
      </Text>
      {hasFailed && <LoadFailed onRetry={onReload} />}
      {!methods && !hasFailed && <Skeleton height={SPACES[66]} borderRadius={RADIUS_PX['2xl']} />}
      {methods?.length === 0 && (
        <MembershipTile
          selectionState={SelectionState.Actionable}
          title={t('host.locks.unlockSheet.memberships.emptyList.title', {
            defaultValue: 'No memberships available.',
          })}
          caption={t('host.locks.unlockSheet.memberships.emptyList.subtitle', {
            defaultValue: 'Please purchase a compatible membership first.',
          })}
        />
      )}
      {methods?.map(method => {
        // Both ids go into the key, so that one membership paired with two visit types still
        // yields two distinct tiles.
        const ids = toPaymentMethodIds(method)
        return (
          <UnlockPaymentMethodTile
            key={`${ids.selectedBoughtMembershipId}-${ids.selectedVisitTypeId}`}
            paymentMethod={method}
            isSelected={isSamePaymentMethod(method, selectedPaymentMethodIds)}
            onPress={() => setSelectedPaymentMethodIds(ids)}
          />
        )
      })}
    </Card>
  )
}
