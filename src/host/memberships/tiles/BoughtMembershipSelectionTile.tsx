/*
 * Presents a bought membership as a choice at payment by filling in a `MembershipTile`: the
 * selection, the price in the membership's unit, what is left and, for money packs, the kind of
 * credit. Tile props passed by the caller are spread last and replace the computed ones.
 */
import { useTranslation } from 'react-i18next'

import { BoughtMembershipMoneyCreditsType, MembershipTypes } from '@/api/enumerations/wire'
import type { CompatibleBoughtMembership } from '@/api/records/payments'
import { useHostCurrencyFormat } from '@/host/currency/useHostCurrencyFormat'
import { useHostFeatureFlags } from '@/host/context/useHostFeatureFlags'
import { SelectionState } from '@ui/cards/SelectableContainer'
import { PlavernIcon } from '@ui/icons/PlavernIcon'

import { MembershipTile, type MembershipTileProps } from './MembershipTile'

type PayingMembership = Pick<
  CompatibleBoughtMembership,
  'name' | 'type' | 'classesLeft' | 'moneyLeft' | 'moneyCreditsType'
>

interface BoughtMembershipSelectionTileProps extends Partial<MembershipTileProps> {
  boughtMembership: PayingMembership
  isSelected: boolean
  hideCreditValue?: boolean
  /** In the membership's own unit. */
  price?: number
}

/** What is left of a pack; other memberships have no such figure. */
const getValueLeft = ({ type, classesLeft, moneyLeft }: PayingMembership) => {
  // A pack with no recorded figure counts as having 0 left, which is still shown; undefined is
  // kept for types that have no figure at all.
  if (type === MembershipTypes.PACKAGE_EVENTS) return classesLeft ?? 0
  return type === MembershipTypes.PACKAGE_MONEY ? (moneyLeft ?? 0) : undefined
}

/** A bought membership to pay with. Any value of the tile itself may be given and wins. */
export function BoughtMembershipSelectionTile({
  boughtMembership,
  isSelected,
  hideCreditValue = false,
  price,
  ...tile
}: BoughtMembershipSelectionTileProps) {
  const { t } = useTranslation()
  const { formatHostMembershipValue } = useHostCurrencyFormat()
  const { enableNonTaxableMoneyCredits } = useHostFeatureFlags()
  const { name, type, moneyCreditsType } = boughtMembership

  // Tested against undefined further down and not for truthiness, so that an empty pack still says
  // how much is left.
  const valueLeft = hideCreditValue ? undefined : getValueLeft(boughtMembership)
  // Any kind other than promotional, an absent one included, is worded as real money. The wording
  // reaches the badge just for money packs and with the feature flag on.
  const isPromotional = moneyCreditsType === BoughtMembershipMoneyCreditsType.PROMOTIONAL
  const creditsKind = isPromotional
    ? t('host.checkout.membershipSelection.promotionalCredits', { defaultValue: 'Promotional' })
    : t('host.checkout.membershipSelection.realMoneyCredits', { defaultValue: 'Real money' })

  // A nameless membership is titled "Account credits", and a price of 0 shows no price. Since the
  // spread comes last, even a tile prop passed explicitly as undefined clears the computed value.
  return (
    <MembershipTile
      selectionState={isSelected ? SelectionState.Selected : SelectionState.Unselected}
      title={name || t('Account credits')}
      priceValue={price ? formatHostMembershipValue(price, type) : undefined}
      priceIcon={
        type === MembershipTypes.PACKAGE_EVENTS
          ? PlavernIcon.EventCreditsOutline_20
          : PlavernIcon.MoneyCreditsOutline_20
      }
      creditValue={
        valueLeft === undefined
          ? undefined
          : t('{{currencyValue}} left', { currencyValue: formatHostMembershipValue(valueLeft, type) })
      }
      badgeText={
        enableNonTaxableMoneyCredits && type === MembershipTypes.PACKAGE_MONEY ? creditsKind : undefined
      }
      {...tile}
    />
  )
}
