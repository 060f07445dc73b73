/*
 * Lays out the page of one reservation and decides which sections apply. Two derived values steer
 * it: the member's own accounts among the attendees, and whether the appointment still can be
 * cancelled. The second one swaps the cancel button for the review lookup and changes the button
 * at the bottom. As it depends on the current minute, an open page can change over without new
 * data.
 */
import { useTranslation } from 'react-i18next'

import { useAuth } from '@/api/auth/AuthContext'
import type { AppointmentReservation } from '@/api/records/appointments'
import { useNowByMinute } from '@/bookings/calendar/useNowByMinute'
import { BookingDetailCancelButton } from '@/bookings/cancellation/BookingDetailCancelButton'
import { isAppointmentCancellable } from '@/bookings/cancellation/cancellability'
import { BookingDetailReviewSection } from '@/bookings/review/BookingDetailReviewSection'
import { useBookingReview } from '@/bookings/review/useBookingReview'
import { BaseDetailView } from '@/components/detail/BaseDetailView'
import { DetailDescriptionSection } from '@/components/detail/DetailDescriptionSection'
import { DetailTitleSection } from '@/components/detail/DetailTitleSection'
import { HostedBySection } from '@/components/detail/HostedBySection'
import { OnlineInfoSection } from '@/components/detail/OnlineInfoSection'
import { isHiddenForTestAccount } from '@/customizations/hostSwitches'
import { useMemberHosts } from '@/host/memberHosts/MemberHostsContext'
import { useChosenChildIds } from '@/host/memberHosts/useChosenChildIds'
import { TeachersSection } from '@/host/teachers/TeachersSection'
import { Separator } from '@ui/cards/Separator'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'

import { AppointmentCTA } from './AppointmentCTA'
import { AppointmentPropertiesSection } from './AppointmentPropertiesSection'
import { AttendeesSection } from './AttendeesSection'

/** The host's picture is square. */
export const HERO_ASPECT_RATIO = 1

export function AppointmentDetailContent({ appointment }: { appointment: AppointmentReservation }) {
  const { t } = useTranslation()
  const { email } = useAuth().user
  // Attendee ids are matched against these accounts, so an attendee who isn't one of them drops
  // out of the list and can't be cancelled from here.
  const { allMemberAccounts } = useMemberHosts()
  // With attendeeIds [7, 3, 4], an adult account 7, child accounts 3 and 4, and [3] chosen, the
  // booked members are 7 and 3, in that order.
  const childIds = useChosenChildIds()
  // In the reservation's order. Children count for whom the member looks at this host.
  const bookedMembers = appointment.attendeeIds.flatMap(attendeeId =>
    allMemberAccounts.filter(
      ({ id, isChildAccount }) => id === attendeeId && (!isChildAccount || childIds.includes(id)),
    ),
  )

  // "Past" here means no longer cancellable, so the cancel button and the calendar button go at
  // the same moment.
  const isPast = !isAppointmentCancellable({ appointment }, useNowByMinute())
  // Hooks must run on every render, so an appointment that isn't past is passed as undefined
  // instead of skipping the call.
  const review = useBookingReview(isPast ? { appointmentReservationId: appointment.id } : undefined)
  const { existingReview, isFetchingReviewData } = review
  // Undefined when nothing has been paid, which leaves the title without a badge.
  const payment = getPaymentState(appointment)

  // The attendee list needs a chosen child as well: without one, the member could be the sole
  // entry. The cancel button stays visible but disabled if no booked member was found. Links and
  // descriptions are tested with `!!` because React Native can't render a bare empty string
  // outside a text element.
  return (
    <BaseDetailView
      heroImageUrl={appointment.hostImage}
      heroImageAspectRatio={HERO_ASPECT_RATIO}
      cta={<AppointmentCTA appointment={appointment} isPast={isPast} {...review} />}
    >
      <DetailTitleSection
        title={appointment.name}
        descriptorText={t('Appointment')}
        badges={
          payment && (
            <Text variant="caption2Caps" color={payment.color}>
              {t(payment.text)}
            </Text>
          )
        }
      />
      <AppointmentPropertiesSection appointment={appointment} />
      {childIds.length > 0 && bookedMembers.length > 0 && (
        <AttendeesSection appointment={appointment} members={bookedMembers} />
      )}
      {!!appointment.zoomLink && !isHiddenForTestAccount(email) && (
        <OnlineInfoSection zoomLink={appointment.zoomLink} password={appointment.zoomPassword} />
      )}
      <TeachersSection teachers={appointment.teachers} context="appointment" />
      <HostedBySection hostName={appointment.host.name} hostImage={appointment.host.profileImage} />
      {!!appointment.description && <DetailDescriptionSection description={appointment.description} />}
      {(!isPast || isFetchingReviewData || existingReview) && <Separator />}
      <BookingDetailReviewSection existingReview={existingReview} isLoading={isFetchingReviewData} />
      {!isPast && (
        <BookingDetailCancelButton
          isDisabled={bookedMembers.length === 0}
          startsAt={appointment.startsAt}
          cancellableMembers={bookedMembers.map(member => ({
            member,
            appointmentReservationId: appointment.id,
          }))}
        />
      )}
    </BaseDetailView>
  )
}

/**
 * The texts are translation keys, which the caller passes to t.
 */
const getPaymentState = ({
  isPaid,
  isDepositPaid,
}: Pick<AppointmentReservation, 'isPaid' | 'isDepositPaid'>) => {
  // Full payment wins over the deposit, so a reservation with both flags set reads "Paid".
  if (isPaid) return { text: 'Paid', color: COLORS.success[500] }
  return isDepositPaid ? { text: 'Deposit paid', color: COLORS.warning[500] } : undefined
}
