/*
 * Turns the confirmed booking into input for a calendar event. A session is read from the cart
 * alone, while an appointment takes its name and venue from the cart and its time, place and notes
 * from the screen's params. An earlier purchase and other kinds of entity give undefined.
 */
import { useTranslation } from 'react-i18next'

import { EntityType } from '@/api/enumerations/entities'
import { RANDOMLY_SELECTED_VENUE_OR_STAFF_ID } from '@/api/enumerations/wire'
import type { CalendarEventInput } from '@/bookings/calendar/toCalendarEvent'
import { useCheckout } from '@/checkout/core/useCheckout'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'

const LINE_START = `\n${' '.repeat(36)}`

/** The booking as a calendar takes it; nothing for what has no date. */
export const useBookedEvent = (): CalendarEventInput | undefined => {
  const { t } = useTranslation()
  const params = useScreenParams(Screens.HOST_CHECKOUT_CONFIRMATION)
  const entity = useCheckout(({ cart }) => cart.entity)

  // A password without a link gives an empty note, and so does a link without a password.
  const getPasswordNote = (link?: string | null, password?: string | null) =>
    link && password ? t('Zoom link password {{password}}', { password }) : ''

  // The checkout may sell something else.
  if (params?.earlierPurchase) return undefined
  switch (entity?.type) {
    case EntityType.SESSION: {
      const { sessionName, durationMinutes, startsAt, location, zoomLink, password } = entity.data
      return {
        name: sessionName,
        durationInMinutes: durationMinutes,
        startsAt,
        location: location || zoomLink || undefined,
        eventNotes: getPasswordNote(zoomLink, password),
      }
    }
    case EntityType.APPOINTMENT: {
      const { selectedService, selectedVenue } = entity.data
      const {
        startsAt,
        durationInMinutes,
        location,
        zoomLink,
        zoomPassword,
        additionalNote = '',
      } = params ?? {}
      // The id that stands for a random pick is no real venue, so its location is left out and the
      // Zoom link can take its place.
      const venue = selectedVenue?.id === RANDOMLY_SELECTED_VENUE_OR_STAFF_ID ? undefined : selectedVenue
      // The fallbacks use ||, so an empty location counts as none. The notes are joined from three
      // parts, the last one empty: they end with a line start even when there is neither a note
      // nor a password.
      return {
        name: selectedService.name,
        startsAt,
        durationInMinutes,
        location: location || venue?.location.location || zoomLink,
        eventNotes: [additionalNote, getPasswordNote(zoomLink, zoomPassword), ''].join(LINE_START),
      }
    }
    default:
      return undefined
  }
}
