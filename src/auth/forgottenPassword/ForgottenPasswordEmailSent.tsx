/*
 * Confirms that the reset email has been sent and offers two actions: opening the device's mail
 * app and sending the email once more. The address comes from the screen's params, so whoever
 * navigates here has to pass it. Trouble with either action ends in a toast, and the member stays
 * on this screen.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'

import { sendResetPasswordRequest } from '@/api/auth/authOperations'
import { useApi } from '@/api/environments/AppEnvironmentContext'
import { useFailureToast } from '@/api/queries/useFailureToast'
import { AuthScreenLayout } from '@/components/screens/AuthScreenLayout'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'
import { mailApp } from '@/platform/mail-app/mailApp'
import { Button } from '@ui/buttons/Button'
import { ButtonVariant } from '@ui/buttons/buttonLooks'
import { useToast } from '@ui/toast/toastContext'

export function ForgottenPasswordEmailSent() {
  const { t } = useTranslation()
  const { email } = useScreenParams(Screens.FORGOTTEN_PASSWORD_EMAIL_SENT)
  const { bareApi } = useApi()
  const { showToast, showError } = useToast()
  const showFailure = useFailureToast()
  const [isResent, setIsResent] = useState(false)

  const openInbox = () =>
    mailApp
      .openInbox()
      .catch(() => showError(t('Could not open email app, please check your inbox manually.')))

  const resend = async () => {
    // Set before the request goes out, so the link disappears at once and a second press can't
    // send another email meanwhile.
    setIsResent(true)
    try {
      await sendResetPasswordRequest(bareApi)({ email })
      showToast({ text: t('Email resent') })
    } catch (failure) {
      // Brings the link back after a failure for another try. After a success it stays hidden for
      // as long as the screen is mounted.
      setIsResent(false)
      showFailure(failure)
    }
  }

  return (
    <AuthScreenLayout
      header={t('Check your inbox')}
      subheader={t(
        'We have sent you an email with instructions on how to reset your password. Please check your inbox.',
      )}
      primaryButtonLabel={t('Open email app')}
      primaryButtonOnPressAction={() => void openInbox()}
    >
      {!isResent && (
        <Button variant={ButtonVariant.LINK} onPress={() => void resend()}>
          {t('Resend email')}
        </Button>
      )}
    </AuthScreenLayout>
  )
}
