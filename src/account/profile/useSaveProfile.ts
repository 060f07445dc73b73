/*
 * Saves profile changes in up to two separate requests and reduces the result to one boolean. The
 * inner function compares the form with the signed-in user and sends what differs; the outer one
 * adds the saving flag, the failure message and the refresh of the user.
 */
import { useState } from 'react'
import type { UseFormReturn } from 'react-hook-form'

import { useAuth } from '@/api/auth/AuthContext'
import { useApi } from '@/api/environments/AppEnvironmentContext'
import { updateUser, updateUserPhone } from '@/api/operations/account'
import { QUERY_USER } from '@/api/queries/queryKeys'
import { useFailureToast } from '@/api/queries/useFailureToast'
import { useInvalidateQueries } from '@/api/queries/useInvalidateQueries'
import { useBEPhoneValidation } from '@/components/contact/useBEPhoneValidation'

export type ProfileForm = { firstName: string; lastName: string; email: string; phoneNumber: string }

/** Sends what has changed, the names first. Answers whether all of it is saved. */
export const useSaveProfile = (form: UseFormReturn<ProfileForm>) => {
  const { user } = useAuth()
  const { authenticatedApi: api } = useApi()
  const { validatePhoneNumberAsync } = useBEPhoneValidation()
  const invalidateQueries = useInvalidateQueries()
  const showFailure = useFailureToast()
  const [isSaving, setIsSaving] = useState(false)

  const send = async ({ firstName, lastName, phoneNumber }: ProfileForm) => {
    const isRenamed = firstName !== user.firstName || lastName !== user.lastName
    // Both names go out together even if one has changed, and neither is sent while one of them is
    // empty.
    if (firstName && lastName && isRenamed) {
      await updateUser({ firstName, lastName })({ api, user })
    }
    if (phoneNumber && phoneNumber !== user.phoneNumber) {
      // A rejected number ends the save with false, though a new name may already be stored by
      // then. The form is passed along to the validation.
      if (!(await validatePhoneNumberAsync(phoneNumber, form))) return false
      await updateUserPhone({ phoneNumber })({ api, user })
    }
    // Also reached when nothing had to be sent.
    return true
  }

  const save = async (profile: ProfileForm) => {
    setIsSaving(true)
    try {
      return await send(profile)
    } catch (failure) {
      showFailure(failure)
      return false
    } finally {
      setIsSaving(false)
      // Also after a failure: the names may be saved, or nobody knows.
      void invalidateQueries([QUERY_USER])
    }
  }
  return { save, isSaving }
}
