/*
 * Turns a service into a priced row. It works out the price and the deposit, words the deposit as
 * a sentence, and puts that before the description in the info sheet.
 */
import type { AppointmentService } from '@/api/records/appointments'
import { useHostCurrencyFormat } from '@/host/currency/useHostCurrencyFormat'
import { formatNumber } from '@/i18n/formatNumber'
import { useHostTranslation } from '@/host/wording/useHostTranslation'

import { PricedOption } from '../options/PricedOption'
import { getDeposit, getServicePrice } from './servicePrice'

interface ServiceOptionProps {
  service: AppointmentService
  isChosen: boolean
  onPress: () => void
}

export function ServiceOption({ service, ...option }: ServiceOptionProps) {
  const { t } = useHostTranslation()
  const { formatHostCurrencyValue } = useHostCurrencyFormat()
  const price = getServicePrice(service)
  const deposit = getDeposit(service)

  // Stays falsy without a deposit. A deposit with a percentage is worded as one, such as 20 %; if
  // that is missing or 0, the amount is shown as money.
  const depositText =
    deposit &&
    t(
      'You will pay a {{deposit}} deposit now and the remaining {{remainingPrice}} later. In total you will pay {{resolvedPrice}}',
      {
        deposit: deposit.percentage
          ? `${formatNumber(deposit.percentage)} %`
          : formatHostCurrencyValue(deposit.amount),
        remainingPrice: formatHostCurrencyValue(deposit.remaining),
        resolvedPrice: formatHostCurrencyValue(price),
      },
    )

  // Missing parts are dropped before joining. If both are missing, info is an empty string and
  // PricedOption shows no info button. The currency is hidden only for a price of 0 on a service
  // that requires payment by membership.
  return (
    <PricedOption
      {...option}
      name={service.name}
      description={service.description}
      info={[depositText, service.description].filter(Boolean).join(' \n ')}
      durationInMinutes={service.minDurationInMinutes}
      listPrice={service.priceInCurrency}
      price={price}
      credits={service.priceInEventCredits}
      isCurrencyHidden={service.isMembershipPaymentRequired && service.priceInCurrency === 0}
      areCreditsHidden={service.isDepositPaymentRequired}
    />
  )
}
