/*
 * Sells a plan to a member and books the sessions and appointments ordered along with it. Chosen
 * memberships are charged first; then `pay` receives a callback that creates the record, stores it
 * and books with it. The record has to be in the world before the bookings, because the wallet
 * looks for means of payment there. If a booking is refused, the record is taken out again, the
 * charges are given back and the refusal goes on to the caller.
 */
import type { BoughtMembership } from '@/api/records/memberships'
import type { PaymentResponse } from '@/api/records/payments'
import type { HandwrittenSignature } from '@/api/records/signature'

import {
  type AppointmentOrder,
  type JoinOrder,
  bookAppointment,
  joinAppointment,
} from '../appointments/bookAppointment'
import { type Payment, pay } from '../payments'
import type { Member } from '../people'
import { bookWithMemberships, findSession, joinWaitlist } from '../sessions/bookSession'
import type { World } from '../world'
import { buyPlan } from './buyPlan'
import type { Plan } from './plans'
import { giveBack, payFromWallet } from './wallet'

export type AutoBookedAppointment =
  | ({ type: 'reservation' } & Omit<AppointmentOrder, 'attendees'>)
  | ({ type: 'attendee' } & Omit<JoinOrder, 'attendees'>)

type PlanOrder = {
  buyForMemberId?: number
  signature?: HandwrittenSignature | null
  contractAgreementSignature?: string
  autoBookSessionsWithMembership?: { sessionId: number; isWaitlistJoin?: boolean }[]
  autoBookAppointmentsWithMembership?: AutoBookedAppointment[]
}

export const purchasePlan = (
  world: World,
  member: Member,
  plan: Plan,
  order: PlanOrder,
  payment: Payment & { boughtMembershipIds?: number[] },
): PaymentResponse<BoughtMembership> => {
  // The plan can be bought for someone else. That person becomes the owner, and the bill below
  // also goes to their wallet, not to the buyer's.
  const memberId = order.buyForMemberId ?? member.memberId
  const { boughtMembershipIds, price } = payment
  const { hostId } = plan
  // The kind `membership` limits what can pay: the wallet accepts money packages and money credits
  // for it, so the price in credits stays at 0.
  const bill = {
    hostId,
    accountId: memberId,
    kind: 'membership',
    price,
    credits: 0,
    date: world.now(),
  } as const
  // This throws when the chosen memberships don't cover the price. It runs before the new
  // membership exists, so there is nothing to undo then.
  const charges = boughtMembershipIds ? payFromWallet(world, bill, boughtMembershipIds) : []
  const bookAlong = (boughtId: number) => {
    order.autoBookSessionsWithMembership?.forEach(({ sessionId, isWaitlistJoin }) => {
      const booking = { sessionId, accountId: memberId, tickets: [{ isAdditionalTicket: false }] }
      // A place on the waitlist is joined without any payment; a session below is billed to the
      // new membership at its own price.
      if (isWaitlistJoin) return joinWaitlist(world, booking)
      const sessionPrice = findSession(world, sessionId).price
      return bookWithMemberships(world, booking, { price: sessionPrice, boughtMembershipIds: [boughtId] })
    })
    order.autoBookAppointmentsWithMembership?.forEach(appointment => {
      const attendees = [{ isPaying: true, buyForMemberId: memberId }]
      const byMembership = { hostId, price: 0, boughtMembershipIds: [boughtId] }
      if (appointment.type === 'attendee') {
        return joinAppointment(world, member, { ...appointment, attendees }, byMembership)
      }
      return bookAppointment(world, member, { ...appointment, attendees }, byMembership)
    })
  }
  // Where memberships have already paid, only 0 is left for `pay`. Passing the full payment on
  // would ask for the price twice.
  return pay(world, boughtMembershipIds ? { hostId, price: 0 } : payment, () => {
    const bought = buyPlan(plan, {
      id: world.newId(),
      memberId,
      startsAt: world.now(),
      ...signedContract(world, plan, order),
    })
    world.boughtMemberships.push(bought)
    try {
      bookAlong(bought.id)
    } catch (refusal) {
      // Nobody wants the one without the other.
      world.boughtMemberships = world.boughtMemberships.filter(({ id }) => id !== bought.id)
      // The kind must be the one used for the charge, since it decides which usage counter is
      // turned back. With no memberships chosen, the list is empty and this does nothing.
      giveBack(world, charges, bill.kind)
      throw refusal
    }
    return [bought]
  })
}

const signedContract = (world: World, plan: Plan, order: PlanOrder): Partial<BoughtMembership> => {
  const { signature = null, contractAgreementSignature = '' } = order
  // An empty result leaves the defaults of `buyPlan` in place: unsigned, and up to date only for a
  // plan without a contract. One of the two forms of signature is enough.
  if (!plan.contractAgreement || (!signature && !contractAgreementSignature)) return {}
  return {
    isContractAgreementSigned: true,
    isContractAgreementUpToDate: true,
    contractAgreement: {
      createdAt: world.now().toISOString(),
      document: { signature: contractAgreementSignature, realSignature: signature },
    },
  }
}
