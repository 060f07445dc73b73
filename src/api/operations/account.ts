import { type AxiosInstance, isCancel } from 'axios'

import { LostAnswer } from '@/api/clients/keyedCall'
import { onlyOnce } from '@/api/clients/onlyOnce'
import { apiPath, memberPath, publicPath } from '@/api/core/apiPath'
import { isGatewayError, readStatus } from '@/api/core/errors'
import {
  API_ADDRESSES,
  API_DEVICES,
  API_FAQ,
  API_MINIMAL_NATIVE_VERSION,
  API_SIGN_UP,
  API_UPDATE_TIMESTAMP,
  API_USER,
  API_VALIDATIONS,
} from '@/api/core/pathSegments'
import { authenticatedRequest } from '@/api/core/request'
import { withoutGaps } from '@/api/core/withLists'
import type { User } from '@/api/records/user'

export type SignUpAnswer = {
  /** The e-mail address already belongs to an account. */
  isExisting: boolean
}

export type EmailVerificationAnswer = {
  isExisting: boolean
  /** Resets the password when the address already has an account. */
  code: string
}

export type DeviceTokenRegistration = {
  deviceToken: string
  devicePlatform: 'ios' | 'android'
  appHostIds: number[] | null
  corporateId: number | null
  /** The installed app's identifier, on both platforms. */
  iosBundleId: string
  firebaseProjectName: string
}

export type SmsContact = { hostId: number; number?: string | null }

export type FaqEntry = { question: string; answer?: { answer?: string | null } | null }

type SignUpArgs = {
  userInfo: { email: string; firstName: string; lastName: string; phoneNumber: string }
  password: string
  hostIds?: number[]
}

const signUp = onlyOnce(
  ({ userInfo: { email, firstName, lastName, phoneNumber }, password, hostIds }: SignUpArgs) =>
    ({ api }: { api: AxiosInstance }) =>
      // This address ends with a slash.
      api.post<SignUpAnswer>(`${publicPath(API_SIGN_UP)}/`, {
        email,
        firstName,
        lastName,
        password,
        phoneNumber,
        ...(hostIds?.length && { hostIds }),
      }),
)

export const signUpUser = (api: AxiosInstance) => (account: SignUpArgs) => signUp(account)({ api })

/** The server mails a code of five digits. */
export const sendVerificationEmail =
  (bareApi: AxiosInstance) =>
  async ({ email }: { email: string }) => {
    await bareApi.post(publicPath(API_SIGN_UP, 'email'), { email })
  }

export const verifyEmail =
  (bareApi: AxiosInstance) =>
  async ({ email, code }: { email: string; code: string }) => {
    const { data } = await bareApi.post<EmailVerificationAnswer>(publicPath(API_SIGN_UP, 'email', 'verify'), {
      email,
      code,
    })
    return data
  }

export const getUser = (authenticatedApi: AxiosInstance) => async () => {
  const { data } = await authenticatedApi.get<User | null>(apiPath(API_USER))
  // Every other address names the member.
  if (!data?.memberId) throw new Error('The member has no record')
  return data
}

/** Whether the changes would leave the member's record as it is. */
const isInUserRecord = (changes: Partial<User>) =>
  authenticatedRequest(async ({ api }) => {
    const user = await getUser(api)()
    return JSON.stringify({ ...user, ...changes }) === JSON.stringify(user)
  })

export const updateUser = onlyOnce(
  ({ firstName, lastName }: { firstName: string; lastName: string }) =>
    authenticatedRequest(async ({ api, user }) => {
      // This address ends with a slash.
      await api.put(`${apiPath(API_USER)}/`, { firstName, lastName, memberId: user.memberId })
    }),
  isInUserRecord,
)

export const updateUserPhone = onlyOnce(
  ({ phoneNumber }: { phoneNumber: string }) =>
    authenticatedRequest(async ({ api, user }) => {
      await api.patch(apiPath(API_USER, 'phone'), { phoneNumber, memberId: user.memberId })
    }),
  isInUserRecord,
)

export const updateUserEmail = onlyOnce(
  ({ email }: { email: string }) =>
    authenticatedRequest(async ({ api, user }) => {
      await api.patch(apiPath(API_USER, 'email'), { email, memberId: user.memberId })
    }),
  isInUserRecord,
)

/** Takes the picture as base64 text. */
export const updateUserPhoto = onlyOnce((picture: string) =>
  authenticatedRequest(async ({ api, user }) => {
    await api.patch(apiPath(API_USER, 'picture'), { data: picture, memberId: user.memberId })
  }),
)

/** Members whose request got no answer. */
const unansweredDeletions = new Set<number>()

/** The server knows the account no more, or the app has signed the member out for that. */
const isAccountGone = (failure: unknown) => isCancel(failure) || [401, 404, 410].includes(readStatus(failure))

/** Leaves a request for the deletion of the account. After a lost answer it's asked for once more. */
export const deleteUserAccount = () =>
  authenticatedRequest(async (context): Promise<void> => {
    const { api, user } = context
    const isAskedAgain = unansweredDeletions.has(user.memberId)
    try {
      await api.delete(apiPath(API_USER))
    } catch (failure) {
      if (isAskedAgain && isAccountGone(failure)) return
      const isLost = !isCancel(failure) && (readStatus(failure) === 0 || isGatewayError(failure))
      if (!isLost) throw failure
      if (isAskedAgain) throw new LostAnswer('The account may be deleted', { cause: failure })

      unansweredDeletions.add(user.memberId)
      await deleteUserAccount()(context)
    }
  })

export const postDeviceToken = (registration: DeviceTokenRegistration) =>
  authenticatedRequest(({ api, user }) => api.post(memberPath(user, API_DEVICES), registration))

export const deleteDeviceToken = (deviceToken: string) =>
  authenticatedRequest(async ({ api, user }) => {
    await api.delete(memberPath(user, API_DEVICES, deviceToken))
  })

type PhoneValidationArgs = { api: AxiosInstance; phoneNumber: string }

export const validatePhoneNumber = async ({ api, phoneNumber }: PhoneValidationArgs): Promise<boolean> => {
  const { data } = await api.get<boolean | ''>(publicPath(API_VALIDATIONS, 'phone'), {
    params: { phoneNumber },
  })
  return Boolean(data)
}

/** The lowest app version that the server still supports. */
export const getMinimalNativeVersion =
  ({ api }: { api: AxiosInstance }) =>
  async () => {
    const { data } = await api.get<string>(publicPath(API_MINIMAL_NATIVE_VERSION))
    return data
  }

/** When the platform last promoted an update of the app. An answer that is no time compares false with any. */
export const getLatestUpdatePromptTimestamp =
  ({ api }: { api: AxiosInstance }) =>
  async () => {
    const { data } = await api.get<string>(publicPath(API_MINIMAL_NATIVE_VERSION, API_UPDATE_TIMESTAMP))
    return new Date(data)
  }

export const getMemberSmsContacts = (hostIds: number[]) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<SmsContact[]>(memberPath(user, 'sms-contacts'), { params: { hostIds } })
    return withoutGaps(data)
  })

export const getFAQ = () =>
  authenticatedRequest(async ({ api }) => {
    const { data } = await api.get<FaqEntry[]>(apiPath(API_FAQ))
    return data
  })

/** The addresses that the member has saved for invoices. */
export const getMemberAddresses = authenticatedRequest(async ({ api, user }) => {
  const { data } = await api.get<{ addresses: object[] }>(memberPath(user, API_ADDRESSES))
  return data
})
