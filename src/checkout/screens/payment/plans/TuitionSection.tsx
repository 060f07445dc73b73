/*
 * Offers to pay by tuition behind a switch and shows the price, the dates and the ledger total
 * below it. The checkout's tuitionState holds the choice and the data that was read; TuitionInfo
 * turns that data into the shape that PaymentsTimeline takes. The switch can be locked from two
 * sides, by the kind of entity and by an applied payment plan.
 */
import { useTranslation } from 'react-i18next'

import type { TuitionInstallments } from '@/api/records/sessions'
import { describeEntity } from '@/checkout/core/kinds/kinds'
import { useCheckout } from '@/checkout/core/useCheckout'
import { useHostCurrencyFormat } from '@/host/currency/useHostCurrencyFormat'
import { VStack } from '@ui/primitives/Stack'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import { SummaryRow } from '@/checkout/screens/summary/SummaryRow'
import { PaymentsTimeline } from './PaymentsTimeline'
import { PlanSwitch } from './PlanSwitch'

/** Pays by the tuition that the session belongs to. */
export function TuitionSection() {
  const { t } = useTranslation()
  const { isTuitionActive, selectIsTuitionActive, tuitionData, tuitionRead } = useCheckout(
    checkout => checkout.tuitionState,
  )
  // Undefined when the entity has no description, which counts as not exclusive.
  const isOnlyWay = useCheckout(({ cart }) => describeEntity(cart.entity)?.isTuitionExclusive)
  // Plan and tuition shut each other out: each switch is disabled while the other one is on, so
  // the member has to turn one off before choosing the other.
  const isPlanApplied = useCheckout(({ paymentPlanState }) => paymentPlanState.applyPaymentPlan)

  // The skeleton stands only while the read has neither succeeded nor failed, so a failed read
  // doesn't look like one that goes on forever.
  return (
    <PlanSwitch
      text={t('host.checkout.tuition.toggle.label')}
      isOn={isTuitionActive}
      isDisabled={isOnlyWay || isPlanApplied}
      onChange={selectIsTuitionActive}
    >
      {tuitionData && <TuitionInfo tuition={tuitionData} />}
      {!tuitionRead.isKnown && !tuitionRead.isFailed && <Skeleton height={155} borderRadius={RADIUS_PX.xl} />}
    </PlanSwitch>
  )
}

/**
 * Mounted only while the switch is on, since PlanSwitch drops its children otherwise.
 */
function TuitionInfo({ tuition }: { tuition: TuitionInstallments }) {
  const { t } = useTranslation()
  const { formatHostCurrencyValue } = useHostCurrencyFormat()
  const { installments, registrationFeeInCurrency } = tuition

  // Each installment becomes a 'fixed_date' entry, with scheduledAt made into a Date. No dueNow is
  // passed, so the timeline highlights nothing and three installments give just three sections. A
  // registration fee of null leaves its row out, whereas a fee of 0 still gets one.
  return (
    <VStack gap={SPACES[12]}>
      <Text variant="footnote">
        {t('host.checkout.tuition.priceSplit.text', {
          amount: formatHostCurrencyValue(tuition.totalTuitionPriceInCurrency),
          count: installments.length,
        })}
      </Text>
      <PaymentsTimeline
        installments={installments.map(({ scheduledAt, priceInCurrency }) => ({
          schedule: { type: 'fixed_date', date: new Date(scheduledAt) },
          amount: priceInCurrency,
        }))}
      />
      <VStack>
        <SummaryRow
          label={t('host.checkout.tuition.totalLedger.label')}
          value={formatHostCurrencyValue(tuition.totalNewNetTuitionLedgerInCurrency)}
        />
        <Text variant="caption3" color={COLORS.secondary[500]}>
          {t('host.checkout.tuition.totalLedger.suffix')}
        </Text>
      </VStack>
      {registrationFeeInCurrency !== null && (
        <SummaryRow
          label={t('host.checkout.tuition.registrationFee.label')}
          value={formatHostCurrencyValue(registrationFeeInCurrency)}
        />
      )}
    </VStack>
  )
}
