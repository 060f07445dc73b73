/*
 * Lets the buyer choose between sending the gift card now and on a later day. The choice has no
 * state of its own: scheduleAt in the cart is undefined for now and a date for later, and both the
 * tabs and the date select are drawn from it.
 */
import dayjs, { type Dayjs } from 'dayjs'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'

import { useCheckout } from '@/checkout/core/useCheckout'
import { useHostContext } from '@/host/context/HostContext'
import { formatTimezone } from '@/host/timeZone/formatTimezone'
import { DateMonthSelect } from '@ui/dates/DateMonthSelect'
import { FormLabel } from '@ui/inputs/FormLabel'
import { VStack } from '@ui/primitives/Stack'
import { OptionTabs } from '@ui/selects/OptionTabs'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

/**
 * The text below the date says '9am' in words, so a change here needs a change there and in its
 * translations.
 */
const DELIVERY_HOUR = 9

/**
 * Going to the start of the day first clears minutes and seconds, so two picks of the same day
 * give the same moment.
 */
const toDeliveryTime = (day: Dayjs) => day.startOf('day').hour(DELIVERY_HOUR).toDate()

/** At once, or in the morning of a later day. */
export function GiftCardDelivery() {
  const { t } = useTranslation()
  const { defaultTimezone } = useHostContext()
  const scheduleAt = useCheckout(({ cart }) => cart.giftCard?.scheduleAt)
  const setGiftCardValues = useCheckout(checkout => checkout.setGiftCardValues)
  // Worked out once per mount, so the earliest day on offer doesn't move between renders.
  const [tomorrow] = useState(() => dayjs().add(1, 'day').startOf('day'))
  // No day clears the schedule, which is how the 'now' tab works. The 'schedule' tab starts from
  // tomorrow.
  const schedule = (day?: Dayjs) => setGiftCardValues({ scheduleAt: day && toDeliveryTime(day) })

  return (
    <VStack gap={SPACES[12]}>
      <FormLabel>{t('Send gift card')}</FormLabel>
      <OptionTabs
        equalWidths
        withShadow
        options={[
          { value: 'now', label: t('Now') },
          { value: 'schedule', label: t('Schedule', { context: 'delivery' }) },
        ]}
        selectedOptionValue={scheduleAt ? 'schedule' : 'now'}
        onPress={time => schedule(time === 'schedule' ? tomorrow : undefined)}
      />
      {scheduleAt && (
        <>
          <DateMonthSelect
            startDate={tomorrow}
            value={dayjs(scheduleAt)}
            onChange={day => day && schedule(day)}
          />
          <Text variant="caption1" color={COLORS.secondary[500]}>
            {t('Gift card will be delivered at 9am {{timezone}}', {
              timezone: formatTimezone({ timezone: defaultTimezone, referenceDate: scheduleAt, short: true }),
            })}
          </Text>
        </>
      )}
    </VStack>
  )
}
