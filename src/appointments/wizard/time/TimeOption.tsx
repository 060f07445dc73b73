/*
 * Shows one offered time as an option to press, with its clock time, sometimes a date, and notes
 * on places left or the waitlist. The texts are worked out by getTimeTexts and the places by
 * getPlacesLeft, both from the time record and the service; the component keeps no state. Choosing
 * and showing staff are left to the caller's callbacks.
 */
import { useTranslation } from 'react-i18next'

import type { AppointmentAvailableTime, AppointmentService } from '@/api/records/appointments'
import { isTimeWaitlistOnly } from '@/bookings/appointmentChoice/appointmentRules'
import { useHostContext } from '@/host/context/HostContext'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { VStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { SPACES } from '@ui/theme/spaces'

import { getPlacesLeft, wouldJoin } from '../options/capacity'
import { OptionNotes } from '../options/OptionNotes'
import { WizardOption } from '../options/WizardOption'
import { getTimeTexts } from './timeRules'

interface TimeOptionProps {
  time: AppointmentAvailableTime
  /** The chosen one. */
  day: Date
  isChosen: boolean
  /**
   * When off, no places are worked out, and an asterisk marks a time at which the member would
   * join others.
   */
  arePlacesShown: boolean
  /**
   * May be missing; the length then counts as 0 minutes and the capacity is passed on as
   * undefined.
   */
  service?: AppointmentService
  onPress: () => void
  /** With it the row has a button that tells who has time. */
  onShowStaff?: () => void
}

export function TimeOption({
  time,
  day,
  isChosen,
  arePlacesShown,
  service,
  onPress,
  onShowStaff,
}: TimeOptionProps) {
  const { t } = useTranslation()
  const { timezone } = useHostContext()
  // Used twice: it makes the time count as unavailable when places are worked out, and it is
  // handed to the notes. A placesLeft of 0 can mean that none are left or that they aren't to be
  // shown.
  const isWaitlistOnly = isTimeWaitlistOnly(time)
  const placesLeft = arePlacesShown
    ? getPlacesLeft({
        occupiedByExistingReservations: time.occupiedByExistingReservations,
        isUnavailable: isWaitlistOnly,
        serviceCapacity: service?.maxAttendeeCapacity,
      })
    : 0
  // Add-ons come on top, and only the checkout tells how long it all takes.
  const minutes = service?.minDurationInMinutes ?? 0
  // The zone comes from the host context, so the clock time doesn't depend on where the device is.
  const texts = getTimeTexts({ startsAt: time.value, minutes, timezone, day })

  // The asterisk needs both conditions: with 3 places left the time stays unmarked even if the
  // member would join others, while with 0 it is marked. The side button is undefined without
  // onShowStaff, and the date line is left out if getTimeTexts gives no date.
  return (
    <WizardOption
      isChosen={isChosen}
      onPress={onPress}
      sideButton={
        onShowStaff && {
          icon: PlavernIcon.TeacherCoachOutline_20,
          label: t('Who is available at {{time}}', { time: texts.time }),
          onPress: onShowStaff,
        }
      }
    >
      {color => (
        <>
          <VStack gap={SPACES[2]} flexShrink={1}>
            <Text variant="callout" color={color}>
              {texts.time + (wouldJoin(time) && placesLeft <= 0 ? '*' : '')}
            </Text>
            {texts.date && (
              <Text variant="footnote" color={color} style={styles.date}>
                {texts.date}
              </Text>
            )}
          </VStack>
          <OptionNotes color={color} placesLeft={placesLeft} isWaitlistOnly={isWaitlistOnly} />
        </>
      )}
    </WizardOption>
  )
}

const styles = createStyles({ date: { opacity: 0.7 } })
