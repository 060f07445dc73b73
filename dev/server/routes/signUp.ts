/*
 * Creates accounts and answers the checks that come before: whether an emailed code is right,
 * whether an address already has an account and whether a phone number is well formed.
 */
import { integer, listOf, nullable, optional, record, text } from '../http/fields'
import { refuse } from '../http/refusal'
import { publicApi } from '../http/routes'
import { EMAIL_CODE } from '../world/emailCodes'
import { addMember, findByEmail } from '../world/people'

export const signUpRoutes = [
  publicApi.post(
    'sign-up/',
    {
      body: record({
        email: text,
        firstName: text,
        lastName: text,
        password: text,
        phoneNumber: optional(nullable(text)),
        hostIds: optional(listOf(integer)),
      }),
    },
    ({ world, body: { hostIds = [], phoneNumber = null, ...details } }) => {
      // An existing account is a normal answer, not a refusal, and its details stay as they are.
      if (findByEmail(world.people, details.email)) return { isExisting: true }
      const member = addMember(world.people, { ...details, phoneNumber })
      // Without `hostIds` the new member follows no host.
      member.followedHostIds = hostIds
      return { isExisting: false }
    },
  ),
  publicApi.post('sign-up/email', { body: record({ email: text }) }, () => undefined),
  publicApi.post('sign-up/email/verify', { body: record({ email: text, code: text }) }, ({ world, body }) => {
    if (body.code !== EMAIL_CODE) throw refuse(404, 'The code is wrong')
    // Tells the app whether the address has an account, and hands the code back.
    return { isExisting: findByEmail(world.people, body.email) !== undefined, code: EMAIL_CODE }
  }),
  publicApi.get('validations/phone', { query: { phoneNumber: text } }, ({ query }) =>
    /^\+[1-9]\d{7,14}$/.test(query.phoneNumber.replace(/[\s()-]/g, '')),
  ),
]
