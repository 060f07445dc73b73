import { useEffect, useEffectEvent } from 'react'
import { useTranslation } from 'react-i18next'

import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'
import { useToast } from '@ui/toast/toastContext'

import { ResetPasswordForm } from './ResetPasswordForm'
import { useAskForNewLink } from './useAskForNewLink'

/** Opened by the mailed link, and by a sign-up with an address that already has an account. */
export function ForgottenPasswordCreatePassword() {
  const params = useScreenParams(Screens.FORGOTTEN_PASSWORD_CREATE_PASSWORD)
  const { email, code, isSignUp = false } = params ?? {}

  return email && code ? <ResetPasswordForm email={email} code={code} isSignUp={isSignUp} /> : <BrokenLink />
}

function BrokenLink() {
  const { t } = useTranslation()
  const { showError } = useToast()
  const askForNewLink = useAskForNewLink()

  const refuse = useEffectEvent(() => {
    showError(t("Sorry! We're unable to open this link"))
    askForNewLink()
  })
  useEffect(() => refuse(), [])

  return null
}
