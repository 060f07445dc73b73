/*
 * Works out what the checkout sells and, for a membership, which session is booked along with it.
 * In useCheckoutItem the order of the steps matters: the venue feeds the ids, the ids give the
 * session whose tiers are read, and the selected tier goes into the read of the record. Choices
 * made on the way go back through change. useAutoBookEntity is independent of this and joins a
 * handed-over session with a fresh record of it.
 */
import { useAuth } from '@/api/auth/AuthContext'
import { AttendanceOptions, EntityType } from '@/api/enumerations/entities'
import { getMemberSession } from '@/api/operations/sessions'
import { QUERY_MEMBER_SESSION_FULL } from '@/api/queries/queryKeys'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import type { AppointmentSelection } from '@/bookings/appointmentChoice/appointmentSelection'
import { useAppointmentVenue } from '@/bookings/appointmentChoice/useAppointmentVenue'
import type { AutoBookEntity, CheckoutEntity } from '@/checkout/core/cart/cartTypes'
import type { ChangeChoices, CheckoutChoices } from '@/checkout/core/cart/checkoutChoices'
import type { CheckoutStart } from '@/checkout/core/checkoutParams'
import { getBasePrice } from '@/checkout/core/price/basePrice'
import { OfferStatus } from '@/checkout/core/price/offer'
import { toRequiredRead } from '@/checkout/core/requiredRead'
import { useHostContext } from '@/host/context/HostContext'
import { useMemberHosts } from '@/host/memberHosts/MemberHostsContext'

import { getAutoBookSession } from './autoBookEntity'
import { kinds } from './kinds'
import { isSessionWaitlistJoin } from './session'
import { useEntityRead } from './useEntityRead'
import { useSessionTiers } from './useSessionTiers'

type ItemArgs = {
  params: CheckoutStart
  choices: CheckoutChoices
  change: ChangeChoices
  appointment?: AppointmentSelection
}

/**
 * What is bought. Its record takes a while; its ids are there from the start, and whatever needs no more than these
 * is asked for at the same time.
 */
export const useCheckoutItem = ({ params, choices, change, appointment }: ItemArgs) => {
  const { entityType, hybridOnlineSessionId } = params
  const { hostId, timezone } = useHostContext()
  const { memberChildrenIds: childMemberIds } = useMemberHosts()
  const { user } = useAuth()

  // Online attendance counts only if the hybrid session has an online twin. From here on its id
  // replaces the one from params, so ids, tiers and record all belong to the same session.
  const isOnline =
    choices.attendanceOption === AttendanceOptions.ONLINE && hybridOnlineSessionId !== undefined
  const id = isOnline ? hybridOnlineSessionId : params.id
  const venue = useAppointmentVenue(appointment, choices.appointmentServiceAddons)
  // Works before any record is in. For an appointment with an open place, randomVenueId is
  // undefined until the pick arrives, and the ids are built again then.
  const entityIdVariable = kinds[entityType].getIds({
    id,
    variantId: choices.productVariant?.id,
    appointment,
    randomVenueId: venue.randomVenueId,
  })

  // For anything but a session sessionId is undefined, which leaves the tiers empty and no tier
  // selected.
  const sessionTiersState = useSessionTiers({
    sessionId: entityIdVariable.sessionId,
    chosenId: choices.sessionTierId,
    onChoose: sessionTierId => change({ sessionTierId }),
  })
  // Taken from the loaded tiers, not from the choice: a chosen id that isn't among them never
  // reaches the record's read.
  const tierId = sessionTiersState.selectedSessionTier?.id
  // The member's own account is sent as undefined; only another account, such as a child's, goes
  // along as buyForMemberId.
  const readArgs = {
    type: entityType,
    hostId,
    timezone,
    childMemberIds,
    buyForMemberId: choices.accountId === user.memberId ? undefined : choices.accountId,
  }
  const { entity: record, ...read } = useEntityRead({ ...readArgs, id, tierId })
  // The same session without its tier, for comparing prices. It is read only while a tier is
  // selected; else the id is undefined and the read is off. A tier at 30 on a session at 25 makes
  // isOwnPrice false, a tier at 25 leaves it true.
  const { entity: withoutTier } = useEntityRead({ ...readArgs, id: tierId === undefined ? undefined : id })
  // An appointment comes from the member's selection and a gift card has an empty record, so both
  // are there at once. Everything else is undefined until its record has loaded.
  const getEntity = (): CheckoutEntity | undefined => {
    if (appointment) return { type: EntityType.APPOINTMENT, data: appointment }
    return entityType === EntityType.GIFT_CARD ? { type: entityType, data: {} } : record
  }

  return {
    entity: getEntity(),
    /** Not that of a tier which costs something else. */
    isOwnPrice: tierId === undefined || getListedPrice(record) === getListedPrice(withoutTier),
    entityIdVariable,
    read,
    venue,
    sessionTiersState,
  }
}

/**
 * The fixed price with the offer state set to none, so that a running offer can't make two equal
 * prices look different.
 */
const getListedPrice = (entity?: CheckoutEntity) =>
  getBasePrice({ entity, offerState: { offerStatus: OfferStatus.NONE } }).fixedPrice

/** What a membership books right after its purchase. */
export const useAutoBookEntity = ({ autoBookEntity: handedOver, autoBookSessionId }: CheckoutStart) => {
  const { timezone } = useHostContext()
  const handedSession = handedOver?.type === EntityType.SESSION ? handedOver.data : undefined
  // The id from params goes first, then that of the handed-over session. 0 stands for neither and
  // keeps the read below switched off.
  const sessionId = autoBookSessionId ?? handedSession?.id ?? 0
  const session = usePlavernQuery(
    [QUERY_MEMBER_SESSION_FULL, sessionId, { timezone }],
    getMemberSession({ sessionId, timezone }),
    { enabled: sessionId > 0 },
  )

  const getEntity = (): AutoBookEntity | undefined => {
    // Until the fresh record is in, or if it never comes, what was handed over stands, which may
    // be nothing.
    if (!session.data) return handedOver
    if (!handedSession) return getAutoBookSession(session.data)
    // At the price that was shown, but it may have filled up since.
    const isWaitlistJoin = isSessionWaitlistJoin(session.data)
    // The handed-over fields are kept and only isWaitlistJoin is set from the fresh record.
    return { type: EntityType.SESSION, data: { ...handedSession, isWaitlistJoin } }
  }
  // The read is marked as required only when a session id came in params. A handed-over session
  // can be shown without it. A sessionId of 0 leaves as undefined.
  return {
    autoBookEntity: getEntity(),
    bookedSessionId: sessionId || undefined,
    autoBookRead: toRequiredRead(session, Boolean(autoBookSessionId)),
  }
}
