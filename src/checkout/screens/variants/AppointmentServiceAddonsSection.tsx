/*
 * Lists the add-ons in the cart, each with its price, its length if it has one and a button to
 * drop it. The rows are drawn from the cart, and a removal hands a whole new selection to
 * `selectAppointmentServiceAddons`.
 */
import { useTranslation } from 'react-i18next'

import { AppointmentItemPrice } from '@/bookings/appointmentPrice/AppointmentItemPrice'
import { useCheckout } from '@/checkout/core/useCheckout'
import { CheckoutRow } from '@/components/checkout-row/CheckoutRow'
import { RowSkeleton } from '@/components/checkout-row/RowSkeleton'
import { HStack, VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { RemoveButton } from '../RemoveButton'

/** What comes on top of the appointment. The member can still do without it. */
export function AppointmentServiceAddonsSection() {
  const { t } = useTranslation()
  const addons = useCheckout(({ cart }) => cart.appointmentServiceAddons) ?? []
  // Takes the add-ons that stay, not the one to drop: with 1, 2 and 3 in the cart, removing 2
  // passes 1 and 3. `filter` builds a new array, so the cart's own isn't changed in place.
  const selectAddons = useCheckout(checkout => checkout.selectAppointmentServiceAddons)
  const isLoading = useCheckout(({ isEntityFetching }) => isEntityFetching)

  // Has to stay below the hooks, which must run on every render.
  if (isLoading) return <RowSkeleton />
  // The `!!` before `durationInMinutes` matters for 0: a bare 0 would be rendered as text outside
  // a `Text`, which React Native refuses.
  return (
    <VStack gap={SPACES[8]}>
      {addons.map(({ id, name, priceInCurrency, priceInEventCredits, durationInMinutes }) => (
        <CheckoutRow
          key={id}
          text={name}
          rightElement={
            <HStack alignItems="center">
              <VStack alignItems="flex-end">
                <AppointmentItemPrice prefix="+ " listPrice={priceInCurrency} credits={priceInEventCredits} />
                {!!durationInMinutes && (
                  <Text
                    variant="footnote"
                    color={COLORS.secondary[500]}
                  >{`${durationInMinutes} ${t('min')}`}</Text>
                )}
              </VStack>
              <RemoveButton
                name={name}
                onPress={() => selectAddons(addons.filter(addon => addon.id !== id))}
              />
            </HStack>
          }
        />
      ))}
    </VStack>
  )
}
