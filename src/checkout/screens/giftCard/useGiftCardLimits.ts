import { useHost } from '@/host/context/useHost'

import type { PriceLimits } from '../price/getDefaultQuickPriceOptions'

const toLimit = (text?: string | null) => (text ? Number(text) : undefined)

/** Between which amounts a gift card of the current host can be worth. */
export const useGiftCardLimits = (): PriceLimits => {
  const settings = useHost().host?.giftCardsCheckoutSettings
  return { minValue: toLimit(settings?.customMinPrice), maxValue: toLimit(settings?.customMaxPrice) }
}
