/*
 * Renders one address form for two uses, shipping and billing. Each exported section picks its own
 * slice of the checkout state, and that slice carries both the values and the setters, so
 * AddressForm needs no knowledge of which address it edits. Typing calls a setter, and the new
 * value comes back through the slice; no copy is kept in the form.
 */
import { useTranslation } from 'react-i18next'
import { Platform } from 'react-native'

import type { AddressState } from '@/checkout/core/cart/address'
import { useCheckout } from '@/checkout/core/useCheckout'
import { TextInput } from '@ui/inputs/TextInput'
import { VStack } from '@ui/primitives/Stack'
import { SPACES } from '@ui/theme/spaces'

// React Native's types lack the browsers' word for a town.
const TOWN: object =
  Platform.OS === 'web'
    ? { autoComplete: 'address-level2' }
    : { autoComplete: 'postal-address-locality', textContentType: 'addressCity' }

/** Where a product is sent to. */
export function ShippingAddressSection() {
  return <AddressForm address={useCheckout(({ shippingInfoState }) => shippingInfoState)} />
}

/** What the invoice says. */
export function BillingAddressSection() {
  return <AddressForm address={useCheckout(({ billingAddressState }) => billingAddressState)} />
}

/**
 * Values can be missing before the member types, and the empty string in their place keeps the
 * inputs controlled from the first render. The autocomplete hints differ per field so that the
 * system can fill in a saved address.
 */
function AddressForm({ address }: { address: AddressState }) {
  const { t } = useTranslation()

  return (
    <VStack gap={SPACES[12]}>
      <TextInput
        label={t('host.checkout.shipping.addressField.label')}
        value={address.address ?? ''}
        onChangeText={address.setAddress}
        nativeInputProps={{ autoComplete: 'street-address' }}
      />
      <TextInput
        label={t('host.checkout.shipping.cityField.label')}
        value={address.city ?? ''}
        onChangeText={address.setCity}
        nativeInputProps={TOWN}
      />
      <TextInput
        label={t('host.checkout.shipping.countryField.label')}
        value={address.country ?? ''}
        onChangeText={address.setCountry}
        nativeInputProps={{ autoComplete: 'country' }}
      />
      <TextInput
        label={t('host.checkout.shipping.zipCodeField.label')}
        value={address.zipcode ?? ''}
        onChangeText={address.setZipCode}
        nativeInputProps={{ autoComplete: 'postal-code' }}
      />
    </VStack>
  )
}
