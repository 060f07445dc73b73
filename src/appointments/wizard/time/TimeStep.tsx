/*
 * Lets the member pick a day and then one of the times offered on it. The day shown is derived
 * from the wizard's state and the present day, and the times are loaded for that day and filtered
 * by the host's waitlist setting. Both choices go back as changes through the context, so this
 * component holds none of them itself. Depending on useTimeStaffChoice, each time also gets a
 * button for its staff.
 */
import dayjs from 'dayjs'
import { useTranslation } from 'react-i18next'

import { useNowByDay } from '@/bookings/calendar/useNowByDay'
import { HostTimezoneSelector } from '@/host/timeZone/HostTimezoneSelector'
import { DateMonthSelect } from '@ui/dates/DateMonthSelect'
import { VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { wouldJoin } from '../options/capacity'
import { StepTitle } from '../options/StepTitle'
import { WizardOptions } from '../options/WizardOptions'
import { useAppointmentWizard } from '../state/AppointmentWizardContext'
import { useOfferedTimes } from '../state/stepReads'
import { chooseDay, chooseTime } from '../state/wizardChanges'
import { isTimeOffered } from './timeRules'
import { TimeOption } from './TimeOption'
import { useTimeStaffChoice } from './useTimeStaffChoice'

/** When: a day, and one of its free times. */
export function TimeStep() {
  const { t } = useTranslation()
  const { wizard, host, change, areSpotsLeftShown } = useAppointmentWizard()
  const { isStaffShown, chooseStaffAt } = useTimeStaffChoice()
  const today = useNowByDay()

  // A day that was chosen yesterday may be over.
  const day = wizard.day && !today.isAfter(wizard.day, 'day') ? wizard.day : today.toDate()
  // A 0 on the board falls through to the host's setting just as a missing value does, and a 0
  // there ends as undefined, so the calendar is never given 0 days.
  const daysShownInAdvance =
    wizard.board?.daysShownInAdvance || host.settings?.boardDefaultDaysShownInAdvance || undefined

  // Asks for the day worked out above, not for wizard.day, so that a day that is over isn't
  // queried.
  const { data, isFetching, isError, refetch } = useOfferedTimes(wizard, host, day)
  // The times come in nested lists and are flattened into one before the filter. Emptiness and the
  // footnote go by this filtered list, not by what was loaded.
  const offered = (data ?? []).flat().filter(time => isTimeOffered(time, host.isWaitlistOn))

  // Pressing the day already shown sends no change. The chosen time is recognised by its value
  // rather than as an object, so it stays marked when the times are loaded anew. The footnote
  // explains the asterisks, and appears only if places aren't shown and at least one offered time
  // would mean joining others.
  return (
    <VStack gap={SPACES[16]}>
      <StepTitle>{t('Select date and time')}</StepTitle>
      <HostTimezoneSelector />
      <DateMonthSelect
        startDate={today}
        value={dayjs(day)}
        daysShownInAdvance={daysShownInAdvance}
        onChange={date => date && !date.isSame(day, 'day') && change(chooseDay(date.toDate()))}
      />
      <WizardOptions
        isLoading={isFetching}
        onRetry={isError ? refetch : undefined}
        isEmpty={offered.length === 0}
        emptyText={t('No available time spot.')}
      >
        {offered.map(time => (
          <TimeOption
            key={time.value}
            time={time}
            day={day}
            isChosen={time.value === wizard.time?.value}
            arePlacesShown={areSpotsLeftShown}
            service={wizard.service}
            onPress={() => change(chooseTime(time))}
            onShowStaff={isStaffShown ? () => void chooseStaffAt(time) : undefined}
          />
        ))}
      </WizardOptions>
      {!areSpotsLeftShown && offered.some(wouldJoin) && (
        <Text variant="footnote" color={COLORS.blacks[100]}>
          {t('* Times with an asterisk may have other customers booked into the appointment already')}
        </Text>
      )}
    </VStack>
  )
}
