/*
 * Offers the host's payment plan behind a switch and, once it is on, lists what is paid when. The
 * plan comes from the checkout, getPlanTimeline works out the amounts for all tickets, and
 * PlanSwitch and PaymentsTimeline draw them.
 */
import { useTranslation } from 'react-i18next'

import { useCheckout } from '@/checkout/core/useCheckout'
import { useHostCurrencyFormat } from '@/host/currency/useHostCurrencyFormat'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import { PaymentsTimeline } from './PaymentsTimeline'
import { PlanSwitch } from './PlanSwitch'
import { getPlanTimeline } from './planTimeline'

/** Pays the host's price in instalments. */
export function PaymentPlanSection() {
  const { t } = useTranslation()
  const { formatHostCurrencyValue } = useHostCurrencyFormat()
  const { paymentPlan, isPaymentPlanFetching, applyPaymentPlan, selectApplyPaymentPlan } = useCheckout(
    checkout => checkout.paymentPlanState,
  )
  const totalTicketCount = useCheckout(
    ({ additionalTicketsState }) => additionalTicketsState.totalTicketCount,
  )
  const isTuitionActive = useCheckout(({ tuitionState }) => tuitionState.isTuitionActive)

  // getPlanTimeline needs a plan, so the skeleton also stands when nothing is being fetched but no
  // plan is there.
  if (isPaymentPlanFetching || !paymentPlan) {
    return <Skeleton height={SPACES[62]} borderRadius={RADIUS_PX.xl} />
  }

  const timeline = getPlanTimeline(paymentPlan, totalTicketCount)
  // The amount due now is told in the description only while the switch is off, as the timeline
  // repeats it once it is on. A first payment of 30 for two tickets reads as 60. An active tuition
  // locks this switch, just as an applied plan locks the one in TuitionSection.
  return (
    <PlanSwitch
      text={t('host.checkout.paymentPlan.toggle.label')}
      description={
        applyPaymentPlan || timeline.dueNow === undefined
          ? undefined
          : t('host.checkout.paymentPlan.dueNow', {
              amountInCurrency: formatHostCurrencyValue(timeline.dueNow),
            })
      }
      isOn={applyPaymentPlan}
      isDisabled={isTuitionActive}
      onChange={selectApplyPaymentPlan}
    >
      <PaymentsTimeline {...timeline} />
    </PlanSwitch>
  )
}
