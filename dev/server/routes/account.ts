/*
 * Lets a signed-in member read and edit their own record, and answers a few status requests about
 * the server. Edits change the member object in place, with no separate save step, so the next
 * read of the user shows them. Push tokens and the FAQ live on the shared world object instead.
 */
import { integer, listOf, nullable, oneOf, record, text } from '../http/fields'
import { refuse } from '../http/refusal'
import { accountApi, memberApi, publicApi, rootApi } from '../http/routes'
import { findByEmail, toUser } from '../world/people'

const device = record({
  deviceToken: text,
  devicePlatform: oneOf('ios', 'android'),
  appHostIds: nullable(listOf(integer)),
  corporateId: nullable(integer),
  iosBundleId: text,
  firebaseProjectName: text,
})

export const accountRoutes = [
  rootApi.get('health-check', {}, ({ world }) => ({ maintenance: world.isInMaintenance })),
  publicApi.get('minimal-native-version', {}, () => '1.0.0'),
  publicApi.get('minimal-native-version/timestamp', {}, () => '2024-01-15T09:00:00.000Z'),

  accountApi.get('user', {}, ({ member }) => toUser(member)),
  accountApi.put(
    'user/',
    { body: record({ firstName: text, lastName: text, memberId: integer }) },
    ({ member, body: { firstName, lastName } }) => {
      // Names the two fields explicitly, so the memberId that the body must carry is never copied
      // onto the stored record.
      Object.assign(member, { firstName, lastName })
    },
  ),
  accountApi.patch(
    'user/phone',
    { body: record({ phoneNumber: text, memberId: integer }) },
    ({ member, body }) => {
      member.phoneNumber = body.phoneNumber
    },
  ),
  accountApi.patch(
    'user/email',
    { body: record({ email: text, memberId: integer }) },
    ({ world, member, body }) => {
      // The lookup can return the member themselves when they resend their current address.
      // Comparing identities lets that through and refuses an address held by someone else.
      const owner = findByEmail(world.people, body.email)
      if (owner && owner !== member) throw refuse(400, 'This email address belongs to another account')
      member.email = body.email
    },
  ),
  accountApi.patch(
    'user/picture',
    { body: record({ data: text, memberId: integer }) },
    ({ member, body }) => {
      // A bare payload such as "abc" is stored as "data:image/jpeg;base64,abc", while
      // "data:image/png;base64,abc" is kept untouched.
      member.pictureUrl = body.data.startsWith('data:') ? body.data : `data:image/jpeg;base64,${body.data}`
    },
  ),
  accountApi.delete('user', {}, ({ member }) => {
    member.isDeletionRequested = true
  }),
  accountApi.get('faq', {}, ({ world }) => world.faq),

  memberApi.post('devices', { body: device }, ({ world, body }) => {
    world.pushTokens.add(body.deviceToken)
  }),
  memberApi.delete('devices/:token', {}, ({ world, ids }) => {
    world.pushTokens.delete(ids.token)
  }),
  memberApi.get('sms-contacts', { query: { hostIds: listOf(integer) } }, ({ member, query }) =>
    query.hostIds.map(hostId => ({ hostId, number: member.phoneNumber ?? '' })),
  ),
]
