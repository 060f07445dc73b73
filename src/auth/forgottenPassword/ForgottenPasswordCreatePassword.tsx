/*
 * Sets a new password with the email and code from the screen's params and signs the member in
 * with it at once. Params that can't be used lead to an error toast and to the form that requests
 * a new link; so does a failed attempt. The password rules come from the server, asked for with
 * the same email and code, and submitting is held back while they load. A sign-up that arrives
 * here takes the same path with other words.
 */
import { useNavigation } from '@react-navigation/native'
import { useQuery } from '@tanstack/react-query'
import { useEffect, useEffectEvent } from 'react'
import { FormProvider, useForm } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

import { useAuthWithNullableUser } from '@/api/auth/AuthContext'
import { getResetPasswordStrengthRequirements, resetPassword } from '@/api/auth/authOperations'
import { useApi } from '@/api/environments/AppEnvironmentContext'
import { QUERY_RESET_PASSWORD_STRENGTH_REQUIREMENTS } from '@/api/queries/queryKeys'
import { useFailureToast } from '@/api/queries/useFailureToast'
import {
  EMPTY_NEW_PASSWORD,
  NewPasswordFields,
  type NewPasswordForm,
} from '@/auth/newPassword/NewPasswordFields'
import { usePasswordStrengthValidationRules } from '@/auth/newPassword/usePasswordStrengthValidationRules'
import { useAuthActions } from '@/auth/useAuthActions'
import { AuthScreenLayout } from '@/components/screens/AuthScreenLayout'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'
import { EmailInputField } from '@ui/form/EmailInputField'
import { emailRegex } from '@ui/form/patterns'
import { VStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { SPACES } from '@ui/theme/spaces'
import { useToast } from '@ui/toast/toastContext'

/** Opened by the mailed link, and by a sign-up with an address that already has an account. */
export function ForgottenPasswordCreatePassword() {
  const params = useScreenParams(Screens.FORGOTTEN_PASSWORD_CREATE_PASSWORD)
  // Opened without params, the screen has neither email nor code and falls through to BrokenLink.
  const { email, code, isSignUp = false } = params ?? {}

  // A link can bring any text in place of the address, and the page shows it.
  if (!email || !emailRegex.test(email) || !code) return <BrokenLink />
  return <ResetPasswordForm email={email} code={code} isSignUp={isSignUp} />
}

/**
 * Renders nothing, because it leaves the screen as soon as it has mounted.
 */
function BrokenLink() {
  const { t } = useTranslation()
  const { showError } = useToast()
  const askForNewLink = useAskForNewLink()

  // An effect event, so that new identities of these functions don't run the effect again and show
  // the toast twice.
  const refuse = useEffectEvent(() => {
    showError(t("Sorry! We're unable to open this link"))
    askForNewLink()
  })
  useEffect(() => refuse(), [])

  return null
}

interface ResetPasswordFormProps {
  email: string
  /** Proves that the address is theirs. */
  code: string
  /**
   * Changes the button's label and leaves out the toast about the reset; the requests are the
   * same.
   */
  isSignUp: boolean
}

function ResetPasswordForm({ email, code, isSignUp }: ResetPasswordFormProps) {
  const { t } = useTranslation()
  const { bareApi } = useApi()
  const { setIsAuthFlowComplete } = useAuthWithNullableUser()
  const { signIn } = useAuthActions()
  const { showToast } = useToast()
  const showFailure = useFailureToast()
  const askForNewLink = useAskForNewLink()
  const { isLoading, rules } = useResetPasswordStrengthValidationRules(email, code)
  // The username is there for the hidden field only. The requests take the email from the props,
  // not from the form.
  const form = useForm({ defaultValues: { username: email, ...EMPTY_NEW_PASSWORD } })
  const { isSubmitting } = form.formState

  // The order is fixed: signIn can work with the new password only after resetPassword has stored
  // it, and the flow is complete only once the member is signed in. A failure doesn't keep the
  // member on this form: it's shown, and the stack is reset to the request for a new link.
  const setPassword = async ({ password }: NewPasswordForm) => {
    try {
      await resetPassword(bareApi)({ newPassword: password, userEmail: email, code })
      await signIn(email, password)
      if (!isSignUp) showToast({ text: t('Your password has been reset successfully') })
      setIsAuthFlowComplete(true)
    } catch (failure) {
      showFailure(failure)
      askForNewLink()
    }
  }
  // Used by the button and by the last password field. While the rules load, the button is
  // disabled and the field gets no handler, so neither way submits too early.
  const handleSubmit = () => void form.handleSubmit(setPassword)()

  return (
    <AuthScreenLayout
      header={t('New password')}
      subheader={t('Choose a strong password don’t reuse it for other accounts')}
      // A link can come from anybody, and name anybody's account.
      detailText={email}
      primaryButtonLabel={isSignUp ? t('Next') : t('Reset password')}
      primaryButtonOnPressAction={handleSubmit}
      primaryButtonDisabled={isSubmitting || isLoading}
      primaryButtonLoading={isSubmitting}
    >
      <FormProvider {...form}>
        {/* Tells the device which account the password it stores belongs to. */}
        <View style={styles.hidden} aria-hidden>
          <EmailInputField
            name="username"
            requiredMessage={t('You must enter your email')}
            disabled
            nativeInputProps={{ readOnly: true, tabIndex: -1 }}
          />
        </View>
        <VStack gap={SPACES[16]}>
          <NewPasswordFields
            rules={rules}
            nextLabel={t('Done')}
            onSubmit={isLoading ? undefined : handleSubmit}
          />
        </VStack>
      </FormProvider>
    </AuthScreenLayout>
  )
}

/**
 * Email and code are part of the key, so the answer for one link isn't reused for another. Until
 * data arrives the rules are built from undefined. If the query fails in the end, isLoading turns
 * false with data still undefined, so the hook for the rules must cope with that too.
 */
const useResetPasswordStrengthValidationRules = (email: string, code: string) => {
  const { bareApi } = useApi()
  const { data, isLoading } = useQuery({
    queryKey: [QUERY_RESET_PASSWORD_STRENGTH_REQUIREMENTS, email, code],
    queryFn: () => getResetPasswordStrengthRequirements(bareApi)({ email, code }),
  })
  const rules = usePasswordStrengthValidationRules(data?.requirements)

  return { isLoading, rules }
}

/** Leads to the form that sends a reset link, with the way back to the login below it. */
const useAskForNewLink = () => {
  // Index 2 opens the last of the three routes. The reset replaces the whole stack, so going back
  // leads to the login and then to Welcome, not to the link just left. No email is passed on, so
  // the form there starts empty.
  const navigation = useNavigation()

  return () =>
    navigation.reset({
      index: 2,
      routes: [{ name: Screens.WELCOME }, { name: Screens.LOGIN }, { name: Screens.FORGOTTEN_PASSWORD }],
    })
}

/**
 * The field has to stay rendered for the device to find it, so it's shrunk to nothing and clipped
 * instead of being left out.
 */
const styles = createStyles({
  hidden: { width: 0, height: 0, overflow: 'hidden' },
})
