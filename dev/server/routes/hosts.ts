/*
 * Answers what a client needs to know about hosts: which ones a member follows, what each offers,
 * its fees, waivers, places, tags and teachers. Most handlers read the shared world or fixed
 * tables, narrow the entries to the host and reshape them. Features and payment methods come from
 * rulesOf, while per-member facts such as waivers and home locations are found under keys built
 * from member and host ids.
 */
import { PaymentMethodTypes, TagTypes } from '@/api/enumerations/entities'
import { WaiverType } from '@/api/enumerations/wire'
import type { HostEntitiesCount } from '@/api/records/hosts'

import { day, decimal, flag, integer, listOf, oneOf, optional, record, text } from '../http/fields'
import { pageQuery, toPage } from '../http/paging'
import { hostApi, memberApi } from '../http/routes'
import { latestCard } from '../world/cards'
import { fieldsAskedAtCheckout, fieldsForChildren, fieldsOf } from '../world/customerFields'
import { findEvents } from '../world/events'
import { rulesOf } from '../world/hosts'
import { paymentAccountOf } from '../world/paymentAccounts'
import { accountsOf, findByEmail } from '../world/people'
import { placesOf, toHostLocation } from '../world/places'
import { cardFeeOf } from '../world/prices/taxes'
import { findSessions } from '../world/sessions/findSessions'
import { TAGS } from '../world/tags'
import { TEACHERS } from '../world/teachers'

const ids = optional(listOf(integer))
const id = optional(integer)

/**
 * These are spread into the stripe-accounts query. Its handler passes on only the host and
 * homeLocationId, so the item ids do not change which account is returned.
 */
const itemIds = {
  sessionId: id,
  appointmentServiceId: id,
  appointmentVenueId: id,
  appointmentReservationId: id,
  membershipId: id,
  videoId: id,
  courseId: id,
  productId: id,
  variantId: id,
}

/**
 * The corporate route returns the same hosts for any corporateId. Looking up a member by an
 * unknown email does not refuse: memberId is then undefined.
 */
