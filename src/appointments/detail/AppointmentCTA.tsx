/*
 * Picks one of three buttons for an appointment: add it to the calendar while it isn't past, retry
 * a failed review lookup, or write or edit a review. The review state comes from the parent's
 * useBookingReview, so the button and the review section of the page agree.
 */
import { useTranslation } from 'react-i18next'

import type { AppointmentReservation } from '@/api/records/appointments'
import { useAddToCalendar } from '@/bookings/calendar/useAddToCalendar'
import type { useBookingReview } from '@/bookings/review/useBookingReview'
import { Sheets } from '@/navigation/sheets'
import { showSheet } from '@/navigation/showSheet'
import { Button } from '@ui/buttons/Button'
import { PlavernIcon } from '@ui/icons/PlavernIcon'

/**
 * Built from the hook's return type, so the parent can spread the hook's result straight into the
 * props.
 */
type AppointmentCTAProps = ReturnType<typeof useBookingReview> & {
  appointment: AppointmentReservation
  isPast: boolean
}

/** The button at the bottom of the appointment's page. */
export function AppointmentCTA({
  appointment,
  isPast,
  existingReview,
  isFetchingReviewData,
  retryReview,
}: AppointmentCTAProps) {
  const { t } = useTranslation()
  const { addEventToCalendar } = useAddToCalendar()
  const { id, name, startsAt, endsAt, location } = appointment

  // This comes first because reviews don't matter until the appointment is past. A null location
  // becomes undefined for the calendar event.
  if (!isPast) {
    return (
      <Button
        leadingIcon={PlavernIcon.AddToCalendarOutline_20}
        onPress={() => void addEventToCalendar({ name, startsAt, endsAt, location: location ?? undefined })}
      >
        {t('Add to calendar')}
      </Button>
    )
  }
  // A new review would take the place of one that could not be read.
  if (retryReview && !isFetchingReviewData) return <Button onPress={retryReview}>{t('Try again')}</Button>
  // During a fetch this button shows as loading, even if a retry is on offer, so a second press
  // doesn't start another one.
  return (
    <Button
      loading={isFetchingReviewData}
      onPress={() =>
        void showSheet(Sheets.ADD_EDIT_REVIEW, {
          payload: { appointmentReservationId: id, existingReview },
        })
      }
    >
      {existingReview ? t('Edit review') : t('Add review')}
    </Button>
  )
}
