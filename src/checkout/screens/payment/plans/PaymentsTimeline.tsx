/*
 * Draws a vertical marker next to a list of payments, starting with the one due now if there is
 * one. Payment plans and tuitions share it: both hand over installments in the order in which they
 * are to appear, as nothing is sorted here.
 */
import dayjs from 'dayjs'
import { useTranslation } from 'react-i18next'

import { DATE_FORMAT } from '@/api/core/dateFormats'
import { useHostCurrencyFormat } from '@/host/currency/useHostCurrencyFormat'
import { VerticalDurationMarker } from '@ui/notes/VerticalDurationMarker'
import { HStack, VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import type { PlanTimeline, TimelineInstallment } from './planTimeline'

/** What is paid when, from top to bottom. */
export function PaymentsTimeline({ dueNow, installments }: PlanTimeline) {
  const { t } = useTranslation()
  const { formatHostCurrencyValue } = useHostCurrencyFormat()
  // Tests for undefined and not for zero: getPlanTimeline already turns a first payment of 0 into
  // undefined, and a tuition passes no dueNow at all.
  const isSomethingDueNow = dueNow !== undefined

  // A schedule holds either a date or a number of days after the purchase, and its type tells
  // which. The number goes in as count, by which i18next picks singular or plural.
  const describe = ({ schedule, amount }: TimelineInstallment) => {
    const amountInCurrency = formatHostCurrencyValue(amount)
    return schedule.type === 'fixed_date'
      ? t('{{amountInCurrency}} due on {{date}}', {
          amountInCurrency,
          date: dayjs(schedule.date).format(DATE_FORMAT),
        })
      : t('{{amountInCurrency}} due in {{count}} days', {
          amountInCurrency,
          count: schedule.daysAfterPurchase,
        })
  }

  // The marker needs as many sections as there are lines of text: three installments and a payment
  // due now make four. Installments turn gray only below a payment due now; otherwise they keep
  // the default color.
  return (
    <HStack gap={SPACES[8]}>
      <VerticalDurationMarker
        sections={installments.length + (isSomethingDueNow ? 1 : 0)}
        highlightFirstElement={isSomethingDueNow}
      />
      <VStack gap={SPACES[8]} flexShrink={1}>
        {isSomethingDueNow && (
          <Text variant="caption1">
            {t('{{amountInCurrency}} due now', { amountInCurrency: formatHostCurrencyValue(dueNow) })}
          </Text>
        )}
        {installments.map((installment, place) => (
          <Text key={place} variant="caption1" color={isSomethingDueNow ? COLORS.secondary[500] : undefined}>
            {describe(installment)}
          </Text>
        ))}
      </VStack>
    </HStack>
  )
}
