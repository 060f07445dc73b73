/*
 * Checks what getEntityDerivedData concludes about accounts, documents, home location and the need
 * for a membership. The cases build an entity, run it through derive, which fills in defaults, and
 * compare only the fields in question. The kinds, the eligibility of accounts and the choice of
 * waivers aren't mocked here, so a change in one of those can fail a case too. Robin, an adult,
 * stands first in the list and is therefore the buyer wherever a case names no account.
 */
import { EntityType } from '@/api/enumerations/entities'
import type { MemberAccount } from '@/api/records/children'
import type { Host, HostLocation, MemberWaiversStatus } from '@/api/records/hosts'
import type { Product } from '@/api/records/products'
import type { SessionMemberStatus } from '@/api/records/sessions'
import type { CheckoutEntity } from '@/checkout/core/cart/cartTypes'
import { appointmentOf, membershipOf, sessionOf } from '@/checkout/core/testing/entities'

import { type EntityDerivedInput, getEntityDerivedData } from './entityDerivedData'

const ROBIN = 101
const MILA = 111
/**
 * The order matters, because pickAccount falls back on the first eligible account.
 */
const accounts: MemberAccount[] = [
  { id: ROBIN, firstName: 'Robin', lastName: 'Hale', pictureUrl: null, isChildAccount: false },
  { id: MILA, firstName: 'Mila', lastName: 'Hale', pictureUrl: null, isChildAccount: true },
]
/**
 * All four texts are present, so a document missing from a result is left out by the rules and not
 * for want of a text.
 */
const documents = {
  membershipWaiver: 'Terms of the membership',
  terms: 'Waiver',
  childWaiverText: 'Waiver for children',
  privacyPolicy: 'Privacy',
}
const hostWith = (fields: Partial<Host>) => fields as Host
const booked = (id: number) => ({ member: { id } }) as SessionMemberStatus

/**
 * The input comes last, so a case can override a default. memberHomeLocations has no default,
 * which means not known yet, and the empty homeLocations keep that question switched off.
 */
const derive = (entity: CheckoutEntity | undefined, input: Partial<EntityDerivedInput> = {}) =>
  getEntityDerivedData({
    entity,
    allMemberAccounts: accounts,
    waiversStatus: [],
    homeLocations: [],
    ...input,
  })

const yoga = sessionOf({ id: 1, sessionMemberStatuses: [], capacity: null })
/**
 * With 5 of 5 places booked and room on the waitlist, these fields make the checkout a waitlist
 * join.
 */
const full = { sessionFull: true, allowWaitlist: true, waitlistFull: false, capacity: 5, numberOfBookings: 5 }

describe('who can book', () => {
  const whoCan = (fields: object, accountId?: number) => {
    const entity = sessionOf({ id: 1, capacity: null, sessionMemberStatuses: [booked(ROBIN)], ...fields })
    const { memberAccounts, isGuestOnlyCheckout, isMembershipPaymentRequired } = derive(entity, { accountId })
    return { ids: memberAccounts.map(({ id }) => id), isGuestOnlyCheckout, isMembershipPaymentRequired }
  }

  it('lets a booked account only bring guests, on a membership', () => {
    // Robin has a booking and stays in the list, marked for guests only; that mark is enough to
    // require a membership.
    const onlyGuests = { ids: [ROBIN, MILA], isGuestOnlyCheckout: true, isMembershipPaymentRequired: true }
    expect(whoCan({}, ROBIN)).toEqual(onlyGuests)
    expect(whoCan({}, MILA)).toMatchObject({ isGuestOnlyCheckout: false })
  })

  it('lets nobody wait who has a place', () => {
    // Robin is asked for but filtered out, so the choice falls on Mila, who has no booking and can
    // wait for a place herself.
    expect(whoCan(full, ROBIN)).toMatchObject({ ids: [MILA], isGuestOnlyCheckout: false })
  })
})

