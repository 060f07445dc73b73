/*
 * Lets the member switch between paying the deposit and the full price, with the state held by the
 * checkout's depositPaymentState.
 */
import { useTranslation } from 'react-i18next'

import { EntityType } from '@/api/enumerations/entities'
import { useCheckout } from '@/checkout/core/useCheckout'

import { CheckoutSwitchRow } from '@/checkout/screens/CheckoutSwitchRow'

/** Pays only a part of an appointment's price now. */
export function PayDepositSection() {
  const { t } = useTranslation()
  const entity = useCheckout(({ cart }) => cart.entity)
  const { isDepositPayment, setDepositPayment } = useCheckout(state => state.depositPaymentState)
  // Locks the switch when the chosen service of an appointment demands a deposit. Any other kind
  // of entity, or none, leaves it free.
  const isLocked =
    entity?.type === EntityType.APPOINTMENT && entity.data.selectedService.isDepositPaymentRequired

  return (
    <CheckoutSwitchRow
      text={t('host.checkout.payDepositSwitch.label')}
      value={isDepositPayment}
      disabled={isLocked}
      onValueChange={setDepositPayment}
    />
  )
}
