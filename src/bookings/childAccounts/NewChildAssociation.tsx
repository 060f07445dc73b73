/*
 * Shows a form with a single email field and sends its value as a request to an existing account.
 * The shared `useAddChild` does the rest: it shows the success text, makes the list of children
 * stale and goes back, or shows why the request was refused.
 */
import { useNavigation } from '@react-navigation/native'
import { FormProvider, useForm } from 'react-hook-form'
import { useTranslation } from 'react-i18next'

import { createChildParentRequest } from '@/api/operations/children'
import { ModalScreenLayout } from '@/components/modals/ModalScreenLayout'
import { EmailInputField } from '@ui/form/EmailInputField'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { COLORS } from '@ui/theme/colors'

import { useAddChild } from './useAddChild'

/** Asks somebody who has an account to become the member's child account. */
export function NewChildAssociation() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  // The form's values go to the request unchanged, so a field added here would be sent too.
  const form = useForm({ defaultValues: { email: '' } })
  const { mutate: sendRequest, isLoading } = useAddChild(createChildParentRequest, {
    successText: t('Your request has been sent!'),
  })

  // `handleSubmit` validates first, so `sendRequest` does not run while the email is missing or
  // malformed.
  return (
    <ModalScreenLayout
      title={t('Send child account request')}
      navigation={navigation}
      backgroundColor={COLORS.white}
      headerBackgroundColor={COLORS.white}
      primaryButtonLabel={t('Send request')}
      primaryButtonIcon={PlavernIcon.SendOutline_20}
      primaryButtonLoading={isLoading}
      primaryButtonOnPressAction={() => void form.handleSubmit(values => sendRequest(values))()}
    >
      <FormProvider {...form}>
        <EmailInputField name="email" nativeInputProps={{ autoFocus: true }} />
      </FormProvider>
    </ModalScreenLayout>
  )
}
