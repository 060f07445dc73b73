/*
 * Adapts a lock's payment method to the shared membership tile, with the visit type as caption.
 * Availability drives several props together: an unavailable method loses its price and credit
 * value, is disabled and gives a reason.
 */
import { useTranslation } from 'react-i18next'

import { BoughtMembershipSelectionTile } from '@/host/memberships/tiles/BoughtMembershipSelectionTile'
import { MembershipAvailabilityType } from '@/host/memberships/tiles/membershipAvailability'

import type { LockPaymentMethod } from './lockPaymentMethods'

interface UnlockPaymentMethodTileProps {
  paymentMethod: LockPaymentMethod
  isSelected: boolean
  onPress: () => void
}

export function UnlockPaymentMethodTile({
  paymentMethod: { membership, visitType, isAvailable },
  isSelected,
  onPress,
}: UnlockPaymentMethodTileProps) {
  const { t } = useTranslation()

  // The reason falls back with || and not ??, so an empty incompatibility text is also replaced by
  // the general sentence.
  return (
    <BoughtMembershipSelectionTile
      boughtMembership={membership}
      isSelected={isSelected}
      caption={visitType.visitTypeName}
      price={isAvailable ? visitType.priceInEventCredits : undefined}
      hideCreditValue={!isAvailable}
      isDisabled={!isAvailable}
      unavailability={
        isAvailable
          ? undefined
          : {
              type: MembershipAvailabilityType.INCOMPATIBLE_BASE,
              incompatibility:
                membership.incompatibility || t('This membership entry is not available right now.'),
            }
      }
      onPress={onPress}
    />
  )
}
