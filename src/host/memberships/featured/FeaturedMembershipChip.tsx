/*
 * Shows one membership as a pressable chip with its name and, where there is one, its price in the
 * host's currency. A press hands the membership's id to the caller.
 */
import type { Membership } from '@/api/records/memberships'
import { useHostCurrencyFormat } from '@/host/currency/useHostCurrencyFormat'
import { Chip } from '@ui/badges/Chip'
import { SelectionState } from '@ui/cards/SelectableContainer'

interface FeaturedMembershipChipProps {
  membership: Pick<Membership, 'id' | 'name' | 'price'>
  onPress: (membershipId: number) => void
}

export function FeaturedMembershipChip({ membership, onPress }: FeaturedMembershipChipProps) {
  const { formatHostCurrencyValue } = useHostCurrencyFormat()
  const { id, name, price } = membership

  // A price of 0 counts as no price, so the chip then has no caption.
  return (
    <Chip
      state={SelectionState.Actionable}
      label={name}
      labelVariant="caption1"
      caption={price ? formatHostCurrencyValue(price) : undefined}
      onPress={() => onPress(id)}
    />
  )
}
