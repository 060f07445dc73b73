import type { AppointmentService } from '@/api/records/appointments'

type PricedService = Pick<
  AppointmentService,
  | 'priceInCurrency'
  | 'priceData'
  | 'depositInCurrency'
  | 'depositPercentage'
  | 'isPaymentRequiredOnMemberBooking'
>

/** After the host's price rules. */
export const getServicePrice = ({ priceData, priceInCurrency }: PricedService) =>
  priceData?.price ?? priceInCurrency

type Deposit = {
  /** Counts only without an amount. */
  percentage?: number
  amount: number
  remaining: number
}

/** What the member pays at once, where that is only a part of the price. */
export const getDeposit = (service: PricedService): Deposit | undefined => {
  if (!service.isPaymentRequiredOnMemberBooking) return undefined

  const price = getServicePrice(service)
  const fixed = service.priceData?.depositInCurrency ?? service.depositInCurrency
  const percentage = fixed ? undefined : (service.depositPercentage ?? 0)
  const amount = percentage === undefined ? (fixed ?? 0) : (price * percentage) / 100
  return amount > 0 && amount < price ? { percentage, amount, remaining: price - amount } : undefined
}
