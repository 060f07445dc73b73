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

import type { AuthPayload } from './authPayload'

export type PasswordStrengthRequirements = {
  requirements: {
    /** Least number of characters. */
    length: number
    /** Whether a character of the class is required. */
    charset: { numbers: boolean; lowercase: boolean; uppercase: boolean; symbols: boolean }
  }
}

const passwordRulesPath = (purpose: string) =>
  publicPath(API_AUTH, API_PASSWORD_STRENGTH_REQUIREMENTS, purpose)

const FORM = { headers: { 'Content-Type': 'application/x-www-form-urlencoded' } }

export const signInUser =
  (basicAuthApi: AxiosInstance) =>
  async ({ email, password }: { email: string; password: string }) => {
    const form = { grant_type: 'password', username: email, password }
    const { data } = await basicAuthApi.post<AuthPayload & { user: User }>(
      apiPath(API_AUTH, API_TOKEN),
      form,
      FORM,
    )
    return data
  }

export const refreshAccessToken =
  (basicAuthApi: AxiosInstance) =>
  async ({ refreshToken, signal }: { refreshToken: string; signal?: GenericAbortSignal }) => {
    const form = { grant_type: 'refresh_token', refresh_token: refreshToken }
    const { data } = await basicAuthApi.post<AuthPayload>(apiPath(API_AUTH, API_TOKEN), form, {
      ...FORM,
      signal,
    })
    return data
  }

export const sendResetPasswordRequest =
  (bareApi: AxiosInstance) =>
  ({ email }: { email: string }) =>
    bareApi.post(apiPath(API, 'resetpassword'), { email })

export const resetPassword =
  (bareApi: AxiosInstance) =>
  ({ newPassword, userEmail, code }: { newPassword: string; userEmail: string; code: string }) =>
    bareApi.post(apiPath('portal', 'UserUpdatePassword'), { newPassword, userEmail, code })

export const getSignUpPasswordStrengthRequirements = (bareApi: AxiosInstance) => async () => {
  const { data } = await bareApi.get<PasswordStrengthRequirements>(passwordRulesPath(API_SIGN_UP))
  return data
}

export const getResetPasswordStrengthRequirements =
  (bareApi: AxiosInstance) =>
  async ({ email, code }: { email: string; code: string }) => {
    const { data } = await bareApi.get<PasswordStrengthRequirements>(passwordRulesPath('reset-password'), {
      params: { email, code },
    })
    return data
  }
