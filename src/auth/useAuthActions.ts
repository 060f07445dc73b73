import { useQueryClient } from '@tanstack/react-query'
import { useTranslation } from 'react-i18next'

import { Auth } from '@/api/auth/Auth'
import { signInUser } from '@/api/auth/authOperations'
import { SignInRefusal } from '@/api/auth/SignInRefusal'
import { readErrorBody, readStatus } from '@/api/core/errors'
import { UserRoleTypes } from '@/api/enumerations/entities'
import { useApi } from '@/api/environments/AppEnvironmentContext'
import { signUpUser } from '@/api/operations/account'
import { QUERY_USER } from '@/api/queries/queryKeys'
import type { User } from '@/api/records/user'
import { buildConfig } from '@/config/buildConfig'
import { config, IS_GENERIC_APP } from '@/config/whitelabel'
import { storage } from '@/storage/storage'
import { StorageKey } from '@/storage/storageKeys'

type NewAccount = Parameters<ReturnType<typeof signUpUser>>[0]

export type SignUpOutcome = 'signed-in' | 'existing-account'

/** Addresses of sign-ups that failed halfway. The account that exists by now may be the one asked for here. */
const unfinishedSignUps = new Set<string>()

/** The token endpoint's way of saying that e-mail and password don't belong together. */
export const isWrongCredentials = (failure: unknown) =>
  readStatus(failure) === 400 && readErrorBody(failure)?.error === 'invalid_grant'

/** What a signed-out person can do to get into the app. */
export const useAuthActions = () => {
  const { t } = useTranslation()
  const { bareApi, basicAuthApi } = useApi()
  const queryClient = useQueryClient()

  /** Fails with the request's own failure, or with a refusal whose message is meant for the member. */
  const signIn = async (email: string, password: string) => {
    const { user, ...tokens } = await signInUser(basicAuthApi)({ email, password })

    const memberId = user.userRoles.find(({ type }) => type === UserRoleTypes.MEMBER)?.memberId
    if (!memberId) {
      throw new SignInRefusal(
        t(
          'The Plavern app is currently only open to customer accounts. Please create a customer account to log in.',
        ),
      )
    }

    const deletionRequests = (await storage.read(StorageKey.ACCOUNT_DELETION_REQUESTS)) ?? []
    if (deletionRequests.includes(memberId)) {
      throw new SignInRefusal(
        buildConfig.SUPPORT_EMAIL
          ? t(
              'You have requested an account deletion in the past. If you wish to cancel that request, please contact {{email}}',
              { email: buildConfig.SUPPORT_EMAIL },
            )
          : t('You have requested an account deletion in the past.'),
      )
    }

    // Shown at once; as old as can be, it's asked for again meanwhile.
    queryClient.setQueryData<User>([QUERY_USER], { ...user, memberId }, { updatedAt: 0 })
    Auth.getInstance().setAuth(tokens)
  }

  const createAccount = async ({ userInfo, password, hostIds }: NewAccount, isAskedAgain: boolean) => {
    const { data } = await signUpUser(bareApi)({ userInfo, password, hostIds: getSignUpHostIds(hostIds) })
    if (data.isExisting && !isAskedAgain) return 'existing-account'
    try {
      await signIn(userInfo.email, password)
      return 'signed-in'
    } catch (failure) {
      if (data.isExisting && isWrongCredentials(failure)) return 'existing-account'
      throw failure
    }
  }

  const signUp = async (account: NewAccount): Promise<SignUpOutcome> => {
    const { email } = account.userInfo
    const isAskedAgain = unfinishedSignUps.has(email)
    unfinishedSignUps.add(email)
    const outcome = await createAccount(account, isAskedAgain)
    unfinishedSignUps.delete(email)
    return outcome
  }

  return { signIn, signUp }
}

/** The hosts that a new member follows from the start. Only a build for one host decides that itself. */
const getSignUpHostIds = (chosenHostIds?: number[]): number[] | undefined => {
  if (config.HOST_IDS?.length === 1) return config.HOST_IDS
  return IS_GENERIC_APP ? chosenHostIds : undefined
}