export const hostRoutes = [
  memberApi.get('hosts', { query: { hostIds: listOf(integer) } }, ({ world, query }) =>
    world.hosts.filter(host => query.hostIds.includes(host.id)),
  ),
  memberApi.get('hosts/following', {}, ({ world, member }) =>
    world.hosts.filter(host => member.followedHostIds.includes(host.id)),
  ),
  memberApi.get('corporate/:corporateId/hosts', {}, ({ world }) => world.hosts),
  memberApi.post('hosts/assign', { body: record({ hostIds: listOf(integer) }) }, ({ member, body }) => {
    // The set keeps an already followed host from appearing twice: following [1, 2] and assigning
    // [2, 3] gives [1, 2, 3]. This route only adds hosts and never removes one.
    member.followedHostIds = [...new Set([...member.followedHostIds, ...body.hostIds])]
  }),

  hostApi.get('', {}, ({ host }) => host),
  hostApi.get('feature-flags', {}, ({ world, host }) => rulesOf(world, host.id).featureFlags),
  hostApi.get('entities-count', { query: { dateFrom: day } }, ({ world, host, query }): HostEntitiesCount => {
    // The parameter asks only for a hostId, so boards, courses, videos, plans, locks and products
    // can share this count.
    const countAtHost = (items: { hostId: number }[]) =>
      items.filter(({ hostId }) => hostId === host.id).length
    // Only the sessions depend on dateFrom; the other counts take in everything the host has. The
    // two booleans come from the host's rules and not from counting.
    return {
      sessionsCount: findSessions(world, host, { dateFrom: new Date(query.dateFrom) }).length,
      appointmentBoardsCount: countAtHost(world.appointmentBoards),
      isWorkoutsAddonEnabled: rulesOf(world, host.id).hasWorkouts,
      isCustomerRankingVisible: rulesOf(world, host.id).hasRankings,
      ondemandCoursesCount: countAtHost(world.courses),
      ondemandVideosCount: countAtHost(world.videos),
      membershipsCount: countAtHost(world.plans),
      kisiLocksCount: countAtHost(world.locks),
      productsCount: countAtHost(world.products),
    }
  }),
  hostApi.get('member-waivers', { query: { childrenMemberIds: ids } }, ({ world, member, host, query }) =>
    [member.memberId, ...(query.childrenMemberIds ?? [])].map(memberId => {
      // Acceptance is stored per member, host and waiver type in one string, so member 5 at host
      // 12 is looked up as "5/12/" followed by the type. Code that records an acceptance must
      // build the key in the same order. A child's acceptance is separate from the parent's, as
      // each memberId has its own key.
      const hasAccepted = (type: WaiverType) => world.acceptedWaivers.has(`${memberId}/${host.id}/${type}`)
      return {
        memberId,
        hasHostWaiverAccepted: hasAccepted(WaiverType.WAIVER),
        hasHostChildWaiverAccepted: hasAccepted(WaiverType.CHILD_WAIVER),
        hasHostMembershipWaiverAccepted: hasAccepted(WaiverType.MEMBERSHIP_TERMS_AND_CONDITIONS),
        hasHostPrivacyPolicyAccepted: hasAccepted(WaiverType.PRIVACY_POLICY),
      }
    }),
  ),
  hostApi.get('payment-methods', {}, ({ world, host }) => rulesOf(world, host.id).paymentMethods),
  hostApi.get(
    'fees',
    {
      query: {
        paymentMethodType: optional(oneOf(...Object.values(PaymentMethodTypes))),
        priceInCurrency: optional(decimal),
      },
    },
    ({ world, host, query: { priceInCurrency = 0, paymentMethodType } }) => {
      // A missing payment method type counts as not a card, so the fee is 0.
      const isCard = paymentMethodType === PaymentMethodTypes.CARD
      const fee = isCard ? cardFeeOf(world, host.id, priceInCurrency) : 0
      // Fees are sent as text with two decimals: 1.5 becomes "1.50". A missing price is treated as
      // 0 before the fee is worked out.
      return { creditCardFeeInCurrency: fee.toFixed(2), customerFeeInCurrency: '0.00' }
    },
  ),
  hostApi.get(
    'stripe-accounts',
    { query: { ...itemIds, buyForMemberId: id, homeLocationId: id, isGiftCard: optional(flag) } },
    ({ world, host, query }) => paymentAccountOf(world, host.id, query.homeLocationId),
  ),
  hostApi.get(
    'member-cards/latest',
    { query: { stripeConnectedAccountId: id, paymentMethodType: oneOf('card', 'ach-direct-debit') } },
    ({ world, member, host, query }) => latestCard(world, member, host, query.paymentMethodType),
  ),
  hostApi.get('users/memberId', { query: { userEmail: text } }, ({ world, query }) => ({
    memberId: findByEmail(world.people, query.userEmail)?.memberId,
  })),
  hostApi.get(
    'customer-fields',
    { query: { isChildOnly: optional(flag), preserveDateOfBirth: optional(flag) } },
    ({ host, query }) => ({ fields: query.isChildOnly ? fieldsForChildren(host.id) : fieldsOf(host.id) }),
  ),
  hostApi.get(
    'customer-fields/ask-at-checkout',
    { query: { forMemberId: id, sessionId: id, membershipId: id, preserveDateOfBirth: optional(flag) } },
    ({ host }) => ({ fields: fieldsAskedAtCheckout(host.id) }),
  ),
  hostApi.get('locations', { query: { homeLocationsOnly: optional(flag) } }, ({ host }) =>
    placesOf(host.id).map(toHostLocation),
  ),
  hostApi.get('home-locations', { query: { childMemberIds: ids } }, ({ world, member, host }) =>
    accountsOf(member).flatMap(({ id: memberId }) => {
      // The key has the form member/host, without the third part that waiver keys have.
      const locationId = world.homeLocations.get(`${memberId}/${host.id}`)
      // An empty array makes flatMap drop the account, so somebody without a home location is
      // absent from the answer and does not appear with an empty value.
      return locationId === undefined ? [] : { memberId, locationId }
    }),
  ),
  hostApi.get('visits', {}, ({ world, member, host }) => {
    // The slice keeps only the first account, so visits are counted for one person and not for the
    // family. This depends on the order in which accountsOf lists the accounts.
    const past = findEvents(world, {
      accounts: accountsOf(member).slice(0, 1),
      isUpcoming: false,
      hostIds: [host.id],
    })
    const sessionVisits = past.filter(event => event.type === 'session').length
    const appointmentVisits = past.filter(event => event.type === 'appointment').length
    // The total is the sum of the two counts and not past.length, so an event of some other type
    // would not raise it.
    return { totalVisits: sessionVisits + appointmentVisits, appointmentVisits, sessionVisits }
  }),
  hostApi.get('teachers', { query: { ...pageQuery, teacherIds: ids } }, ({ host, query }) =>
    toPage(
      TEACHERS.filter(({ hostId }) => hostId === host.id).filter(
        teacher => !query.teacherIds || query.teacherIds.includes(teacher.id),
      ),
      query,
    ),
  ),
  hostApi.get(
    'tags',
    {
      query: {
        ...pageQuery,
        types: optional(listOf(oneOf(...Object.values(TagTypes)))),
        tagIds: ids,
        sessionId: id,
        appointmentServiceId: id,
        courseId: id,
        collectionVideoId: id,
        coursePdfId: id,
        courseVideoId: id,
        courseQuizId: id,
        courseAudioId: id,
      },
    },
    ({ world, host, query }) => {
      // Without a sessionId, or with one that matches no session, this is undefined and the last
      // filter below lets every tag through.
      const session = world.sessions.find(({ id: sessionId }) => sessionId === query.sessionId)
      // The filters add up, so a tag must pass them all. A list that is left out sets no limit,
      // but an empty one is still truthy and excludes everything: tagIds [] gives no tags.
      const tags = TAGS.filter(({ hostId }) => hostId === host.id)
        .filter(tag => !query.types || query.types.includes(tag.type))
        .filter(tag => !query.tagIds || query.tagIds.includes(tag.id))
        .filter(tag => !session || session.tagIds.includes(tag.id))
      // The reduction to id and name has to wait until here, because the filters still need hostId
      // and type.
      return toPage(
        tags.map(({ id: tagId, name }) => ({ id: tagId, name })),
        query,
      )
    },
  ),
  hostApi.get('email-templates', {}, () => []),
]
