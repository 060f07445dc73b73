/*
 * Manages a member's children and their session bookings, and searches for hosts. Children are
 * kept on the member and bookings in the shared world, linked by the child's id as accountId.
 * Email checks go through findByEmail and refuse with an error type the client can tell apart.
 */
import { type Field, decimal, flag, integer, listOf, oneOf, optional, record, text } from '../http/fields'
import { pageQuery, toPage } from '../http/paging'
import { Refusal } from '../http/refusal'
import { memberApi } from '../http/routes'
import { searchHosts } from '../world/hostSearch'
import { findByEmail } from '../world/people'

/**
 * Builds the refusal without throwing it; the callers throw, which keeps the exit visible where
 * the check is made.
 */
const refuseBecause = (type: 'member-not-found' | 'email-exists') => new Refusal(400, { error: { type } })

const kind = { type: optional(oneOf('upcoming', 'past')) }
/**
 * Each coordinate may be left out, but the host search gets a position only when both are present.
 * The test is against undefined, so 0 remains a valid latitude or longitude.
 */
const position: Field<number | undefined> = optional(decimal)

export const familyRoutes = [
  memberApi.get('children', {}, ({ member }) => member.children),
  memberApi.post(
    'children',
    {
      body: record({
        firstName: text,
        lastName: text,
        autoGenerateEmail: flag,
        customerFields: listOf(record({ id: integer, value: text })),
        email: optional(text),
      }),
    },
    ({ world, member, body: { firstName, lastName, email } }) => {
      // The check runs before the child is added, so a refusal leaves the family unchanged. A
      // missing or empty email skips it.
      if (email && findByEmail(world.people, email)) throw refuseBecause('email-exists')
      // The new id comes from the world and is what bookings refer to, so the child shows up in
      // the list and the booking count from the next request on.
      member.children.push({ id: world.newId(), firstName, lastName, pictureUrl: null })
    },
  ),
  memberApi.post('children/parent-requests', { body: record({ email: text }) }, ({ world, body }) => {
    // The condition is the reverse of the one for adding a child: here the email must already
    // belong to somebody.
    if (!findByEmail(world.people, body.email)) throw refuseBecause('member-not-found')
  }),
  memberApi.get('children/session-bookings-count', { query: kind }, ({ world, member }) => ({
    count: world.bookings.filter(({ accountId }) => member.children.some(({ id }) => id === accountId))
      .length,
  })),
  memberApi.get('children/:childId/session-bookings', { query: kind }, ({ world, ids }) =>
    world.bookings.filter(({ accountId }) => accountId === ids.childId),
  ),
  memberApi.delete('children/:childId/session-bookings/:bookingId', {}, ({ world, ids }) => {
    // A new array replaces the old one, so code that needs the current bookings must read
    // world.bookings afresh. An unknown booking id removes nothing and raises no error.
    world.bookings = world.bookings.filter(({ id }) => id !== ids.bookingId)
  }),

  memberApi.get(
    'hosts/search',
    { query: { ...pageQuery, query: optional(text), latitude: position, longitude: position } },
    ({ world, query: { query = '', latitude, longitude, ...page } }) =>
      toPage(
        searchHosts(
          world,
          query,
          latitude === undefined || longitude === undefined ? undefined : { latitude, longitude },
        ),
        page,
      ),
  ),
]
