/*
 * Lists the member's memberships as tiles to choose from for paying, followed by warnings about
 * the choice. The kind of payment, subscription, event package or money package, changes what
 * surrounds the tiles: a notice when none can be used, or a title and a top-up row for money
 * credits. The choices come from useMembershipChoice with their own handlers, so this component
 * keeps no selection.
 */
import { useTranslation } from 'react-i18next'

import { useCheckout } from '@/checkout/core/useCheckout'
import { BoughtMembershipSelectionTile } from '@/host/memberships/tiles/BoughtMembershipSelectionTile'
import { MembershipAvailabilityType } from '@/host/memberships/tiles/membershipAvailability'
import { MembershipTile } from '@/host/memberships/tiles/MembershipTile'
import { SelectionState } from '@ui/cards/SelectableContainer'
import { VStack } from '@ui/primitives/Stack'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import { CheckoutSectionTitle } from '../page/CheckoutSectionTitle'
import { CreditsWarnings } from './CreditsWarnings'
import { TopUpRow } from './TopUpRow'
import { useMembershipChoice } from './useMembershipChoice'

/** The memberships that pay. */
export function MembershipSection() {
  const { t } = useTranslation()
  const isLoaded = useCheckout(({ membershipData }) => membershipData.isMembershipFetchingComplete)
  const { isSubscription, isPackageMoney, isPackageEvents } = useCheckout(({ derivedData }) => derivedData)
  const { choices } = useMembershipChoice()

  // Loaded memberships aren't enough: until one of the three kinds is set, it is open which texts
  // apply, so the placeholder stays.
  if (!isLoaded || !(isSubscription || isPackageMoney || isPackageEvents)) {
    return <Skeleton height={SPACES[56]} borderRadius={RADIUS_PX['2xl']} />
  }

  // This is also true for an empty list, so a member without memberships gets the same notice as
  // one whose memberships are all unavailable.
  const isNoneAvailable = choices.every(
    ({ availability }) => availability.type !== MembershipAvailabilityType.AVAILABLE,
  )
  // Money credits skip the notice because they can be topped up from the row at the end.
  return (
    <VStack gap={SPACES[8]}>
      {isNoneAvailable && !isPackageMoney && (
        <MembershipTile
          selectionState={SelectionState.Actionable}
          title={t(
            `host.checkout.membershipSelection.${isSubscription ? 'noSubscriptionAvailable' : 'noPackageAvailable'}.title`,
          )}
          caption={t('host.checkout.membershipSelection.noSubscriptionAvailable.text')}
        />
      )}
      {isPackageMoney && (
        <CheckoutSectionTitle>
          {t('host.checkout.membershipSelection.moneyCredits.title')}
        </CheckoutSectionTitle>
      )}
      {choices.map(({ id, membership, availability, isChosen, choose }) => {
        // Undefined stands for available here, so one value both enables the tile and carries the
        // reason when it is disabled.
        const unavailability =
          availability.type === MembershipAvailabilityType.AVAILABLE ? undefined : availability
        // Unavailable memberships stay in the list as disabled tiles, so the member can see why
        // one can't be used.
        return (
          <BoughtMembershipSelectionTile
            key={id}
            boughtMembership={membership}
            isSelected={isChosen}
            isDisabled={unavailability !== undefined}
            unavailability={unavailability}
            onPress={choose}
          />
        )
      })}
      <CreditsWarnings />
      {isPackageMoney && <TopUpRow />}
    </VStack>
  )
}
