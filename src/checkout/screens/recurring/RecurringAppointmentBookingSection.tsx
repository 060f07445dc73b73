/*
 * Offers to repeat an appointment and lets the member set the interval and the end of the series.
 * The switch writes to the checkout state, and only while it is on does SeriesForm exist. The form
 * edits a local draft and, with each change, also writes the settings derived from it to the
 * checkout. The end is either a number of occurrences or a day, and the fault found in the draft
 * is shown below whichever of the two is visible.
 */
import dayjs from 'dayjs'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'

import { EntityType } from '@/api/enumerations/entities'
import { AppointmentGroupEndModes } from '@/api/enumerations/wire'
import {
  FEWEST_OCCURRENCES,
  findSeriesFault,
  getLastSeriesDay,
  isPossibleSeriesEnd,
  SERIES_INTERVALS,
  type SeriesDraft,
  type SeriesFault,
  type SeriesLimits,
  toSeriesDraft,
  toSeriesSettings,
} from '@/checkout/core/recurring/seriesDraft'
import { useCheckout } from '@/checkout/core/useCheckout'
import { DateMonthSelect } from '@ui/dates/DateMonthSelect'
import { FormError } from '@ui/inputs/FormError'
import { TextInput } from '@ui/inputs/TextInput'
import { VStack } from '@ui/primitives/Stack'
import { OptionTabsInput } from '@ui/selects/OptionTabsInput'
import { SPACES } from '@ui/theme/spaces'

import { CheckoutSwitchRow } from '../CheckoutSwitchRow'

/** Books the same appointment again and again. */
export function RecurringAppointmentBookingSection() {
  const { t } = useTranslation()
  const entity = useCheckout(({ cart }) => cart.entity)
  const state = useCheckout(checkout => checkout.recurringAppointmentBookingState)
  // Anything but an appointment shows nothing. The return stands below the hooks, which have to
  // run in the same order on each render.
  if (entity?.type !== EntityType.APPOINTMENT) return null

  // The chosen time gives the first day of the series, cut to the start of the day, and the
  // service gives the highest number of occurrences.
  const { selectedService, selectedTime } = entity.data
  const isOn = state.isRecurringAppointmentBooking
  return (
    <VStack gap={SPACES[16]}>
      <CheckoutSwitchRow
        asHeader
        text={t('host.checkout.recurringAppointment.bookRecurringSwitch.label')}
        value={isOn}
        onValueChange={state.setRecurringAppointmentBooking}
      />
      {isOn && (
        <SeriesForm
          firstDay={dayjs(selectedTime.value).startOf('day')}
          mostOccurrences={selectedService.maxRecurringOccurrencesOnMemberBooking}
        />
      )}
    </VStack>
  )
}

const shared = { equalWidths: true, withShadow: true } as const

/**
 * Takes the limits as its props, so the whole object can be passed on to the functions that check
 * and convert the draft.
 */
