/*
 * Shows the bank account that is saved for paying by ACH direct debit, or says that there is none
 * yet. It reads the account by the same hook that finds saved cards and draws it with the same
 * row, and it leaves the cart's payment method untouched.
 */
import { useTranslation } from 'react-i18next'

import { PaymentMethodTypes } from '@/api/enumerations/entities'
import { useCardOnFile } from '@/checkout/core/payment/useCardOnFile'
import { useCheckout } from '@/checkout/core/useCheckout'
import { RowSkeleton } from '@/components/checkout-row/RowSkeleton'
import { useHostContext } from '@/host/context/HostContext'
import { VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { CheckoutSectionTitle } from '@/checkout/screens/page/CheckoutSectionTitle'
import { FailedReads } from '@/checkout/screens/page/FailedReads'
import { PaymentCardCard } from '../PaymentCardCard'

/**
 * Narrows useCardOnFile to bank accounts; CardSelector calls the same hook without it.
 */
const paymentMethodType = PaymentMethodTypes.ACH_DIRECT_DEBIT

/** The member's American bank account. Without a saved one the payment service asks for it while paying. */
export function AchSection() {
  const { t } = useTranslation()
  const { hostId } = useHostContext()
  const stripeAccountId = useCheckout(({ cart }) => cart.hostStripeAccount?.id)
  const {
    data: account,
    isLoading,
    isLoadingError,
  } = useCardOnFile({ hostId, stripeAccountId, paymentMethodType })

  // Until the read ends account is undefined, which would look the same as having no saved
  // account.
  if (isLoading) return <RowSkeleton />
  // A failed read takes the place of the footnote, because without an answer nobody can say that
  // no account is saved.
  return (
    <VStack gap={SPACES[8]}>
      <CheckoutSectionTitle>{t('Direct Debit')}</CheckoutSectionTitle>
      {account && <PaymentCardCard isAccount last4={account.last4} />}
      {isLoadingError ? (
        <FailedReads />
      ) : (
        <Text variant="footnote" color={COLORS.blacks[300]}>
          {account ? t('Pay with saved ACH Direct Debit') : t('No saved ACH Direct Debit yet')}
        </Text>
      )}
    </VStack>
  )
}
