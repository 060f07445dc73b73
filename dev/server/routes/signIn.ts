/*
 * Signs members in, renews their tokens and lets them set a new password. The token route serves
 * two grants that both end in newly issued tokens; the reset routes find the account by its email
 * address and compare the code with `EMAIL_CODE`.
 */
import { oneOf, optional, record, text } from '../http/fields'
import { Refusal, refuse } from '../http/refusal'
import { publicApi, rootApi, tokenApi } from '../http/routes'
import { EMAIL_CODE } from '../world/emailCodes'
import { findByEmail, toUser } from '../world/people'

const PASSWORD_RULES = {
  requirements: { length: 8, charset: { numbers: true, lowercase: true, uppercase: true, symbols: false } },
}

/**
 * Builds the refusal and leaves the throwing to the caller. `invalid_grant` is the OAuth error
 * code for credentials or refresh tokens that don't hold.
 */
const invalidGrant = (message: string) => new Refusal(400, { error: 'invalid_grant', message })

export const signInRoutes = [
  tokenApi.post(
    'auth/token',
    {
      isForm: true,
      body: record({
        grant_type: oneOf('password', 'refresh_token'),
        username: optional(text),
        password: optional(text),
        refresh_token: optional(text),
      }),
    },
    ({ world, body }) => {
      if (body.grant_type === 'refresh_token') {
        // A missing token is looked up as an empty text, so it takes the same path as an unknown
        // one.
        const member = world.tokens.memberToRenew(body.refresh_token ?? '')
        if (!member) throw invalidGrant('The refresh token is not valid')
        return world.tokens.issue(member)
      }
      const member = findByEmail(world.people, body.username ?? '')
      // An unknown address and a wrong password get one answer, which doesn't tell them apart.
      if (!member || member.password !== body.password) throw invalidGrant('Wrong e-mail or password')
      return { user: toUser(member), ...world.tokens.issue(member) }
    },
  ),

  rootApi.post('api/resetpassword', { body: record({ email: text }) }, ({ world, body }) => {
    // A known address gets an empty answer; no state changes here.
    if (!findByEmail(world.people, body.email))
      throw refuse(404, 'There is no account with this email address')
  }),
  rootApi.post(
    'portal/UserUpdatePassword',
    { body: record({ newPassword: text, userEmail: text, code: text }) },
    ({ world, body }) => {
      const member = findByEmail(world.people, body.userEmail)
      if (!member || body.code !== EMAIL_CODE) throw refuse(400, 'This link is no longer valid')
      member.password = body.newPassword
    },
  ),
  publicApi.get('auth/password-strength-requirements/sign-up', {}, () => PASSWORD_RULES),
  publicApi.get(
    'auth/password-strength-requirements/reset-password',
    { query: { email: text, code: text } },
    () => PASSWORD_RULES,
  ),
]
