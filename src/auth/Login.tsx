/*
 * Signs a member in with email and password. The email may come with the screen's params, and the
 * form is put back to that starting state whenever the screen loses focus. Wrong credentials are
 * told at the password field, other failures in a toast. The way to a forgotten password takes the
 * typed email along and also keeps it in this screen's own params.
 */
import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef } from 'react'
import { FormProvider, useForm } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import type { TextInput } from 'react-native'

import { useAuthWithNullableUser } from '@/api/auth/AuthContext'
import { useFailureToast } from '@/api/queries/useFailureToast'
import { AuthScreenLayout } from '@/components/screens/AuthScreenLayout'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'
import { Button } from '@ui/buttons/Button'
import { ButtonVariant } from '@ui/buttons/buttonLooks'
import { EmailInputField } from '@ui/form/EmailInputField'
import { PasswordInputField } from '@ui/form/PasswordInputField'
import { VStack } from '@ui/primitives/Stack'
import { SPACES } from '@ui/theme/spaces'

import { isWrongCredentials, useAuthActions } from './useAuthActions'

export function Login() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const params = useScreenParams(Screens.LOGIN)
  const { setIsAuthFlowComplete } = useAuthWithNullableUser()
  const { signIn } = useAuthActions()
  const showFailure = useFailureToast()
  const passwordRef = useRef<TextInput>(null)

  // Built anew in each render, so it follows the params. The form itself reads its default values
  // only at first; a later email reaches it through the reset in clearForm.
  const emptyForm = { username: params?.email ?? '', password: '' }
  const form = useForm({ defaultValues: emptyForm })
  const { isSubmitting } = form.formState

  // Nobody finds a password here that was typed before another screen was visited.
  const clearForm = useEffectEvent(() => form.reset(emptyForm))
  // addListener returns the function that removes the listener, and the effect hands it on as its
  // cleanup. The effect event reads the latest emptyForm without the listener being added again.
  useEffect(() => navigation.addListener('blur', () => clearForm()), [navigation])

  // The flow is marked complete only after signIn has succeeded; a failure jumps past that line
  // and leaves the typed values in place.
  const logIn = async ({ username, password }: typeof emptyForm) => {
    try {
      await signIn(username, password)
      setIsAuthFlowComplete(true)
    } catch (failure) {
      // Focus goes to the password, since that is where the message stands.
      if (isWrongCredentials(failure)) {
        form.setError('password', { message: t('Invalid username or password') })
        passwordRef.current?.focus()
      } else {
        showFailure(failure)
      }
    }
  }
  // The order matters: the params are set first, so that the blur caused by leaving resets the
  // form to the email just typed and not to the one the screen was opened with. The password is
  // emptied by the same reset.
  const askForNewPassword = () => {
    const email = form.getValues('username')
    // Still there when the member comes back.
    navigation.setParams({ email })
    navigation.navigate(Screens.FORGOTTEN_PASSWORD, { email })
  }
  // Shared by the button and the keyboard's submit key, so both run the field rules before logIn.
  const handleSubmit = () => void form.handleSubmit(logIn)()

  return (
    <AuthScreenLayout
      header={t('Log In')}
      primaryButtonLabel={t('Log In')}
      primaryButtonOnPressAction={handleSubmit}
      primaryButtonDisabled={isSubmitting}
      primaryButtonLoading={isSubmitting}
    >
      <FormProvider {...form}>
        <VStack gap={SPACES[16]}>
          <EmailInputField
            name="username"
            requiredMessage={t('You must enter your email')}
            nativeInputProps={{
              autoFocus: !params?.email,
              autoComplete: 'username',
              textContentType: 'none',
              returnKeyType: 'next',
              returnKeyLabel: t('Next'),
              submitBehavior: 'submit',
              // With submitBehavior 'submit' the field doesn't blur by itself, so the keyboard
              // stays up while the focus moves on.
              onSubmitEditing: () => passwordRef.current?.focus(),
            }}
          />
          <PasswordInputField
            name="password"
            label={t('Password')}
            rules={{ required: { value: true, message: t('You must enter your password') } }}
            nativeInputProps={{
              ref: passwordRef,
              autoFocus: Boolean(params?.email),
              autoCapitalize: 'none',
              autoComplete: 'current-password',
              returnKeyLabel: t('Log In'),
              onSubmitEditing: handleSubmit,
            }}
          />
          <Button variant={ButtonVariant.LINK} onPress={askForNewPassword}>
            {t('Forgot password?')}
          </Button>
        </VStack>
      </FormProvider>
    </AuthScreenLayout>
  )
}
