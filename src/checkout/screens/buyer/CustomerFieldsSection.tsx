/*
 * Renders the host's customer fields inside a form whose state lives in the checkout, not in this
 * component, so code elsewhere in the checkout can work with the same form. Age restrictions are
 * fetched once here and passed to each field.
 */
import { FormProvider } from 'react-hook-form'

import { CustomerFormField } from '@/bookings/customerFields/CustomerFormField'
import { useCheckoutAgeRestrictions } from '@/checkout/core/customerFields/useCheckoutAgeRestrictions'
import { useCheckout } from '@/checkout/core/useCheckout'
import { VStack } from '@ui/primitives/Stack'
import { SPACES } from '@ui/theme/spaces'

/** What the host wants to know about its customers. */
export function CustomerFieldsSection() {
  // Until the fields are known the list is empty and nothing is drawn.
  const { fields = [], formProps } = useCheckout(({ customerFields }) => customerFields)
  const ageRestrictions = useCheckoutAgeRestrictions()

  return (
    <FormProvider {...formProps}>
      <VStack gap={SPACES[16]}>
        {fields.map(field => (
          <CustomerFormField key={field.id} field={field} ageRestrictions={ageRestrictions} />
        ))}
      </VStack>
    </FormProvider>
  )
}
