/*
 * Collects a new email address and the consent to the privacy policy, then requests a verification
 * mail and opens the screen for the code. The address travels on as a screen parameter; nothing
 * here changes the account itself. The form's submitting state drives the button, from the press
 * until the request has settled.
 */
import { useBottomTabBarHeight } from '@react-navigation/bottom-tabs'
import { useNavigation } from '@react-navigation/native'
import { FormProvider, useForm, useWatch } from 'react-hook-form'
import { useTranslation } from 'react-i18next'

import { useApi } from '@/api/environments/AppEnvironmentContext'
import { sendVerificationEmail } from '@/api/operations/account'
import { useFailureToast } from '@/api/queries/useFailureToast'
import { PrivacyPolicyAgreementField } from '@/components/contact/PrivacyPolicyAgreementField'
import { useFormDraft } from '@/components/drafts/keepDrafts'
import { AuthScreenLayout } from '@/components/screens/AuthScreenLayout'
import { Screens } from '@/navigation/screens'
import { EmailInputField } from '@ui/form/EmailInputField'
import { VStack } from '@ui/primitives/Stack'
import { SPACES } from '@ui/theme/spaces'

/**
 * Kept outside the component so that both fields start with defined values and the object stays
 * the same between renders.
 */
const EMPTY_FORM = { email: '', privacyPolicy: false }

/** Asks for the new address, to which a code is sent. */
export function EditEmail() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { bareApi } = useApi()
  const showFailure = useFailureToast()
  const form = useForm({ defaultValues: EMPTY_FORM })
  const { isSubmitting } = form.formState
  // Watching the fields renders the screen again on every change, which keeps the button and the
  // draft state up to date.
  const { email: typedEmail, privacyPolicy: isPolicyAccepted } = useWatch({ control: form.control })
  // Also while the page above waits for the mailed code.
  useFormDraft(typedEmail !== '')

  // The handler runs after the form's validation has passed. It awaits the request, and so the
  // submitting state lasts as long as the request does and keeps the button disabled against a
  // second press.
  const sendCode = form.handleSubmit(async ({ email }) => {
    try {
      await sendVerificationEmail(bareApi)({ email })
      // The member may have gone elsewhere during the request; without the focus check a late
      // answer would push the code screen over another page.
      if (navigation.isFocused()) navigation.navigate(Screens.ACCOUNT_VERIFY_EMAIL, { email })
    } catch (failure) {
      // Catching here keeps the member on the form with the typed address intact, ready for
      // another attempt.
      showFailure(failure)
    }
  })

  return (
    <AuthScreenLayout
      header={t('Enter your email')}
      subheader={t('We’ll send you an email to confirm it’s you')}
      safeAreaBottom={false}
      bottomTabBarHeight={useBottomTabBarHeight()}
      primaryButtonLabel={t('Verify email')}
      primaryButtonDisabled={!typedEmail || !isPolicyAccepted || isSubmitting}
      primaryButtonLoading={isSubmitting}
      primaryButtonOnPressAction={() => void sendCode()}
    >
      <FormProvider {...form}>
        <VStack gap={SPACES[18]}>
          <EmailInputField
            name="email"
            requiredMessage={t('You must enter your email')}
            nativeInputProps={{ autoFocus: true }}
          />
          <PrivacyPolicyAgreementField name="privacyPolicy" />
        </VStack>
      </FormProvider>
    </AuthScreenLayout>
  )
}
