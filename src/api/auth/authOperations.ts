/*
 * Holds the requests for signing in, renewing tokens and handling passwords. Each function takes
 * its axios client first and returns the operation, so the caller decides which credentials go
 * along. The two token requests post a form to the same path and check the answer before passing
 * it on.
 */
import type { AxiosInstance, GenericAbortSignal } from 'axios'

import { apiPath, publicPath } from '@/api/core/apiPath'
import {
  API,
  API_AUTH,
  API_PASSWORD_STRENGTH_REQUIREMENTS,
  API_SIGN_UP,
  API_TOKEN,
} from '@/api/core/pathSegments'
import type { User } from '@/api/records/user'

import { type AuthPayload, isAuthPayload } from './authPayload'

export type PasswordStrengthRequirements = {
  requirements: {
    /** Least number of characters. */
    length: number
    /** Whether a character of the class is required. */
    charset: { numbers: boolean; lowercase: boolean; uppercase: boolean; symbols: boolean }
  }
}

/**
 * The purpose is the last path segment; sign-up and reset ask for their rules separately.
 */
const passwordRulesPath = (purpose: string) =>
  publicPath(API_AUTH, API_PASSWORD_STRENGTH_REQUIREMENTS, purpose)

/** Outside the member interface not every answer is data. */
const ANY_ANSWER = { canAnswerWithPage: true }

/**
 * With this content type axios encodes a plain object as a form instead of JSON.
 */
const FORM = { headers: { 'Content-Type': 'application/x-www-form-urlencoded' } }

/** A page of whoever stands before the server can come with status 200 too. */
const readTokens = <Answer extends AuthPayload>(answer: Answer): Answer => {
  // The type argument of `post` checks nothing at runtime. An HTML page arrives as a string and is
  // turned down here.
  if (!isAuthPayload(answer)) throw new Error('The answer holds no tokens')
  return answer
}

export const signInUser =
  (basicAuthApi: AxiosInstance) =>
  async ({ email, password }: { email: string; password: string }) => {
    // The email travels as `username`.
    const form = { grant_type: 'password', username: email, password }
    const { data } = await basicAuthApi.post<AuthPayload & { user: User }>(
      apiPath(API_AUTH, API_TOKEN),
      form,
      FORM,
    )
    // Only the token fields are checked; `user` is passed on unchecked.
    return readTokens(data)
  }

type RefreshArgs = { refreshToken: string; signal?: GenericAbortSignal; idempotenceKey?: string }

/**
 * `Auth` passes the same key again while an earlier renewal is unanswered, and its signal to give
 * up on time.
 */
export const refreshAccessToken =
  (basicAuthApi: AxiosInstance) =>
  async ({ refreshToken, ...options }: RefreshArgs) => {
    const form = { grant_type: 'refresh_token', refresh_token: refreshToken }
    // The options are spread last: a `headers` field added to `RefreshArgs` would replace the form
    // header.
    const { data } = await basicAuthApi.post<AuthPayload>(apiPath(API_AUTH, API_TOKEN), form, {
      ...FORM,
      ...options,
    })
    return readTokens(data)
  }

/**
 * Resolves to the whole axios response, unlike the functions that return `data`.
 */
export const sendResetPasswordRequest =
  (bareApi: AxiosInstance) =>
  ({ email }: { email: string }) =>
    bareApi.post(apiPath(API, 'resetpassword'), { email }, ANY_ANSWER)

export const resetPassword =
  (bareApi: AxiosInstance) =>
  ({ newPassword, userEmail, code }: { newPassword: string; userEmail: string; code: string }) =>
    bareApi.post(apiPath('portal', 'UserUpdatePassword'), { newPassword, userEmail, code }, ANY_ANSWER)

export const getSignUpPasswordStrengthRequirements = (bareApi: AxiosInstance) => async () => {
  const { data } = await bareApi.get<PasswordStrengthRequirements>(passwordRulesPath(API_SIGN_UP))
  return data
}

export const getResetPasswordStrengthRequirements =
  (bareApi: AxiosInstance) =>
  async ({ email, code }: { email: string; code: string }) => {
    // Email and code go into the query string, as a GET has no form here.
    const { data } = await bareApi.get<PasswordStrengthRequirements>(passwordRulesPath('reset-password'), {
      params: { email, code },
    })
    return data
  }
