/*
 * Gives the discount views their label and their amount, both as ready text. The amount is written
 * with a leading minus.
 */
import { useTranslation } from 'react-i18next'

import { type CheckoutDiscount, DiscountVariant } from '@/checkout/core/price/priceTypes'
import { useHostCurrencyFormat } from '@/host/currency/useHostCurrencyFormat'
import { formatNumber } from '@/i18n/formatNumber'

/** How a discount is named, and how much it takes off. */
export const useDiscountTexts = () => {
  const { t } = useTranslation()
  const { formatHostCurrencyValue } = useHostCurrencyFormat()

  return {
    getDiscountLabel: (discount?: CheckoutDiscount) => {
      // Lets a caller pass a discount that isn't there yet.
      if (!discount) return ''
      return discount.variant === DiscountVariant.OFFER
        ? t('host.checkout.discountCode.offerLabel')
        : discount.usedCode
    },
    // An appliedDiscount of 10 reads '-10%' as a percentage; any other type is formatted as money
    // of the host.
    formatDiscount: ({ type, appliedDiscount }: Pick<CheckoutDiscount, 'type' | 'appliedDiscount'>) =>
      type === 'percentage'
        ? `-${formatNumber(appliedDiscount)}%`
        : `-${formatHostCurrencyValue(appliedDiscount)}`,
  }
}