function SeriesForm(limits: SeriesLimits) {
  const { t } = useTranslation()
  const { recurringAppointmentBookingSettings, setRecurringAppointmentBookingSettings } = useCheckout(
    checkout => checkout.recurringAppointmentBookingState,
  )
  // Built from the stored settings when the form appears. Turning the switch off removes the form
  // and its draft; turning it on again starts from what the checkout holds then.
  const [draft, setDraft] = useState(() => toSeriesDraft(recurringAppointmentBookingSettings))
  const change = (changes: Partial<SeriesDraft>) => {
    // Both writes below need this merged object, since draft keeps its old value until the next
    // render.
    const nextDraft = { ...draft, ...changes }
    setDraft(nextDraft)
    setRecurringAppointmentBookingSettings(toSeriesSettings(nextDraft, limits))
  }

  const { intervalInDays, mode } = draft
  // Worked out anew from the draft on each render, so it can't fall behind what is typed.
  const fault = findSeriesFault(draft, limits)
  const { mostOccurrences } = limits
  // The Record type demands a text for each SeriesFault, so a new kind of fault doesn't compile
  // until it has one.
  const faultTexts: Record<SeriesFault, string> = {
    missing: t('This field is required'),
    'no-number': t('Insert a number'),
    'too-many': t('Number must be lower than {{maxAllowedOccurrences}}', {
      maxAllowedOccurrences: mostOccurrences,
    }),
    'too-few': t('Number must be higher than {{minAllowedOccurrences}}', {
      minAllowedOccurrences: FEWEST_OCCURRENCES,
    }),
  }

  return (
    <>
      <OptionTabsInput
        label={t('Repeat every')}
        value={intervalInDays}
        // The days on which the series could end are others now.
        onChange={interval => change({ intervalInDays: interval, endsAt: undefined })}
        nativeInputProps={{
          ...shared,
          options: [
            { value: SERIES_INTERVALS.DAY, label: t('repeat-DAY') },
            { value: SERIES_INTERVALS.WEEK, label: t('repeat-WEEK') },
            { value: SERIES_INTERVALS.TWO_WEEKS, label: t('repeat-TWO_WEEKS') },
          ],
        }}
      />
      <OptionTabsInput
        label={t('Ends')}
        value={mode}
        onChange={newMode => change({ mode: newMode })}
        nativeInputProps={{
          ...shared,
          options: [
            { value: AppointmentGroupEndModes.AFTER_MAX_OCURRENCES, label: t('after_max_ocurrences') },
            { value: AppointmentGroupEndModes.WITH_DATE, label: t('end-with_date') },
          ],
        }}
      />
      {mode === AppointmentGroupEndModes.AFTER_MAX_OCURRENCES ? (
        <TextInput
          value={draft.occurrences}
          onChangeText={occurrences => change({ occurrences })}
          placeholder={
            mostOccurrences
              ? t('Insert value between {{minAllowedOccurrences}} and {{maxAllowedOccurrences}}', {
                  minAllowedOccurrences: FEWEST_OCCURRENCES,
                  maxAllowedOccurrences: mostOccurrences,
                })
              : t('Insert a number')
          }
          error={fault && faultTexts[fault]}
          nativeInputProps={{ keyboardType: 'number-pad', accessibilityLabel: t('after_max_ocurrences') }}
        />
      ) : (
        <>
          <SeriesEndSelect
            {...limits}
            intervalInDays={intervalInDays}
            value={draft.endsAt}
            onChange={endsAt => change({ endsAt })}
          />
          {fault && <FormError>{faultTexts[fault]}</FormError>}
        </>
      )}
    </>
  )
}

interface SeriesEndSelectProps extends SeriesLimits {
  intervalInDays: number
  value: SeriesDraft['endsAt']
  /**
   * Undefined clears the day. With 20 May chosen, a change to 1 June reports undefined, and the
   * member picks a day in June afterwards.
   */
  onChange: (endsAt: SeriesDraft['endsAt']) => void
}

/**
 * The rest of the props is again a SeriesLimits object, as the helpers below expect it.
 */
function SeriesEndSelect({ intervalInDays, value, onChange, ...limits }: SeriesEndSelectProps) {
  // The calendar starts and ends with whole weeks, so it can show days outside the series;
  // isDateDisabled decides which of them can be chosen.
  const firstShownDay = limits.firstDay.startOf('week')
  // May be undefined, and then the select gets no number of days. Otherwise the difference counts
  // full days after the first one shown: a series that ends within its first week gives 6.
  const lastShownDay = getLastSeriesDay(limits, intervalInDays)?.endOf('week')

  return (
    <DateMonthSelect
      startDate={firstShownDay}
      daysShownInAdvance={lastShownDay?.diff(firstShownDay, 'day')}
      value={value}
      // Another month takes the chosen day away: its first day is seldom one of the series.
      onChange={day => onChange(value && !day?.isSame(value, 'month') ? undefined : day)}
      isDateDisabled={day => !isPossibleSeriesEnd(day, limits, intervalInDays)}
    />
  )
}
