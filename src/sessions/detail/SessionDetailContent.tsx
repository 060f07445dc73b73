/*
 * Lays out the session's page from the values that the context provider has worked out. Sections
 * that depend on the member's standing follow the flags of getVisibleSections, while others depend
 * on whether the record holds their data. Some sections get their data as props, and others, such
 * as the stream info, read the context themselves and may render nothing. The button at the bottom
 * is worked out apart from the sections.
 */
import { useAuth } from '@/api/auth/AuthContext'
import { TagTypes } from '@/api/enumerations/entities'
import { useAppEnvironmentParams } from '@/api/environments/AppEnvironmentContext'
import { BaseDetailView } from '@/components/detail/BaseDetailView'
import { DetailDescriptionSection } from '@/components/detail/DetailDescriptionSection'
import { DetailTitleSection } from '@/components/detail/DetailTitleSection'
import { HostedBySection } from '@/components/detail/HostedBySection'
import { OnlineInfoSection } from '@/components/detail/OnlineInfoSection'
import { TagsSection } from '@/components/detail/TagsSection'
import { isHiddenForTestAccount } from '@/customizations/hostSwitches'
import { TeachersSection } from '@/host/teachers/TeachersSection'
import { useHostTranslation } from '@/host/wording/useHostTranslation'
import { BookingDetailCancelButton } from '@/bookings/cancellation/BookingDetailCancelButton'
import { BookingDetailReviewSection } from '@/bookings/review/BookingDetailReviewSection'
import { Separator } from '@ui/cards/Separator'

import { AddToCalendarSection } from './facts/AddToCalendarSection'
import { getStreamInfo } from './facts/getStreamInfo'
import { SessionDetailMap } from './facts/SessionDetailMap'
import { SessionPropertiesSection } from './facts/SessionPropertiesSection'
import { getCancellableAccounts } from './getBookedAccounts'
import { getSessionDescriptor } from './getSessionDescriptor'
import { getVisibleSections } from './getVisibleSections'
import { SessionDetailFeaturedMembershipsSection } from './memberships/SessionDetailFeaturedMembershipsSection'
import { BookableMemberSection } from './people/BookableMemberSection'
import { RelatedWorkoutSection } from './people/RelatedWorkoutSection'
import { SessionSpotSection } from './people/SessionSpotSection'
import { CourseScheduleSection, SemesterScheduleSection } from './facts/ScheduleSections'
import { useSessionDetail } from './SessionDetailContext'
import { SessionDetailCTA } from './SessionDetailCTA'
import { useSessionCallToAction } from './useSessionCallToAction'

/**
 * SessionDetail requests the first tags with this same list, which TagsSection gets below. Sharing
 * it keeps the early request and the section in step.
 */
export const SESSION_TAGS = [TagTypes.SESSION]

/**
 * It has to stand inside SessionDetailContextProvider, since useSessionDetail throws without one.
 */
export function SessionDetailContent() {
  const { t } = useHostTranslation()
  const { webUrl } = useAppEnvironmentParams()
  const detail = useSessionDetail()
  const { basicSession: session, bookedForMembers, waitlistMembers } = detail
  // The flags are worked out once from the whole context, because the review and cancel flags are
  // each needed twice: for their own section and for the separator above them, which would
  // otherwise stand alone at the end of the page.
  const visible = getVisibleSections(detail)
  // It may come back empty, and then the page has no button at the bottom.
  const callToAction = useSessionCallToAction()

  // The image and its aspect ratio both hang on topImage1: with it the ratio is 2, without it
  // topImage2 is shown at 1. An empty topImage1 counts as missing in both places, so the two can't
  // drift apart. Session 42 is shared as the web address followed by /s/42. A missing number of
  // bookings goes to the workout section as 0. The cancel button has two separate conditions: one
  // flag decides whether it shows, and isCancellable whether it can be pressed.
  return (
    <BaseDetailView
      heroImageUrl={session.topImage1 || session.topImage2}
      heroImageAspectRatio={session.topImage1 ? 2 : 1}
      shareInfo={{ content: { title: session.sessionName, url: `${webUrl}/s/${session.id}` } }}
      cta={callToAction && <SessionDetailCTA {...callToAction} />}
    >
      <DetailTitleSection
        title={session.sessionName}
        descriptorText={getSessionDescriptor(session, !!detail.hybridOnlineSessionId, t)}
      />
      <SessionPropertiesSection />
      <SessionDetailMap locationInfo={session.locationInfo} />
      {visible.isAddToCalendarVisible && <AddToCalendarSection />}
      <SessionStreamInfo />
      {visible.isSpotSectionVisible && <SessionSpotSection />}
      {bookedForMembers.length > 0 && (
        <BookableMemberSection title={t('Booked for')} bookableMembers={bookedForMembers} />
      )}
      {waitlistMembers.length > 0 && (
        <BookableMemberSection title={t('Waitlist')} bookableMembers={waitlistMembers} />
      )}
      <TeachersSection teachers={session.teachers} />
      <HostedBySection hostName={session.host.name} hostImage={session.host.profileImage} />
      {session.workout && (
        <RelatedWorkoutSection
          sessionId={session.id}
          numberOfBookings={session.numberOfBookings ?? 0}
          workout={session.workout}
        />
      )}
      {session.semester && <SemesterScheduleSection occurrences={session.semester.occurrences} />}
      {session.courseClasses.length > 0 && <CourseScheduleSection courseClasses={session.courseClasses} />}
      {!!session.level && <DetailDescriptionSection description={session.level} />}
      {visible.isFeaturedMembershipsSectionVisible && <SessionDetailFeaturedMembershipsSection />}
      <TagsSection hostId={session.host.id} sessionId={session.id} types={SESSION_TAGS} />
      {(visible.isReviewSectionVisible || visible.isCancelButtonVisible) && <Separator />}
      {visible.isReviewSectionVisible && (
        <BookingDetailReviewSection
          existingReview={detail.existingReview}
          isLoading={detail.isFetchingReviewData}
        />
      )}
      {visible.isCancelButtonVisible && (
        <BookingDetailCancelButton
          isDisabled={!detail.isCancellable}
          sessionId={session.id}
          startsAt={session.startsAt}
          cancellableMembers={getCancellableAccounts(detail)}
        />
      )}
    </BaseDetailView>
  )
}

/** Only for those who are booked to take part online. */
function SessionStreamInfo() {
  // The hooks run before the early return, as their order must be the same in each render.
  const { user } = useAuth()
  const { basicSession, bookedForMembers } = useSessionDetail()
  const { zoomLink, password } = getStreamInfo(basicSession)
  // One account is enough, but it needs both a booking id and the online flag. An online account
  // without a booking id doesn't count, and an empty list gives false.
  const isBookedOnline = bookedForMembers.some(
    ({ sessionBookingId, isOnlineSession }) => sessionBookingId && isOnlineSession,
  )

  // The link and password appear only if the session has a link, someone is booked online and the
  // account isn't one for which they are hidden. With a link but only in-person bookings, nothing
  // is shown.
  if (!zoomLink || !isBookedOnline || isHiddenForTestAccount(user.email)) return null
  return <OnlineInfoSection zoomLink={zoomLink} password={password} />
}
