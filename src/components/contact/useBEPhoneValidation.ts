import type { ErrorOption } from 'react-hook-form'
import { useTranslation } from 'react-i18next'

import { useApi } from '@/api/environments/AppEnvironmentContext'
import { validatePhoneNumber } from '@/api/operations/account'

type PhoneForm = { setError: (name: 'phoneNumber', error: ErrorOption) => void }

/** Asks the server whether a phone number exists. A refused one is marked in the form that holds it. */
export const useBEPhoneValidation = () => {
  const { t } = useTranslation()
  const { bareApi } = useApi()

  const validatePhoneNumberAsync = async (phoneNumber: string, form: PhoneForm) => {
    const isValid = await validatePhoneNumber({ api: bareApi, phoneNumber })
    if (!isValid) {
      form.setError('phoneNumber', { type: 'required', message: t('Please enter a valid phone number') })
    }
    return isValid
  }
  return { validatePhoneNumberAsync }
}
