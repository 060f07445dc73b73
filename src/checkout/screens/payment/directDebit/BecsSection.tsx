/*
 * Shows the payment service's own form for an Australian account and passes what it reports to the
 * checkout as the payment method. The form, the payment setup and the chosen method all hang on
 * the host's account id: when it changes, the setup runs again, the method is cleared and a fresh
 * form is mounted.
 */
import { useEffect, useEffectEvent } from 'react'
import { useTranslation } from 'react-i18next'

import { PaymentMethodTypes } from '@/api/enumerations/entities'
import { initialisePayments } from '@/checkout/core/payment/initialisePayments'
import { useCheckout } from '@/checkout/core/useCheckout'
import { BecsForm } from '@/platform/payments/BecsForm'
import { VStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { CheckoutSectionTitle } from '@/checkout/screens/page/CheckoutSectionTitle'

const FORM_STYLE = {
  textColor: COLORS.blacks[500],
  backgroundColor: COLORS.white,
  fontSize: 16,
  placeholderColor: COLORS.gray[500],
}

/** Takes an Australian bank account. */
export function BecsSection() {
  const { t } = useTranslation()
  const accountId = useCheckout(({ cart }) => cart.hostStripeAccount?.accountId)
  const selectPaymentMethod = useCheckout(checkout => checkout.selectPaymentMethod)

  // As an effect event it sees the latest selectPaymentMethod without being a dependency, so a new
  // function identity can't clear an account that is already filled in.
  const prepareForm = useEffectEvent(() => {
    void initialisePayments(accountId ?? undefined)
    // It starts empty: what stood in an earlier one can't be seen any more.
    selectPaymentMethod(undefined)
  })
  // Runs on mount and whenever accountId changes. The form below has the same id as its key, so
  // the empty form and the cleared method go together.
  useEffect(() => prepareForm(), [accountId])

  return (
    <VStack gap={SPACES[8]}>
      <CheckoutSectionTitle>{t('Direct Debit')}</CheckoutSectionTitle>
      <BecsForm
        key={accountId}
        companyName="Plavern"
        style={styles.form}
        formStyle={FORM_STYLE}
        onChange={formData => selectPaymentMethod(formData && { type: PaymentMethodTypes.BECS, formData })}
      />
    </VStack>
  )
}

// The payment service's form doesn't tell how high it is.
const styles = createStyles({ form: { width: '100%', height: 420 } })
