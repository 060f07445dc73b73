/*
 * Offers the host's kinds of direct debit as tabs and marks the one in the cart. Each type needs a
 * translation under 'paymentMethodType-' and its value.
 */
import { useTranslation } from 'react-i18next'

import { useCheckout } from '@/checkout/core/useCheckout'
import { OptionTabs } from '@ui/selects/OptionTabs'

/** The kinds of direct debit that the host takes. */
export function DirectDebitTypesSection() {
  const { t } = useTranslation()
  const types = useCheckout(({ paymentTypes }) => paymentTypes.availableDirectDebitTypes)
  const chosenType = useCheckout(({ cart }) => cart.paymentMethodType)
  const selectPaymentMethodType = useCheckout(checkout => checkout.selectPaymentMethodType)

  // A press on the tab that is already chosen is dropped, so selectPaymentMethodType runs only on
  // a real change.
  return (
    <OptionTabs
      options={types.map(type => ({ value: type, label: t(`paymentMethodType-${type}`) }))}
      selectedOptionValue={chosenType}
      onPress={type => type !== chosenType && selectPaymentMethodType(type)}
      equalWidths
      withShadow
    />
  )
}
