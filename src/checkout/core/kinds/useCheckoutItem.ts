import { useAuth } from '@/api/auth/AuthContext'
import { AttendanceOptions, EntityType } from '@/api/enumerations/entities'
import { getMemberSession } from '@/api/operations/sessions'
import { QUERY_MEMBER_SESSION_FULL } from '@/api/queries/queryKeys'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import type { AppointmentSelection } from '@/bookings/appointmentChoice/appointmentSelection'
import type { AutoBookEntity, CheckoutEntity } from '@/checkout/core/cart/cartTypes'
import type { ChangeChoices, CheckoutChoices } from '@/checkout/core/cart/checkoutChoices'
import type { CheckoutStart } from '@/checkout/core/checkoutParams'
import { useHostContext } from '@/host/context/HostContext'
import { useMemberHosts } from '@/host/memberHosts/MemberHostsContext'

import { getAutoBookSession } from './autoBookEntity'
import { kinds } from './kinds'
import { useAppointmentVenue } from './useAppointmentVenue'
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

  const isOnline =
    choices.attendanceOption === AttendanceOptions.ONLINE && hybridOnlineSessionId !== undefined
  const id = isOnline ? hybridOnlineSessionId : params.id
  const venue = useAppointmentVenue(appointment, choices.appointmentServiceAddons)
  const entityIdVariable = kinds[entityType].getIds({
    id,
    variantId: choices.productVariant?.id,
    appointment,
    randomVenueId: venue.randomVenueId,
  })

  const sessionTiersState = useSessionTiers({
    sessionId: entityIdVariable.sessionId,
    chosenId: choices.sessionTierId,
    onChoose: sessionTierId => change({ sessionTierId }),
  })
  const { entity: record, ...read } = useEntityRead({
    type: entityType,
    id,
    hostId,
    timezone,
    childMemberIds,
    buyForMemberId: choices.accountId === user.memberId ? undefined : choices.accountId,
    tierId: sessionTiersState.selectedSessionTier?.id,
  })
  const getEntity = (): CheckoutEntity | undefined => {
    if (appointment) return { type: EntityType.APPOINTMENT, data: appointment }
    return entityType === EntityType.GIFT_CARD ? { type: entityType, data: {} } : record
  }

  return { entity: getEntity(), entityIdVariable, read, venue, sessionTiersState }
}

/** What a membership books right after its purchase. */
export const useAutoBookEntity = ({
  autoBookEntity,
  autoBookSessionId: sessionId = 0,
}: CheckoutStart): AutoBookEntity | undefined => {
  const { timezone } = useHostContext()
  const { data: session } = usePlavernQuery(
    [QUERY_MEMBER_SESSION_FULL, sessionId, { timezone }],
    getMemberSession({ sessionId, timezone }),
    { enabled: sessionId > 0 },
  )
  return autoBookEntity ?? (sessionId > 0 && session ? getAutoBookSession(session) : undefined)
}