describe('documents', () => {
  const host = hostWith(documents)
  // Only Robin's status. The membership waiver is still open, which is why the contract case below
  // expects it but not the privacy policy.
  const accepted: MemberWaiversStatus = {
    memberId: ROBIN,
    hasHostWaiverAccepted: true,
    hasHostMembershipWaiverAccepted: false,
    hasHostChildWaiverAccepted: false,
    hasHostPrivacyPolicyAccepted: true,
  }
  const contract = membershipOf({ contractAgreement: 'Contract' })

  // The last column lists the document types in order, and toEqual makes that order part of the
  // check. No status carries Mila's id, so nothing counts as accepted for her.
  it.each<[string, CheckoutEntity, Partial<EntityDerivedInput>, string[]]>([
    ['a class', yoga, {}, ['waiver', 'privacy-policy']],
    ["a child's class", yoga, { accountId: MILA }, ['waiver', 'child-waiver', 'privacy-policy']],
    ['a class when all was accepted', yoga, { waiversStatus: [accepted] }, []],
    [
      "a child's class, whatever the parent has accepted",
      yoga,
      { accountId: MILA, waiversStatus: [accepted] },
      ['waiver', 'child-waiver', 'privacy-policy'],
    ],
    ['a membership', membershipOf({}), {}, ['membership-waiver', 'privacy-policy']],
    [
      'a membership that books a class',
      membershipOf({}),
      { autoBookEntityType: EntityType.SESSION },
      ['membership-waiver', 'waiver', 'privacy-policy'],
    ],
    ['a contract', contract, { waiversStatus: [accepted] }, ['membership-contract', 'membership-waiver']],
  ])('for %s', (_, entity, input, types) => {
    const { documentsToSign } = derive(entity, { host, ...input })
    expect(documentsToSign.map(({ type }) => type)).toEqual(types)
  })

  it('asks nobody to sign for a gift card', () => {
    expect(derive({ type: EntityType.GIFT_CARD, data: {} }, { host }).showWaiver).toBe(false)
  })
})

describe('home location', () => {
  const QUAY = 5
  const quay = { id: QUAY, location: 'Quay' } as HostLocation
  const atQuay = sessionOf({ ...yoga.data, locationInfo: { id: QUAY } } as object)
  const askingHost = (alwaysRequireHomeLocationOnCheckout: boolean) =>
    hostWith({ memberHomeLocationSettings: { isEnabled: true, alwaysRequireHomeLocationOnCheckout } })
  // The host asks and has one place to offer. The empty list says that no account has a home
  // location yet; undefined would say that it isn't known.
  const known = { host: askingHost(false), homeLocations: [quay], memberHomeLocations: [] }

  it.each<[string, CheckoutEntity, Partial<EntityDerivedInput>, boolean]>([
    ['a class at one', atQuay, known, false],
    ['a class elsewhere', yoga, known, true],
    ['a product at one', { type: EntityType.PRODUCT, data: { locationId: QUAY } as Product }, known, false],
    ['a membership', membershipOf({}), known, true],
    ['a class at one where the host always asks', atQuay, { ...known, host: askingHost(true) }, true],
    ['a class of a host with no place to choose', yoga, { ...known, homeLocations: [] }, false],
    ['who has one', yoga, { ...known, memberHomeLocations: [{ memberId: ROBIN, locationId: QUAY }] }, false],
    ['who may have one, until that is known', yoga, { ...known, memberHomeLocations: undefined }, false],
  ])('is asked for %s: %s', (_, entity, input, isAsked) =>
    expect(derive(entity, input).showHomeLocation).toBe(isAsked),
  )
})

// Only isTaken differs between the two calls. An appointment passes on no member statuses, so no
// account is limited to guests and the result comes from the description alone.
it('needs a membership for an appointment that asks for one, but not to wait for it', () => {
  const service = { isMembershipPaymentRequired: true }
  const at = (isTaken: boolean) =>
    appointmentOf({
      selectedService: service,
      selectedTime: { isCutOff: false, isTaken, isAvailableForSelectedStaffIds: true },
    } as object)
  expect(derive(at(false)).isMembershipPaymentRequired).toBe(true)
  expect(derive(at(true)).isMembershipPaymentRequired).toBe(false)
})
