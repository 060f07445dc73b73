import { AppointmentPriceDisplayBehavior } from '@/api/enumerations/wire'

type PriceKind = 'currency' | 'credits'

const {
  PRICE_IN_CURRENCY_ONLY,
  PRICE_IN_EVENT_CREDIT_ONLY,
  PRICE_IN_CURRENCY_AND_IN_EVENT_CREDITS,
  PRICE_IN_EVENT_CREDITS_AND_IN_CURRENCY,
  NO_PRICE_DISPLAY,
} = AppointmentPriceDisplayBehavior

const pricesOf: Partial<Record<string, PriceKind[]>> = {
  [PRICE_IN_CURRENCY_ONLY]: ['currency'],
  [PRICE_IN_EVENT_CREDIT_ONLY]: ['credits'],
  [PRICE_IN_CURRENCY_AND_IN_EVENT_CREDITS]: ['currency', 'credits'],
  [PRICE_IN_EVENT_CREDITS_AND_IN_CURRENCY]: ['credits', 'currency'],
  [NO_PRICE_DISPLAY]: [],
} satisfies Record<AppointmentPriceDisplayBehavior, PriceKind[]>

type PriceDisplay = {
  /** The host's setting. One that this app doesn't know yet shows no price. */
  behaviour?: string | null
  isCurrencyHidden?: boolean
  areCreditsHidden?: boolean
}

/** In which ways a service or an add-on tells its price, the first one larger. */
export const getShownPrices = ({ behaviour, isCurrencyHidden, areCreditsHidden }: PriceDisplay) =>
  pricesOf[behaviour ?? PRICE_IN_CURRENCY_ONLY]?.filter(
    kind => !(kind === 'currency' ? isCurrencyHidden : areCreditsHidden),
  ) ?? []
