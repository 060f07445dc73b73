/*
 * Chooses the request that finds the member's memberships able to pay for a given kind of thing,
 * along with the key its answer is cached under. Nothing is fetched here: the caller gets a key
 * and a fetcher to run, or undefined where there is nothing to ask. Sessions and appointments are
 * asked for by their own id, the other kinds by host.
 */
import dayjs from 'dayjs'

import { API_DATE_FORMAT } from '@/api/core/dateFormats'
import type { Fetcher } from '@/api/core/request'
import { EntityType } from '@/api/enumerations/entities'
import {
  getAppointmentCompatibleBoughtMemberships,
  getCollectionVideosCompatibleBoughtMemberships,
  getMembershipCompatibleBoughtMemberships,
  getProductCompatibleBoughtMemberships,
  getSessionCompatibleBoughtMemberships,
} from '@/api/operations/boughtMemberships'
import type { PlavernQueryKey } from '@/api/queries/queryKey'
import {
  QUERY_MEMBER_BOUGHT_MEMBERSHIPS_APPOINTMENT_COMPATIBLE,
  QUERY_MEMBER_BOUGHT_MEMBERSHIPS_COLLECTION_VIDEO_COMPATIBLE,
  QUERY_MEMBER_BOUGHT_MEMBERSHIPS_MEMBERSHIP_COMPATIBLE,
  QUERY_MEMBER_BOUGHT_MEMBERSHIPS_PRODUCT_COMPATIBLE,
  QUERY_MEMBER_BOUGHT_MEMBERSHIPS_SESSION_COMPATIBLE,
} from '@/api/queries/queryKeys'
import type { AppointmentAttendee } from '@/api/records/appointmentBookings'
import type { CompatibleBoughtMembership, EntityIdVariable } from '@/api/records/payments'
import { isAppointmentWaitlistJoin } from '@/bookings/appointmentChoice/appointmentRules'
import type { AppointmentSelection } from '@/bookings/appointmentChoice/appointmentSelection'

export type CompatibilityArgs = {
  entityType: EntityType
  ids: EntityIdVariable
  appointment?: AppointmentSelection
  hostId: number
  buyForMemberId?: number
  /** Who comes to an appointment. */
  attendees: AppointmentAttendee[]
}

/**
 * Key and fetcher belong together: whatever changes the answer has to be in the key, or an answer
 * for other arguments would be reused.
 */
type CompatibilityRead = { key: PlavernQueryKey; fetcher: Fetcher<CompatibleBoughtMembership[]> }

/** Which of the member's memberships can pay for this; nothing where none can. */
export const getCompatibilityRead = ({
  entityType,
  ids: { sessionId, appointmentServiceId },
  appointment,
  hostId,
  buyForMemberId,
  attendees,
}: CompatibilityArgs): CompatibilityRead | undefined => {
  switch (entityType) {
    case EntityType.SESSION: {
      // The id can still be unknown, and then there is nothing to ask yet.
      if (sessionId === undefined) return undefined
      // Always asks for one ticket, however many are bought. Key and request share this object.
      const query = { sessionId, tickets: 1, buyForMemberId }
      return {
        key: [QUERY_MEMBER_BOUGHT_MEMBERSHIPS_SESSION_COMPATIBLE, query],
        fetcher: getSessionCompatibleBoughtMemberships(query),
      }
    }
    case EntityType.APPOINTMENT: {
      // Three cases end without a read: no appointment, no service id, or an appointment that only
      // joins the waitlist.
      if (!appointment || appointmentServiceId === undefined || isAppointmentWaitlistJoin(appointment)) {
        return undefined
      }
      // The key takes the chosen time as it is, while the request gets it in API_DATE_FORMAT. Two
      // times that format alike are thus still cached apart. The attendees are in the key as well,
      // so adding a guest or an add-on asks again.
      const date = appointment.selectedTime.value
      return {
        key: [
          QUERY_MEMBER_BOUGHT_MEMBERSHIPS_APPOINTMENT_COMPATIBLE,
          { serviceId: appointmentServiceId, date, buyForMemberId, attendees },
        ],
        fetcher: getAppointmentCompatibleBoughtMemberships({
          appointmentServiceId,
          appointmentDate: dayjs(date).format(API_DATE_FORMAT),
          buyForMemberId,
          attendees,
        }),
      }
    }
    // Asked by host and person, without the id of the membership being bought, so one answer
    // serves all memberships of that host.
    case EntityType.MEMBERSHIP:
      return {
        key: [QUERY_MEMBER_BOUGHT_MEMBERSHIPS_MEMBERSHIP_COMPATIBLE, { hostId, buyForMemberId }],
        fetcher: getMembershipCompatibleBoughtMemberships({ hostId, buyForMemberId }),
      }
    // The video's id isn't sent either; the answer holds for the host's videos as a whole.
    case EntityType.ONDEMAND_VIDEO:
      return {
        key: [QUERY_MEMBER_BOUGHT_MEMBERSHIPS_COLLECTION_VIDEO_COMPATIBLE, { hostId, buyForMemberId }],
        fetcher: getCollectionVideosCompatibleBoughtMemberships({ hostId, buyForMemberId }),
      }
    // Takes the host alone: buyForMemberId has no effect here, so switching to another account
    // keeps the same answer.
    case EntityType.PRODUCT:
      return {
        key: [QUERY_MEMBER_BOUGHT_MEMBERSHIPS_PRODUCT_COMPATIBLE, { hostId }],
        fetcher: getProductCompatibleBoughtMemberships({ hostId }),
      }
    // Courses and gift cards, among others, end up here, so no membership is looked up for them.
    default:
      return undefined
  }
}
